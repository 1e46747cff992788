/*
 * Reports a finished run to the server and queues its goods for the lobby. TryBattleResult first
 * keeps the report as an open order, then refreshes the events, sends it with repeats, and on
 * success works out the goods from the wave's sheet. ShowLate does that last step for an order
 * delivered later, from the values stored in it. SaveBattleData updates the local records
 * separately and sends nothing.
 */
namespace Fair.Game.Player;

/// <summary>The end of a run.</summary>
public sealed partial class ContentsPartBattle
{
    /// <summary>
    /// Counts the first send too, so there are at most three pauses, 15 seconds in all, besides the
    /// time of the requests.
    /// </summary>
    private const int MOST_SENDS = 4;
    private const double PAUSE_MS = 5000;

    /// <summary>
    /// The order of the run kept last. IsTelling compares ids with it, to tell that run from older
    /// ones; Reset forgets it.
    /// </summary>
    private Order? telling;

    public void KeepBattleResult(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun) =>
        telling = OpenOrders.Keep(RequestOf(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun), isAlone: true);

    /// <summary>The player still sees the end of this run, and tells it himself.</summary>
    internal bool IsTelling(Order inOrder) => telling?.Id == inOrder.Id;

    /// <summary>The goods of a run that was told only after the game had ended. The player's state holds them.</summary>
    internal void ShowLate(Battle_SetBattleResult inRun)
    {
        // Mode, stamina level and video come from the order, because CurBattleData may describe
        // another choice by now. An unknown mode or wave adds nothing.
        if (waves.GetWaveData((eBattleMode)inRun.battleMode)?.TryGetValue(inRun.clearWave, out var wave) == true)
            AddRewards(RunReward.Of(wave, inRun.clearWave, inRun.costRatio, Hub.BattlePass.IsUpdatedTable, inRun.hasWatchedAd));
    }

    public async Task<(int Code, string Error)> TryBattleResult(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun)
    {
        // Taken before the first await. The choice of mode and level may change during the wait,
        // and SaveBattleData may raise the count of videos, which is compared with the server's
        // below.
        var (run, videos) = (CurBattleData, battle.todayWatchAdCount);
        // Kept before anything is awaited, so that the result is not lost if the game ends during
        // the refresh or the sending.
        KeepBattleResult(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun);
        await Hub.RotateEvent.RefreshAll(); // The run counts for the event that is on now, on both sides
        var reply = await Send(RequestOf(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun));
        if (reply.code != 0 || reply.GetData() is not { resultBattle: { } result } answer) return (reply.code, reply.error);

        var records = waves.GetWaveData(run.CurrentBattleMode)!;
        // Reaching the number of waves in the sheet means the last one was cleared. The flag is
        // set only on the first full clear in normal mode, when the server's count is 1.
        if (run.CurrentBattleMode == eBattleMode.NORMAL && inClearWave >= records.Count && result.clearCount == 1) SPlayerPrefs.SetInt(nameof(PlayerPrefDefines.CLEAR_50), 1);
        // A run that ended before its first wave finds no row for wave 0 and adds no goods. The
        // video counts if the server's number has grown, say from 2 to 3.
        if (records.TryGetValue(inClearWave, out var wave))
            AddRewards(RunReward.Of(wave, inClearWave, run.UseStaminaLevel, Hub.BattlePass.IsUpdatedTable, answer.rewardAdCount > videos));
        return (0, reply.error);
    }

    public void SaveBattleData(int inClearWave, int inPlayTimeSec, bool isWatchAd)
    {
        if (ModeOf(CurBattleData.CurrentBattleMode) is not { } mode) return;
        // Only a higher wave is a success. With a best of 10, clearing 12 sets the record and ends
        // the row of failures, while clearing 10 again counts as a failure and leaves the best
        // time alone, even if it was faster.
        if (inClearWave > mode.bestWave)
        {
            (mode.bestWave, mode.bestPlayTime) = (inClearWave, inPlayTimeSec);
            mode.correctionData.Clear();
        }
        else mode.correctionData.FailedCount++;
        // Stops at the largest value, where one more would wrap round to 0.
        if (mode.playCount < uint.MaxValue) mode.playCount++;
        if (inClearWave >= waves.GetWaveData(CurBattleData.CurrentBattleMode)!.Count) mode.clearCount++;
        if (isWatchAd) battle.todayWatchAdCount++;
    }

