namespace Fair.Tables;

/// <summary>The units in use.</summary>
public sealed class UnitInfoLocalSheetData(DataContainer<UnitInfo> inUnits, Draw inDraw)
{
    private readonly ILookup<int, UnitInfo> unitsByGrade = inUnits.Values.Where(row => row.isUse).ToLookup(row => row.Grade);

    public IReadOnlyDictionary<int, UnitInfo> UnitDic { get; } = inUnits.Values.Where(row => row.isUse).ToDictionary(row => row.Id);

    /// <summary>The units of a grade that a random summon may bring; null if the grade has no unit at all.</summary>
    public IReadOnlyList<int>? GetSpawnableUnitToGrade(int inGrade)
        => unitsByGrade.Contains(inGrade) ? [.. unitsByGrade[inGrade].Where(row => row.isSpawnable).Select(row => row.Id)] : null;

    /// <summary>Any of them but one; 0 if none is left.</summary>
    public int GetRandomSpawnableUnitId(int inGrade, int inIgnoreId)
    {
        int[] ids = [.. (GetSpawnableUnitToGrade(inGrade) ?? []).Where(id => id != inIgnoreId)];
        return ids.Length == 0 ? 0 : ids[inDraw(0, ids.Length)];
    }
}
