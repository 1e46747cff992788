/*
 * Describes the calls that report a run's start, its result and the first reward of a wave,
 * together with the data they carry. Requests and answers are nested here, so callers write names
 * such as IBattleRpc.BattleStartReq. They hold public fields, not properties, which
 * System.Text.Json skips unless it is told to include fields.
 */
using Fair.Tables;

namespace Fair.Game.Player;

/// <summary>The beginning and the end of a run.</summary>
public interface IBattleRpc
{
    Task<BattleStartResponse> StartBattle(BattleStartReq request);

    Task<BattleResultResponse> SetBattleResult(BattleResultReq request);

    Task<BattleFirstRewardResponse> ConfirmWaveItemFirstReward(BattleFirstRewardReq request);

    sealed class BattleStartReq
    {
        public BattleInfoLogData infoData;
        public eBattleMode battleMode;
        public int useStaminaLevel;
    }

    sealed class BattleResultReq
    {
        public BattleInfoLogData infoData;
        public BattleResultLogData resultData;
        public eBattleMode battleMode;
        public int clearWave;
        public int luckyPoint;
        public int playTime;
        public int costRatio;
        public bool hasWatchedAd;
        /// <summary>
        /// The arrays and the list of this request start empty, so a sender may leave them out and
        /// a reader meets no null unless somebody sets one.
        /// </summary>
        public int[] clearChallengeIds = [];
        public int[] lastKilledMonsterIds = [];
        public int[] lastKilledMonsterCount = [];
        public int clearMissionCount;
        public int getNormalEquipCount;
        public int equipMergeCount;
        public int equipMountCount;
        public int getEpicUpgradeCount;
        public int getLegendUpgradeCount;
        public int upgradeSpinCount;
        public int unitSpinCount;
        public int coinSpinCount;
        public int totalSpinCount;
        public List<int> spawnedUnitCount = [];
    }

    /// <summary>
    /// Does not derive from BaseResponse, unlike the answers nested in IRankRpc.
    /// </summary>
    sealed class BattleResultResponse
    {
        public int rewardAdCount;
        public DbBattleMode resultBattle = new();
        public List<AchievementUserData> updateAchievement = [];
    }

    sealed class BattleFirstRewardReq
    {
        public eBattleMode battleMode;
        public int wave;
    }

    sealed class BattleFirstRewardResponse
    {
        /// <summary>
        /// Holds one value per trigger type; adding the same type twice with Add throws.
        /// </summary>
        public Dictionary<eTriggerType, long> changedTriggers = [];
        public List<AchievementUserData> updateAchievement = [];
    }
}
