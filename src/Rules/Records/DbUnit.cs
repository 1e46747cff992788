/*
 * Lists a player's units; one made without arguments has zero for id, level and count and is not
 * new.
 */
namespace Fair.Rules.Records;

public sealed class DbUnit
{
    public List<UnitData> userUnitList { get; set; } = [];
}

public sealed class UnitData(int inUnitId = 0, int inLevel = 0, int inCount = 0, bool inIsNew = false)
{
    public int unitId { get; set; } = inUnitId;
    public int level { get; set; } = inLevel;
    public int count { get; set; } = inCount;
    public bool isNew { get; set; } = inIsNew;
}
