namespace Fair.Tables;

/// <summary>The store's side of an offer.</summary>
public sealed class ShopProductList : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int ProfitValue { get; init; }
    public int LimitTime { get; init; }
    public eShopLabelType LabelType { get; init; }
    /// <summary>Above 1, the first purchase gives this many times the goods.</summary>
    public int FirstBuyRewardRatio { get; init; }
    /// <summary>In hundredths.</summary>
    public float BuyPrice { get; init; }
    public float Dollar { get; init; }
    public string GoogleProductId { get; init; } = "";
    public string AppleProductId { get; init; } = "";
    public eShopProductType ProductType { get; init; }
    public string Name { get; init; } = "";
}
