namespace Fair.Tables;

/// <summary>What a unit's next level costs. The id is the grade times 100, plus 0 for copies or stones and 1 for gold.</summary>
public sealed class UnitUpgradeSet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    /// <summary>Indexed by the level the unit has now.</summary>
    public int[] Values { get; init; } = [];
}
