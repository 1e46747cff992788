/*
 * Groups the player's standing in three rankings, which GDRanking creates together so none is null
 * at the start. The records hold only this player's claim times, counts and open flags; the rows
 * of a ranking table are GDRankingData.
 */
namespace Fair.Protocol;

public sealed class GDRanking : DataBase
{
    public GDLuckyRanking luckyRanking = new();
    public GDSpeedRanking speedRanking = new();
    public GDConquerorRanking conquerorRanking = new();
}

public sealed class GDLuckyRanking : DataBase
{
    public int luckyPoint;
    public int lastLuckyRank; // The next step of the track to claim
    public long lastLuckyRankDate; // Unix milliseconds
    public bool isContentsOpen;
}

/// <summary>
/// Normal and hard play have their own reward time and open flag, so one can change without the
/// other.
/// </summary>
public sealed class GDSpeedRanking : DataBase
{
    public long previousSpeedRewardTime; // Unix milliseconds
    public bool isContentsOpen;
    public long previousHardRewardTime; // Unix milliseconds
    public bool isHardContentsOpen;
}

public sealed class GDConquerorRanking : DataBase
{
    public long lastConquerorRankDate; // Unix milliseconds
    public long previousConquerorRewardTime; // Unix milliseconds
    public int lastConquerorRankClearCount;
    public bool isContentsOpen;
    public long previousHardRewardTime;
    public int lastHardRankClearCount;
    public bool isHardContentsOpen;
}
