namespace Fair.Game.Player;

/// <summary>The player's own side of the rankings: lucky points of the day, and the weekly lists for speed and clears.</summary>
public interface IContentsPartUserRanking
{
    DbRanking UserRankData { get; }

    bool IsRankingContentsOpen(eOutGameOpenWaveType inType);

    bool IsRankingOpen(eRankingType inType);

    /// <summary>False for what is no ranking.</summary>
    bool UpdateRankingContentsOpen(eOutGameOpenWaveType inType);

    /// <summary>Today's points and the next step of the track to claim; false before the first log-in.</summary>
    bool TryGetLuckyRanking(out int outPoint, out int outLevel);

    /// <summary>Takes over the answer to a claim. When the server's day has turned, the track begins anew instead.</summary>
    void SyncLuckyRanking(int inPoint, int inLevel, long inTicks);

    /// <summary>
    /// Claims the track up to a step. What it brings is the player's at once and waits to be shown; nothing if the server refuses.
    /// </summary>
    Task<IReadOnlyList<AssetRewardLocalData>?> ClaimLuckyTrack(int inLastStep);

    /// <summary>Takes over the points of the role, which has them from the server's answer to a run.</summary>
    void SetLuckyPoint();

    /// <summary>The reward of the last week can still be fetched.</summary>
    /// <param name="inLastRankTime">When that list was made, in ticks.</param>
    bool IsAbleToGetLastReward(eRankingType inRankType, long inLastRankTime);

    void SetLastRewardCreateTime(eRankingType inRankType, long inLastRankTime);

    /// <summary>Counts for this week; the first count of a new week only begins it.</summary>
    void TrySetConquerorClearCount(eRankingType inRankType, int inCount);

    /// <summary>Begins the lucky track anew on a new day.</summary>
    void CheckReset();

    void ConvertFromServer(DbRanking inRanking);
}
