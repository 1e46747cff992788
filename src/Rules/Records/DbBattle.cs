/*
 * Keeps the battle record of each mode, the day's video count and the state of the stamina boost
 * as plain data. Normal mode starts open and hard mode closed, since a new DbBattleMode leaves
 * isContentsOpen false.
 */
namespace Fair.Rules.Records;

public sealed class DbBattle
{
    public DbBattleMode normalData { get; set; } = new() { isContentsOpen = true };
    public DbBattleMode hardData { get; set; } = new();
    public long lastWatchAdDateTimeTicks { get; set; }
    public int todayWatchAdCount { get; set; }
}

public sealed class DbBattleMode
{
    public bool isContentsOpen { get; set; }
    public int bestWave { get; set; }
    public int bestPlayTime { get; set; } // Seconds
    public uint playCount { get; set; }
    public uint clearCount { get; set; }
    public List<int> getFirstRewardWave { get; set; } = [];
    public List<int> getFirstPremiumRewardWave { get; set; } = [];
    public DbUserBattleCorrection correctionData { get; set; } = new();
}

public sealed class DbUserBattleCorrection
{
    public int FailedCount { get; set; } // In a row

    /// <summary>
    /// Ends the row of failures, so that the next one counts as the first.
    /// </summary>
    public void Clear() => FailedCount = 0;
}

public sealed class DbStaminaLevel
{
    public bool isContentsOpen { get; set; }
    public long lastBoostDateTimeTicks { get; set; }
    public int todayBoostCount { get; set; }
}
