using Fair.Game.Online;
using Fair.Game.Player;
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Game.Events;

/// <summary>What a page of two boards may ask for when a new week begins. The prizes come by mail, so nothing is left to show.</summary>
public sealed class PreviousWeek(eRankingType normalRankingType, eRankingType hardRankingType)
{
    private DateTime lastOpenTime;

    /// <summary>A prize waits on the normal board, and on the hard one.</summary>
    public bool[] ModeRedDot { get; } = [false, false];

    /// <summary>Once a week.</summary>
    public async Task CheckPreviousReward()
    {
        var nextMonday = TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);
        Log.Info($"lastOpenTime: {lastOpenTime}, nextMondayStandardTime: {nextMonday}");
        if (lastOpenTime >= nextMonday) return;
        lastOpenTime = nextMonday;
        var ranking = ContentsPartSystem.Instance.Ranking;
        await Mark(0, normalRankingType);
        if (ranking.IsRankingOpen(hardRankingType)) await Mark(1, hardRankingType);
        if (!ModeRedDot.Contains(true)) return;
        using var busy = ScenebaseSystem.CurrentScene?.Busy();
        var reply = await Services.RankService.RefreshLastReward(new Rank_RefreshLastReward());
        Log.Error(reply.code == 0 ? "줄 보상이 없습니다" : $"IRankRpc.GetLastReward Error : {reply.error}");

        async Task Mark(int inTab, eRankingType inBoard)
        {
            var (rank, time) = await RankingManager.GetPreviousMyRank(inBoard);
            ModeRedDot[inTab] |= rank >= 1 && ranking.IsAbleToGetLastReward(inBoard, time);
        }
    }

    /// <summary>Adds what a place brings. The last band of a board takes in everybody else.</summary>
    public static void GetRewardTables(ref Dictionary<eAssetType, uint> rewardDict, eRankingType rankType, int rank)
    {
        var tables = TableLoader.Table;
        (int First, int Last, eAssetType[] Kinds, int[] Amounts)[] bands = rankType switch
        {
            eRankingType.SPEED_RANKING => [.. tables.SpeedRankingReward.Values.Select(static row => (row.StartRank, row.EndRank, row.Rewards, row.RewardValue))],
            eRankingType.SPEED_RANKING_HARD => [.. tables.SpeedRankingHardReward.Values.Select(static row => (row.StartRank, row.EndRank, row.Rewards, row.RewardValue))],
            eRankingType.CONQUEROR_RANKING => [.. tables.ConquerorRankingReward.Values.Select(static row => (row.StartRank, row.EndRank, row.Rewards, row.RewardValue))],
            eRankingType.CONQUEROR_RANKING_HARD => [.. tables.ConquerorRankingHardReward.Values.Select(static row => (row.StartRank, row.EndRank, row.Rewards, row.RewardValue))],
            _ => [],
        };
        if (bands.Length == 0) return;
        var band = bands.Where(one => one.First <= rank && rank <= one.Last).Append(bands[^1]).First();
        foreach (var (kind, amount) in band.Kinds.Zip(band.Amounts)) rewardDict[kind] = rewardDict.GetValueOrDefault(kind) + (uint)amount;
    }
}
