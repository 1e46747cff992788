/*
 * Stores the player's own ranking state in three parts: lucky, speed and conqueror. The last two
 * keep separate open flags and reward times for the hard mode, while the lucky part can reset
 * itself when its period has passed.
 */
namespace Fair.Game.Player;

public sealed class DbRanking(DateTime inUtcNow)
{
    public DbLuckyRanking luckyRanking { get; set; } = new();
    public DbSpeedRanking speedRanking { get; set; } = new();
    public DbConquerorRanking conquerorRanking { get; set; } = new(inUtcNow);
}

public sealed class DbLuckyRanking
{
    public int luckyPoint { get; set; }
    public int lastLuckyRank { get; set; }
    public DateTime lastLuckyRankDate { get; set; } // What day points and rank belong to
    public bool isContentsOpen { get; set; }

    /// <summary>If its values are from before this time; false otherwise.</summary>
    public bool ResetLuckyRankData(DateTime inTime)
    {
        // An equal time keeps the values. A new object holds the earliest DateTime, so its first
        // check resets it and moves the rank from 0 to 1, the first step to claim.
        if (lastLuckyRankDate >= inTime) return false;
        (lastLuckyRankDate, luckyPoint, lastLuckyRank) = (inTime, 0, 1);
        return true;
    }
}

public sealed class DbSpeedRanking
{
    public long previousSpeedRewardTime { get; set; } = -1;
    public bool isContentsOpen { get; set; }
    public long previousHardRewardTime { get; set; } = -1;
    public bool isHardContentsOpen { get; set; }
}

public sealed class DbConquerorRanking(DateTime inUtcNow)
{
    /// <summary>
    /// Shifted by eight hours before the time is cut off: 20:00 UTC on the 1st is stored as the
    /// 2nd.
    /// </summary>
    public DateTime lastConquerorRankDate { get; set; } = inUtcNow.AddHours(8).Date; // What week the clear count belongs to
    public long previousConquerorRewardTime { get; set; } = -1;
    public int lastConquerorRankClearCount { get; set; }
    public bool isContentsOpen { get; set; }
    public long previousHardRewardTime { get; set; } = -1;
    public int lastHardRankClearCount { get; set; }
    public bool isHardContentsOpen { get; set; }
}
