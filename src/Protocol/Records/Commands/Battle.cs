namespace Fair.Protocol;

public sealed class Battle_ConfirmWaveItemFirstReward : ReqBase<Battle_ConfirmWaveItemFirstRewardR>
{
    public int battleMode; // 1 normal, 2 hard
    public int wave;
}

public sealed class Battle_ConfirmWaveItemFirstRewardR : RespBase
{
    public GDRole? role;
    public List<GDAchievementUserData>? updateAchievement;
    public Dictionary<int, long>? changedTriggers; // By eTriggerType, Unix seconds
}

[Paid]
public sealed class Battle_SetBattleResult : ReqBase<Battle_SetBattleResultR>
{
    public int battleMode; // 1 normal, 2 hard
    public int clearWave;
    public int playTime;
    public bool hasWatchedAd;
    public List<int>? lastKilledMonsterIds;
    public List<int>? lastKilledMonsterCount; // In the order of lastKilledMonsterIds
    public int costRatio; // The stamina boost of the run
    public int luckyPoint;
    public List<int>? spawnedUnitCount; // By grade, normal to myth
    public GDBattleInfoLogData? infoData;
    public GDBattleResultLogData? resultData;
    public List<int>? clearChallengeIds;
    public int clearMissionCount;
    public int getNormalEquipCount;
    public int equipMergeCount;
    public int equipMountCount;
    public int getEpicUpgradeCount;
    public int getLegendUpgradeCount;
    public int upgradeSpinCount;
    public int unitSpinCount;
    public int spinUnitCount; // Units that those spins brought
    public int coinSpinCount;
    public int totalSpinCount;
    public int timePoint; // Of the fights alone; 0 after an hour, and in results from before there was one
}

public sealed class Battle_SetBattleResultR : RespBase
{
    public GDRole? role;
    public int rewardAdCount;
    public GDBattleMode? resultBattle;
    public List<GDAchievementUserData>? updateAchievement;
}

public sealed class Battle_StartBattle : ReqBase<Battle_StartBattleR>
{
    public GDBattleInfoLogData? infoData;
    public int battleMode; // 1 normal, 2 hard
    public int useStaminaLevel;
}

public sealed class Battle_StartBattleR : RespBase
{
    public GDRole? role;
    public int userStaminaCount;
    public int staminaBoostCount;
}
