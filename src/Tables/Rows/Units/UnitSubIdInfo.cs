namespace Fair.Tables;

/// <summary>A second number for a unit.</summary>
public sealed class UnitSubIdInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int MainId { get; init; }
}
