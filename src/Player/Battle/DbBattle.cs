/*
 * Stores battle progress for each mode and the state of the stamina boost, as ContentsPartBattle
 * receives them from the server and updates them after runs. The classes have setters for that,
 * while readers get the interfaces below. Those are implemented explicitly and pass on the live
 * values, so a reader sees changes without fetching the data again.
 */
namespace Fair.Game.Player;

public sealed class DbBattle : IUserBattleData
{
    /// <summary>
    /// Normal mode is open from the start; hard mode stays closed until OpenHardModeContents or the
    /// server's data opens it.
    /// </summary>
    public DbBattleMode normalData { get; set; } = new() { isContentsOpen = true };
    public DbBattleMode hardData { get; set; } = new();
    public long lastWatchAdDateTimeTicks { get; set; }
    public int todayWatchAdCount { get; set; }

    int IUserBattleData.TodayWatchAdCount => todayWatchAdCount;
    IBattleModeData IUserBattleData.NormalData => normalData;
    IBattleModeData IUserBattleData.HardData => hardData;
    uint IUserBattleData.TotalPlayCount => normalData.playCount + hardData.playCount;
}

public sealed class DbBattleMode : IBattleModeData
{
    public bool isContentsOpen { get; set; }
    /// <summary>
    /// The highest wave cleared, 0 before the first. SaveBattleData only ever raises it, and it
    /// limits which first rewards can be claimed.
    /// </summary>
    public int bestWave { get; set; }
    /// <summary>
    /// Belongs to the run that set the best wave, so it is not necessarily the shortest time for
    /// that wave.
    /// </summary>
    public int bestPlayTime { get; set; } // Seconds
    public uint playCount { get; set; }
    /// <summary>
    /// Runs that got through the last wave of the mode, not runs that cleared just some wave.
    /// </summary>
    public uint clearCount { get; set; }
    /// <summary>
    /// Numbers of the waves whose reward was taken. A wave missing here is still due once it has
    /// been reached.
    /// </summary>
    public List<int> getFirstRewardWave { get; set; } = [];
    public List<int> getFirstPremiumRewardWave { get; set; } = [];
    public DbUserBattleCorrection correctionData { get; set; } = new();

    bool IBattleModeData.IsContentsOpen => isContentsOpen;
    int IBattleModeData.BestWave => bestWave;
    int IBattleModeData.BestPlayTime => bestPlayTime;
    uint IBattleModeData.PlayCount => playCount;
    uint IBattleModeData.ClearCount => clearCount;
    IReadOnlyList<int> IBattleModeData.GetFirstRewardWave => getFirstRewardWave;
    IReadOnlyList<int> IBattleModeData.GetFirstPremiumRewardWave => getFirstPremiumRewardWave;
}

public sealed class DbUserBattleCorrection
{
    /// <summary>
    /// Counts runs that did not beat the best wave, including those that equalled it. SetBattleData
    /// turns it into help from 2 on.
    /// </summary>
    public int FailedCount { get; set; } // In a row

    /// <summary>
    /// Called on a new best wave, which also ends the help for the next run.
    /// </summary>
    public void Clear() => FailedCount = 0;
}

public sealed class DbStaminaLevel : IUserStaminaBoostData
{
    /// <summary>
    /// While this is false, loading the player's data puts the chosen stamina level back to 1.
    /// </summary>
    public bool isContentsOpen { get; set; }
    public long lastBoostDateTimeTicks { get; set; }
    public int todayBoostCount { get; set; }

    int IUserStaminaBoostData.TodayBoostCount => todayBoostCount;
    bool IUserStaminaBoostData.IsContentsOpen => isContentsOpen;
}

/// <summary>Progress in both modes, to read.</summary>
public interface IUserBattleData
{
    int TodayWatchAdCount { get; }
    IBattleModeData NormalData { get; }
    IBattleModeData HardData { get; }
    /// <summary>
    /// Normal and hard runs added together.
    /// </summary>
    uint TotalPlayCount { get; }
}

/// <summary>Progress in one mode, to read.</summary>
public interface IBattleModeData
{
    bool IsContentsOpen { get; }
    int BestWave { get; }
    int BestPlayTime { get; }
    uint PlayCount { get; }
    uint ClearCount { get; }
    IReadOnlyList<int> GetFirstRewardWave { get; }
    IReadOnlyList<int> GetFirstPremiumRewardWave { get; }
}

/// <summary>The choice of a stamina level, to read.</summary>
public interface IUserStaminaBoostData
{
    int TodayBoostCount { get; }
    bool IsContentsOpen { get; }
}
