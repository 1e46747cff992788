/*
 * Answers what the monster album holds and which reward a monster can give next, and claims that
 * reward from the server. The album is replaced as a whole with every role that the hub reads, so
 * fetch entries and the view in Data again rather than keep them. The hub runs LocalLoad after the
 * battle part's own, and the groups are built from that part's wave tables. AbleToGetReward and
 * ConfirmReward both rest on NextReward, so the question and the claim agree.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartMonsterCollection(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartMonsterCollection, IContentsPartMonsterCollection.IData
{
    private const int WAVES_IN_GROUP = 10;
    private const int GOLEM_GRADE = 100;

    private DbMonsterCollection album = new();

    public IContentsPartMonsterCollection.IData Data => this;

    public IUserMonsterCollectionData UserMonsterCollectionData => album;

    public IReadOnlyList<IReadOnlySet<int>> NormalMonsterCollection { get; private set; } = [];
    public IReadOnlyList<IReadOnlySet<int>> HardMonsterCollection { get; private set; } = [];
    public IReadOnlyList<IReadOnlySet<int>> ChallengeMonsterCollection { get; private set; } = [];

    public override bool isContentsOpen => album.isContentsOpen;

    public override bool UpdateContentsOpen() => album.isContentsOpen = true;

    public void LocalLoad()
    {
        // Waves are taken in the order of the table's values and cut by tens: 25 waves give two
        // groups, and the last five count for neither.
        NormalMonsterCollection = Groups(Hub.Battle.WaveLocalData.NormalWaveData.Values);
        HardMonsterCollection = Groups(Hub.Battle.WaveLocalData.HardWaveData.Values);
        var golems = TableLoader.Table.MonsterInfo.Values.Where(static row => row.Grade == GOLEM_GRADE);
        ChallengeMonsterCollection = [golems.Select(static row => row.Id).Where(static id => id != 0).ToHashSet()];
    }

    public void ConvertFromServer(DbMonsterCollection inAlbum) => album = inAlbum;

    public List<Reactive<int>> GetRedDots() => [];

    public IMonsterCollectionData? GetUserMonsterCollection(int inMonsterId) => Find(inMonsterId);

    public void ConfirmDiscover(IReadOnlyDictionary<int, int> inMonsters)
    {
        // ToLookup sorts at once, before the album changes. An id passes if the album or the table
        // knows it; the rest are logged and get no entry.
        var known = inMonsters.ToLookup(monster => Find(monster.Key) != null || TableLoader.Table.MonsterInfo.GetData(monster.Key) != null);
        foreach (var (id, _) in known[false]) Log.Error($"{id} 라는 id는 MonsterInfo 테이블에 없어요");
        album.UpdateCollection(known[true].ToDictionary());
    }

    public bool AbleToGetReward(int inMonsterId) => NextReward(inMonsterId) != null;

    public async Task<bool> ConfirmReward(int inMonsterId)
    {
        // Worked out before the call: when the reply is here the hub has already read the new
        // role, and the album may name the following reward.
        if (NextReward(inMonsterId) is not { } reward)
        {
            // Only explains the refusal in the log. With 5 goals, a monster at level 5 has none
            // left; one that was met and stands at level 4 logs nothing.
            if (Find(inMonsterId) is { } entry && GoalsOf(inMonsterId) is { } goals)
            {
                if (entry.discoverList is not [true, ..]) Log.Warning("Not Discovered State");
                else if (entry.level >= goals.ProgressExp.Length) Log.Warning("Max Level Approached");
            }
            Hub.Screen?.Say(Texts.NothingToClaim);
            return false;
        }
        using (Hub.Screen?.Busy())
        {
            var reply = await MonsterCollectionService.ConfirmReward(new MonsterCollection_ConfirmReward { monsterId = inMonsterId });
            if (reply.code != 0)
            {
                Hub.TellRefusal("OnTouchItem.ConfirmReward Error", reply.error);
                return false;
            }
        }
        if (reward.IsPaid) await Hub.Reward.ShowAssets([AssetRewardLocalData.Of(reward.Asset, reward.Amount)], isOver: true);
        return true;
    }

    /// <summary>
    /// Ask before ConfirmDiscover, which adds the ids to the album; after it they no longer appear
    /// here.
    /// </summary>
    public IReadOnlyList<int> GetDiscoverMonsters(IReadOnlyList<int> inClearMonsters) =>
        [.. inClearMonsters.Where(id => Find(id) == null)];

    public void CheckUpdatedMonsterCollection(int inMonsterId)
    {
        if (Find(inMonsterId) is { } entry) entry.isNew = false;
    }

    /// <summary>Waves that fill no group of ten belong to none.</summary>
    private static List<IReadOnlySet<int>> Groups(IEnumerable<WaveInfoData> inWaves) =>
        [.. inWaves.Chunk(WAVES_IN_GROUP).Where(static waves => waves.Length == WAVES_IN_GROUP).Select(MonstersOf)];

    private static HashSet<int> MonstersOf(WaveInfoData[] inWaves) =>
        [.. inWaves.SelectMany(static wave => wave.Monsters).Select(static monster => monster.Id).Where(static id => id != 0)];

    private MonsterCollectionData? Find(int inMonsterId) => album.TryGetCollection(inMonsterId, out var entry) ? entry : null;

    /// <summary>
    /// None if the monster is not in the album, if its grade has no goals, or if nothing is due for
    /// its level, kills and marks.
    /// </summary>
    private CollectionReward? NextReward(int inMonsterId) =>
        Find(inMonsterId) is { } entry && GoalsOf(inMonsterId) is { } goals ? CollectionReward.Next(goals, entry.level, entry.killCount, entry.discoverList) : null;

    private static MonsterCollectionInfo? GoalsOf(int inMonsterId) =>
        GameControl.LocalSheet.MonsterInfo.MonsterDic.TryGetValue(inMonsterId, out var monster)
            ? GameControl.LocalSheet.MonsterCollection.MonsterCollectionDic.GetValueOrDefault(monster.Grade)
            : null;
}
