namespace Fair.Game.Player;

public sealed class ContentsPartUserRanking(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartUserRanking
{
    public DbRanking UserRankData { get; private set; } = new(TimeStandard.Utc);

    private static DateTime Today => TimeStandard.KoreaUtc.ToStandardTime();

    private static DateTime NextMonday => TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);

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

    public bool IsRankingOpen(eRankingType inType) => inType switch
    {
        eRankingType.SPEED_RANKING => UserRankData.speedRanking.isContentsOpen,
        eRankingType.SPEED_RANKING_HARD => UserRankData.speedRanking.isHardContentsOpen,
        eRankingType.CONQUEROR_RANKING => UserRankData.conquerorRanking.isContentsOpen,
        eRankingType.CONQUEROR_RANKING_HARD => UserRankData.conquerorRanking.isHardContentsOpen,
        _ => false,
    };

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
        return Hub.IsLoaded;
    }

    public void SyncLuckyRanking(int inPoint, int inLevel, long inTicks)
    {
        var time = inTicks < 0 ? Today : new DateTime(inTicks, DateTimeKind.Utc);
        if (HasLuckyReset(time)) return;
        var lucky = UserRankData.luckyRanking;
        lucky.lastLuckyRank = Math.Max(lucky.lastLuckyRank, inLevel);
        if (inPoint >= 0) lucky.luckyPoint = inPoint;
        lucky.lastLuckyRankDate = time;
    }

    public async Task<IReadOnlyList<AssetRewardLocalData>?> ClaimLuckyTrack(int inLastStep)
    {
        CheckReset();
        int first = UserRankData.luckyRanking.lastLuckyRank;
        var reply = await RankService.GetLuckyRankReward(new Rank_GetLuckyRankReward { rankLevel = inLastStep });
        if (reply.code != 0)
        {
            Log.Warning($"LuckyRankingRewardButton.GetLuckyRankReward {reply.error}");
            Hub.Screen?.Say(reply.error);
            return null;
        }
        var steps = GameControl.LocalSheet.LuckyRankingReward.LuckyRewardDataPerLevelDic.Values.Where(step => step.Id >= first && step.Id <= inLastStep);
        var rewards = steps.Select(static step => (step.Reward, step.RewardValue)).Together();
        Hub.Reward.AddAssetReward(rewards);
        return rewards;
    }

    public void SetLuckyPoint() => CheckReset();

    public bool IsAbleToGetLastReward(eRankingType inRankType, long inLastRankTime) => inRankType switch
    {
        eRankingType.SPEED_RANKING => UserRankData.speedRanking.previousSpeedRewardTime < inLastRankTime,
        eRankingType.SPEED_RANKING_HARD => UserRankData.speedRanking.previousHardRewardTime < inLastRankTime,
        eRankingType.CONQUEROR_RANKING => UserRankData.conquerorRanking.previousConquerorRewardTime < inLastRankTime,
        eRankingType.CONQUEROR_RANKING_HARD => UserRankData.conquerorRanking.previousHardRewardTime < inLastRankTime,
        _ => false,
    };

    public void SetLastRewardCreateTime(eRankingType inRankType, long inLastRankTime)
    {
        switch (inRankType)
        {
            case eRankingType.SPEED_RANKING: UserRankData.speedRanking.previousSpeedRewardTime = inLastRankTime; break;
            case eRankingType.SPEED_RANKING_HARD: UserRankData.speedRanking.previousHardRewardTime = inLastRankTime; break;
            case eRankingType.CONQUEROR_RANKING: UserRankData.conquerorRanking.previousConquerorRewardTime = inLastRankTime; break;
            case eRankingType.CONQUEROR_RANKING_HARD: UserRankData.conquerorRanking.previousHardRewardTime = inLastRankTime; break;
        }
    }

    public void TrySetConquerorClearCount(eRankingType inRankType, int inCount)
    {
        var conqueror = UserRankData.conquerorRanking;
        if (conqueror.lastConquerorRankDate < NextMonday) (conqueror.lastConquerorRankClearCount, conqueror.lastHardRankClearCount) = (0, 0);
        else if (inRankType == eRankingType.CONQUEROR_RANKING) conqueror.lastConquerorRankClearCount = inCount;
        else conqueror.lastHardRankClearCount = inCount;
        conqueror.lastConquerorRankDate = NextMonday;
    }

    public void CheckReset() => HasLuckyReset(Today);

    /// <summary>Begins the track anew if its values are from before this time.</summary>
    private bool HasLuckyReset(DateTime inTime)
    {
        var lucky = UserRankData.luckyRanking;
        if (lucky.lastLuckyRankDate >= inTime) return false;
        (lucky.lastLuckyRankDate, lucky.luckyPoint, lucky.lastLuckyRank) = (inTime, 0, 1);
        return true;
    }
}
