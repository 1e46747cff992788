/*
 * Lists the player's units, one record per unit id.
 */
namespace Fair.Protocol;

public sealed class GDUnit : DataBase
{
    public List<GDUnitData> userUnitList = [];
}

public sealed class GDUnitData : DataBase
{
    public int unitId;
    public int level;
    public int count;
    public bool isNew;
}
