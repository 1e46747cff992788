/*
 * Keeps battle progress as nested records: GDBattleData holds one GDBattleMode for normal and one
 * for hard play, and a mode owns its own GDUserBattleCorrection, so failures count per mode.
 * GDStaminaLevel is not part of that tree; GDRole holds it directly.
 */
namespace Fair.Protocol;

public sealed class GDBattleData : DataBase
{
    public GDBattleMode normalData = new();
    public GDBattleMode hardData = new();
    public long lastWatchAdDateTimeTicks;
    public long todayWatchAdCount;
}

public sealed class GDBattleMode : DataBase
{
    public bool isContentsOpen;
    public int bestWave;
    public int bestPlayTime;
    public uint playCount;
    public uint clearCount;
    public List<int> getFirstRewardWave = [];
    public List<int> getFirstPremiumRewardWave = [];
    public GDUserBattleCorrection correctionData = new();
}

public sealed class GDUserBattleCorrection : DataBase
{
    public int failedCount;
}

public sealed class GDStaminaLevel : DataBase
{
    public bool isContentsOpen;
    public long lastBoostDateTimeTicks; // Unix seconds
    public int todayBoostCount;
}