    /// <summary>What got lost on the way is sent again; the server counts it once.</summary>
    private static async Task<ReceiveMsg<Battle_SetBattleResultR>> Send(Battle_SetBattleResult inResult)
    {
        for (int sends = 1; ; sends++)
        {
            var reply = await BattleService.SetBattleResult(inResult);
            // Only codes that leave the outcome open are tried again; success or a refusal returns
            // at once. The number of sends is checked before the pause, so nobody waits after the
            // last one.
            if (sends == MOST_SENDS || reply.code is not (ErrorCode.TIMEOUT or ErrorCode.CANCELED or ErrorCode.SKIP)) return reply;
            await Stage.Current.Waits.Milliseconds(PAUSE_MS);
        }
    }

    /// <summary>
    /// Reads mode and stamina level from CurBattleData, which must therefore still be that of the
    /// run. The killed monsters travel as two lists matched by position, which works because Keys
    /// and Values of one dictionary have the same order. The spawned units are told apart by
    /// position too, from normal up to myth.
    /// </summary>
    private Battle_SetBattleResult RequestOf(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun) => new()
    {
        infoData = ContentsPartSystem.ConvertToGameInfoLogData(GetInfoLogData),
        resultData = ContentsPartSystem.ConvertToGameResultLogData(LogOf(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun)),
        battleMode = (int)CurBattleData.CurrentBattleMode,
        luckyPoint = inRun.LuckyRankingPoint,
        clearWave = inClearWave,
        playTime = inPlayTimeSec,
        timePoint = inRun.TimePoint,
        clearChallengeIds = [.. inRun.ClearChallengeIds],
        lastKilledMonsterIds = [.. inRun.LastKilledMonsterCount.Keys],
        lastKilledMonsterCount = [.. inRun.LastKilledMonsterCount.Values],
        costRatio = CurBattleData.UseStaminaLevel,
        hasWatchedAd = isWatchedRewardAd,
        clearMissionCount = inRun.MissionClearCount,
        getNormalEquipCount = inRun.NormalEquipCount,
        equipMergeCount = inRun.MergeEquipCount,
        equipMountCount = inRun.MountEquipCount,
        getEpicUpgradeCount = inRun.EpicUpgradeCount,
        getLegendUpgradeCount = inRun.LegendaryUpgradeCount,
        upgradeSpinCount = inRun.TotalUpgradeSpinCount,
        unitSpinCount = inRun.TotalUnitSpinCount,
        spinUnitCount = inRun.SpinUnitCount,
        coinSpinCount = inRun.TotalGoldSpinCount,
        totalSpinCount = inRun.TotalSpinCount,
        spawnedUnitCount = [inRun.NormalUnitCount, inRun.RareUnitCount, inRun.EpicUnitCount, inRun.LegendUnitCount, inRun.MythUnitCount],
    };

    /// <summary>
    /// A run counts as a success in the log, with a result type of 1, as soon as one wave was
    /// cleared.
    /// </summary>
    private static BattleResultLogData LogOf(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun) => new()
    {
        clear_wave = inClearWave,
        result_type = inClearWave > 0 ? 1 : 0,
        play_time = inPlayTimeSec,
        watch_reward_ad = isWatchedRewardAd ? 1 : 0,
        spin_legend_count = inRun.LegendarySpinCount,
        spin_epic_count = inRun.EpicSpinCount,
        upgrade_legend_count = inRun.LegendaryUpgradeCount,
        upgrade_epic_count = inRun.EpicUpgradeCount,
        myth_unit_count = inRun.MythUnitCount,
        get_equip_count = inRun.TotalEquipCount,
    };

    /// <summary>The goods of the run wait for the lobby, and with them those of each level its experience reaches.</summary>
    private void AddRewards(List<(eAssetType Asset, int Amount)> inGoods)
    {
        long exp = inGoods.Where(static row => row.Asset == eAssetType.USER_EXP).Sum(static row => (long)row.Amount);
        long now = Hub.Account.Data.AccountData.UserExp + Hub.Reward.Unseen(eAssetType.USER_EXP); // the server's, whatever home has shown
        // The total already includes this run, so its share is taken off to find the start. With a
        // total of 1200 and 300 from the run, levels are counted from 900 on.
        var levelUp = AccountLevelUp.Of(GameControl.LocalSheet.Account, now - exp, exp);
        Hub.Reward.AddAssetReward(Rows(inGoods));
        // Without a new level no level reward is queued, as there would be nothing to show.
        if (levelUp.PostLevel > levelUp.PreLevel)
            Hub.Reward.AddLevelUpReward(new LevelUpRewardLocalData(levelUp.PreLevel, levelUp.PostLevel, Rows(levelUp.Goods)));

        static List<AssetRewardLocalData> Rows(IEnumerable<(eAssetType Asset, int Amount)> inGoods) =>
            [.. inGoods.Select(static row => AssetRewardLocalData.Of(row.Asset, row.Amount))];
    }
}
