namespace Fair.Tables;

/// <summary>Something for sale. Its package and its store product carry the same text id.</summary>
public sealed class ShopInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public eShopItemType ShopType { get; init; }
    public int FreeCount { get; init; }
    public int AdsCount { get; init; }
    public eShopCostType CostType { get; init; }
    public int CostValue { get; init; }
    public eGoodsType GoodsType { get; init; }
    public int GoodsId { get; init; }
    public int GoodsValue { get; init; }
    public int[] Datas { get; init; } = [];
}
