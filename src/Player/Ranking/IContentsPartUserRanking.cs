namespace Fair.Game.Player;

/// <summary>The player's own side of the rankings: lucky points of the day, and the weekly lists for speed and clears.</summary>
public interface IContentsPartUserRanking
{
    DbRanking UserRankData { get; }

    bool IsRankingContentsOpen(eOutGameOpenWaveType inType);

    /// <summary>False for what is no ranking.</summary>
    bool UpdateRankingContentsOpen(eOutGameOpenWaveType inType);

    /// <summary>Today's points and the next step of the track to claim; false before the first log-in.</summary>
    bool TryGetLuckyRanking(out int outPoint, out int outLevel);

    /// <summary>
    /// Claims the track up to a step. What it brings is the player's at once and waits to be shown; nothing if the server refuses.
    /// </summary>
    Task<IReadOnlyList<AssetRewardLocalData>?> ClaimLuckyTrack(int inLastStep);

    /// <summary>Begins the lucky track anew on a new day.</summary>
    void CheckReset();

    void ConvertFromServer(DbRanking inRanking);
}
