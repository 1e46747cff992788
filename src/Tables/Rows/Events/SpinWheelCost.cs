namespace Fair.Tables;

/// <summary>A bet on the wheel.</summary>
public sealed class SpinWheelCost : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int RatioValue { get; init; }
    public int Cost { get; init; }
}
