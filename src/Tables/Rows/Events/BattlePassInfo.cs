namespace Fair.Tables;

/// <summary>A step of the battle pass.</summary>
public sealed class BattlePassInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int Level { get; init; }
    public int NeedsExp { get; init; }
    public eAssetType GoodsId { get; init; }
    /// <summary>The free amount, then the premium one.</summary>
    public int[] GoodsValues { get; init; } = [];
}
