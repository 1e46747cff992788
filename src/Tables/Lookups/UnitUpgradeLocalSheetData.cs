namespace Fair.Tables;

/// <summary>What the levels of a unit cost, by its grade. Positions in the lists are the level the unit has now.</summary>
public sealed class UnitUpgradeLocalSheetData(DataContainer<UnitUpgradeSet> inUpgrades)
{
    /// <summary>Gold.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<int>> UpgradeCostDic { get; }
        = FirstOfGrade(inUpgrades.Values.Where(row => row.Id % 100 != 0));

    /// <summary>Copies of the unit, or myth stones.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<int>> UpgradeMaterialDic { get; }
        = FirstOfGrade(inUpgrades.Values.Where(row => row.Id % 100 == 0));

    private static Dictionary<int, IReadOnlyList<int>> FirstOfGrade(IEnumerable<UnitUpgradeSet> inRows)
        => inRows.GroupBy(row => row.Id / 100).ToDictionary(rows => rows.Key, IReadOnlyList<int> (rows) => rows.First().Values);
}
