/*
 * Indexes the monsters by id without the rows out of use, so looking up such an id finds nothing.
 */
namespace Fair.Tables;

/// <summary>The monsters in use.</summary>
public sealed class MonsterInfoLocalSheetData(DataContainer<MonsterInfo> inMonsters)
{
    public IReadOnlyDictionary<int, MonsterInfo> MonsterDic { get; }
        = inMonsters.Values.Where(row => row.isUse).ToDictionary(row => row.Id);
}
