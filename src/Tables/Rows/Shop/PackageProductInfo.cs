namespace Fair.Tables;

/// <summary>What a package holds.</summary>
public sealed class PackageProductInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool IsInShop { get; init; }
    public bool CanBuyRepeat { get; init; }
    /// <summary>What makes the offer pop up.</summary>
    public eTriggerType TriggerType { get; init; }
    public string ResId { get; init; } = "";
    /// <summary>1 asset, 2 unit; the three lists belong together, position by position.</summary>
    public int[] GoodsType { get; init; } = [];
    public int[] GoodsIds { get; init; } = [];
    public int[] GoodsValues { get; init; } = [];
}
