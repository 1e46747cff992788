/*
 * Lists the monsters a player has collected, one record per id.
 */
namespace Fair.Protocol;

public sealed class GDMonsterCollection : DataBase
{
    public bool isContentsOpen;
    public List<GDMonsterCollectionData> monsterCollectionList = [];
}

public sealed class GDMonsterCollectionData : DataBase
{
    public int id;
    public int level;
    public int killCount;
    public bool isNew;
    /// <summary>
    /// Starts empty, so check its length before reading either position.
    /// </summary>
    public List<bool> discoverList = []; // [0] met, [1] reward for meeting it taken
}
