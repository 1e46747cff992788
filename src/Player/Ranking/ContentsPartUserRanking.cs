/*
 * Answers which rankings are open to the player and runs the lucky track, on top of a DbRanking
 * that ConvertFromServer replaces as a whole. The lucky methods call CheckReset first, so that
 * they work on values of the current period. A claim goes to the server, and its rewards are then
 * worked out from the local table and passed to the reward part.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartUserRanking(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartUserRanking
{
    public DbRanking UserRankData { get; private set; } = new(TimeStandard.Utc);

    public void ConvertFromServer(DbRanking inRanking) => UserRankData = inRanking;

    public bool IsRankingContentsOpen(eOutGameOpenWaveType inType) => inType switch
    {
        eOutGameOpenWaveType.SPEED_RANKING => UserRankData.speedRanking.isContentsOpen,
        eOutGameOpenWaveType.CONQUEROR_RANKING => UserRankData.conquerorRanking.isContentsOpen,
        eOutGameOpenWaveType.LUCKY_RANKING => UserRankData.luckyRanking.isContentsOpen,
        eOutGameOpenWaveType.SPEED_RANKING_HARD => UserRankData.speedRanking.isHardContentsOpen,
        eOutGameOpenWaveType.CONQUEROR_RANKING_HARD => UserRankData.conquerorRanking.isHardContentsOpen,
        _ => false,
    };

    /// <summary>
    /// Each arm assigns and yields true, so the result tells that the type is known, not that it
    /// was closed before.
    /// </summary>
    public bool UpdateRankingContentsOpen(eOutGameOpenWaveType inType) => inType switch
    {
        eOutGameOpenWaveType.SPEED_RANKING => UserRankData.speedRanking.isContentsOpen = true,
        eOutGameOpenWaveType.CONQUEROR_RANKING => UserRankData.conquerorRanking.isContentsOpen = true,
        eOutGameOpenWaveType.LUCKY_RANKING => UserRankData.luckyRanking.isContentsOpen = true,
        eOutGameOpenWaveType.SPEED_RANKING_HARD => UserRankData.speedRanking.isHardContentsOpen = true,
        eOutGameOpenWaveType.CONQUEROR_RANKING_HARD => UserRankData.conquerorRanking.isHardContentsOpen = true,
        _ => false,
    };

    public bool TryGetLuckyRanking(out int outPoint, out int outLevel)
    {
        CheckReset();
        (outPoint, outLevel) = (UserRankData.luckyRanking.luckyPoint, UserRankData.luckyRanking.lastLuckyRank);
        // The out values are filled in either case; false only says that they do not come from a
        // loaded player.
        return Hub.IsLoaded;
    }

    public async Task<IReadOnlyList<AssetRewardLocalData>?> ClaimLuckyTrack(int inLastStep)
    {
        CheckReset();
        // Read before the request, so that a reset during the wait cannot move the start of the
        // range.
        int first = UserRankData.luckyRanking.lastLuckyRank;
        var reply = await RankService.GetLuckyRankReward(new Rank_GetLuckyRankReward { rankLevel = inLastStep });
        if (reply.code != 0)
        {
            Log.Warning($"LuckyRankingRewardButton.GetLuckyRankReward {reply.error}");
            Hub.Screen?.Say(reply.error);
            return null;
        }
        // Both ends count, as lastLuckyRank is the next step to claim: with 3 stored and 5 asked
        // for, steps 3, 4 and 5 pay out.
        var steps = GameControl.LocalSheet.LuckyRankingReward.LuckyRewardDataPerLevelDic.Values.Where(step => step.Id >= first && step.Id <= inLastStep);
        var rewards = steps.Select(static step => (step.Reward, step.RewardValue)).Together();
        Hub.Reward.AddAssetReward(rewards);
        return rewards;
    }

    public void CheckReset() => UserRankData.luckyRanking.ResetLuckyRankData(TimeStandard.KoreaUtc.ToStandardTime());
}
