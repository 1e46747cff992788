namespace Fair.Tables;

/// <summary>An account level; the id is the level.</summary>
public sealed class AccountLevelSet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int NextExp { get; init; }
    public int[] GoodsIds { get; init; } = [];
    public int[] GoodsValues { get; init; } = [];
}
