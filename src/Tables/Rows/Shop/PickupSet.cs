namespace Fair.Tables;

/// <summary>Prices and chances of recruiting, found by name.</summary>
public sealed class PickupSet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int[] Probs { get; init; } = [];
    public int[] PickProbs { get; init; } = [];
    public int[] Values { get; init; } = [];
}
