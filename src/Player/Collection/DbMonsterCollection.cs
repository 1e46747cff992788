/*
 * Keeps the monster album in memory and counts kills into its entries. UpdateCollection finds or
 * makes an entry through TryGetCollection, which searches the list from the start. The read-only
 * interfaces are implemented over the same live objects, so whoever holds one sees later kills,
 * but not a new album that takes this one's place.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

public sealed class DbMonsterCollection : IUserMonsterCollectionData
{
    public bool isContentsOpen { get; set; }
    public List<MonsterCollectionData> monsterCollectionList { get; set; } = [];

    public bool TryGetCollection(int monsterId, [NotNullWhen(true)] out MonsterCollectionData? data)
    {
        data = monsterCollectionList.Find(one => one.id == monsterId);
        return data != null;
    }

    /// <summary>Counts kills and marks who was met; false when that changed nothing.</summary>
    public bool UpdateCollection(IReadOnlyDictionary<int, int> discoverMonsters)
    {
        bool changed = false;
        foreach (var (monsterId, kills) in discoverMonsters)
        {
            // Ids are not checked against a table here; ConfirmDiscover has sorted out the unknown
            // ones before.
            if (!TryGetCollection(monsterId, out var data))
            {
                data = new(monsterId);
                monsterCollectionList.Add(data);
            }
            // Added as long, since int would wrap: 2147483647 + 5 is 2147483652, which is then cut
            // back to 2147483647.
            long total = (long)data.killCount + kills;
            // More kills alter nothing in an entry that is both met and full, so they do not count
            // as a change.
            if (data.discoverList[0] && data.killCount == int.MaxValue && total > int.MaxValue) continue;
            data.discoverList[0] = true;
            data.killCount = (int)Math.Min(total, int.MaxValue);
            changed = true;
        }
        return changed;
    }

    IReadOnlyList<IMonsterCollectionData> IUserMonsterCollectionData.MonsterCollectionList => monsterCollectionList;

    IMonsterCollectionData? IUserMonsterCollectionData.GetMonsterData(int id) => TryGetCollection(id, out var entry) ? entry : null;
}

public sealed class MonsterCollectionData(int inId = 0, int inLevel = 0, int inKillCount = 0, bool inIsNew = false) : IMonsterCollectionData
{
    public int id { get; set; } = inId;
    public int level { get; set; } = inLevel;
    public int killCount { get; set; } = inKillCount;
    public bool isNew { get; set; } = inIsNew;
    /// <summary>
    /// Needs two places: UpdateCollection reads and writes the first without asking for the length,
    /// and the conversion from the server makes exactly two.
    /// </summary>
    public List<bool> discoverList { get; set; } = [false, false]; // [0] met, [1] reward for meeting it taken

    int IMonsterCollectionData.Id => id;
    int IMonsterCollectionData.Level => level;
    int IMonsterCollectionData.KillCount => killCount;
    bool IMonsterCollectionData.IsNew => isNew;
    IReadOnlyList<bool> IMonsterCollectionData.DiscoverList => discoverList;
}

/// <summary>The album, to read.</summary>
public interface IUserMonsterCollectionData
{
    IReadOnlyList<IMonsterCollectionData> MonsterCollectionList { get; }

    /// <summary>None for a monster that is not in it.</summary>
    IMonsterCollectionData? GetMonsterData(int id);
}

/// <summary>An entry of the album, to read.</summary>
public interface IMonsterCollectionData
{
    int Id { get; }
    int Level { get; }
    int KillCount { get; }
    bool IsNew { get; }
    IReadOnlyList<bool> DiscoverList { get; }
}
