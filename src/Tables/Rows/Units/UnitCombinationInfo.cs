namespace Fair.Tables;

/// <summary>A recipe that turns units into a myth.</summary>
public sealed class UnitCombinationInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public int ResultUnitId { get; init; }
    public int[] CombinationUnitIds { get; init; } = [];
}
