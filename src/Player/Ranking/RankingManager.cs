using System.Globalization;
using System.Text.Json;
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Player;

/// <summary>The four boards of the week, ready to be shown.</summary>
public static class RankingManager
{
    private static State Own => Stage.Current.Get<State>();

    public const string SpeedRank = "SpeedRank", ConquerorRank = "ConquerorRank", SpeedHardRank = "SpeedHardRank", ConquerorHardRank = "ConquerorHardRank";

    /// <summary>A board never looks empty.</summary>
    private const int FEWEST_ROWS = 10;

    public static bool IsInitialized { get => Own.IsInitialized; private set => Own.IsInitialized = value; }

    public static RankData FailData => new() { rank = -1 };

    /// <summary>Takes the publisher's boards, once.</summary>
    public static Task Initialize()
    {
        if (IsInitialized) return Task.CompletedTask;
        Own.speedRankingClient = RankingClientFactory.CreateByRankId(SpeedRank);
        Own.speedRankingHardClient = RankingClientFactory.CreateByRankId(SpeedHardRank);
        Own.conquerorRankingClient = RankingClientFactory.CreateByRankId(ConquerorRank);
        Own.conquerorRankingHardClient = RankingClientFactory.CreateByRankId(ConquerorHardRank);
        IsInitialized = true;
        return Task.CompletedTask;
    }

    /// <summary>The rows of a board and, last, the player's own. Nothing if the server refuses, which the player is told.</summary>
    /// <param name="count">A list as long as this is put in order of rank. None is cut.</param>
    public static async Task<List<RankData>?> GetRankList(eRankingType type, int count)
    {
        var reply = await RankService.ScoreList(new Rank_ScoreList { rankType = (EMRankingType)type });
        if (reply.code == 0) return RowsOf(reply.GetData() ?? new(), count);
        ContentsPartSystem.Instance.TellRefusal("GetRankList", reply.error);
        return null;
    }

    public static List<RankData> RowsOf(Rank_ScoreListR inAnswer, int count)
    {
        var rows = inAnswer.rankList ?? [];
        if (rows.Count >= count) rows = [.. rows.OrderBy(static row => row.rank)];
        rows = [.. rows, .. CreateDummyGDRank(FEWEST_ROWS - rows.Count)];
        return inAnswer.myRank is { } mine
            ? [.. rows.Select(row => RowOf(row)), RowOf(mine, Store.RoleName)]
            : [.. rows.Select(row => RowOf(row))];
    }

    /// <summary>Tells the publisher's board of a run. The game's own server counts by itself.</summary>
    /// <param name="point">On a conqueror board the clears, and there is nothing to tell without one.</param>
    public static async Task UpdateRankAfterBattle(eRankingType type, int point)
    {
        bool isSpeed = type is eRankingType.SPEED_RANKING or eRankingType.SPEED_RANKING_HARD;
        if (!IsInitialized || (!isSpeed && point < 1)) return;
        var hub = ContentsPartSystem.Instance;
        var mode = type is eRankingType.SPEED_RANKING or eRankingType.CONQUEROR_RANKING ? eBattleMode.NORMAL : eBattleMode.HARD;
        var entry = new RankUnitData(hub.Battle.Data.GetUserBattleData(mode)!.BestWave, hub.Account.Data.AccountData.UserNickname, CorluneManager.AccountId);
        await SyncRankingPoint(type, point, JsonSerializer.Serialize(entry));
    }

    /// <summary>The publisher keeps no boards yet: nothing is sent.</summary>
    public static Task SyncRankingPoint(eRankingType type, int addValue, string dataJson) => Task.CompletedTask;

    /// <summary>The player's place in the last week, and when that list was made. The prizes come by mail, so nothing ever waits here.</summary>
    public static Task<(int Rank, long Time)> GetPreviousMyRank(eRankingType type) => Task.FromResult((1, 1L));

    public static Task<RankData> GetMyRankData(eRankingType type) => Task.FromResult(new RankData());

    public static List<RankData> CreateDummyRank(int count) => [.. Enumerable.Range(0, count).Select(static _ => new RankData { rank = -1, etc = "" })];

    public static List<GDRankingData> CreateDummyGDRank(int count) =>
        [.. Enumerable.Range(0, Math.Max(0, count)).Select(static _ => new GDRankingData { rank = -1 })];

    private static RankData RowOf(GDRankingData inRow, string inFallbackName = "")
    {
        string id = inRow.players.roleId.ToString(CultureInfo.InvariantCulture);
        return new RankData
        {
            pId = id,
            userId = id,
            userName = inRow.players.nickname is { Length: > 0 } name ? name : inFallbackName,
            score = inRow.score,
            rank = inRow.rank,
            createdAt = inRow.createTime,
        };
    }

    /// <summary>The player as the publisher's boards would show them.</summary>
    private sealed record RankUnitData(int wave, string nickName, string uuid);

    private sealed class State
    {
        public IRankingClient? speedRankingClient, speedRankingHardClient, conquerorRankingClient, conquerorRankingHardClient;
        public bool IsInitialized;
    }
}
