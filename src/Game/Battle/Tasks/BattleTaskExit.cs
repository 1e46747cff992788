namespace Fair.Game.Battle.Tasks;

/// <summary>
/// The run is over. Without a cleared wave, or given up, it leads to the lobby at once; otherwise the result shows and is sent from there.
/// Data: the best wave before the run.
/// </summary>
[Task(eSceneTaskType.BATTLE_EXIT)]
public sealed class BattleTaskExit : BattleTask
{
    /// <summary>Whoever closes the window waits no longer for the server.</summary>
    private const double PATIENCE_MS = 5000;

    private RunStatistics? run;
    private Task<(int Code, string Error)>? sending;

    /// <summary>It is known how the run ended. From now on it cannot be given up.</summary>
    public bool IsSettled => run != null;

    public bool HasWatchedAd { get; private set; }

    private bool IsAnswered => sending is { IsCompletedSuccessfully: true, Result.Code: var code } && ErrorCode.IsAnswer(code);

    /// <summary>Nothing: the result is not lost by it.</summary>
    public override void OnTouchAndroidBackKeyClear() { }

    /// <summary>
    /// The run is over, and counts even if the game ends here. What is kept now is what the server is told, whoever tells it.
    /// </summary>
    /// <param name="inClearWave">0 for a run that nobody is told of.</param>
    public void Settle(int inClearWave)
    {
        Battle.Wave.ClearWave = inClearWave;
        Battle.SetBattlePlayTime();
        run = StatisticsOf(Battle);
        Keep();
    }

    /// <summary>The player has watched the video of the result.</summary>
    public void DoubleGold()
    {
        HasWatchedAd = true;
        Keep();
    }

    /// <summary>
    /// Tells the server how the run ended; with code 0 its rewards wait in the lobby. What the server has answered is not sent again,
    /// what got lost can be.
    /// </summary>
    public Task<(int Code, string Error)> TrySendDataServer()
    {
        if (sending == null || (sending.IsCompleted && !IsAnswered)) sending = Send();
        return sending;
    }

    /// <summary>
    /// Sends the result and leads back to the fair. What got lost can be sent again; if the server refuses, the game begins anew once the
    /// player has read why.
    /// </summary>
    public async Task Finish()
    {
        var (code, error) = await TrySendDataServer();
        if (code == 0 && UpdateChecker.IsUpdateRequired() == UpdateCheckResult.NEED_UPDATE) ScenebaseSystem.BackToTitle();
        else if (code == 0) Leave();
        else if (!ErrorCode.IsAnswer(code)) Scene.ToastSystem.Say(SPlayerPrefs.TrySave() ? Texts.OnlineRunKept : Texts.SavedNotWritable);
        else
        {
            await Scene.ShowOver(new DialogContext(error) { YesText = Texts.CommonOk, IsUseNo = false });
            ScenebaseSystem.BackToTitle();
        }
    }

    /// <summary>The player closes the window. False if the result is neither sent nor written: then it ends with the game.</summary>
    public async Task<bool> TryPart()
    {
        if (Battle.Wave.ClearWave == 0) return true;
        using var busy = Scene.Busy();
        await Task.WhenAny(TrySendDataServer(), Waits.Milliseconds(PATIENCE_MS));
        return IsAnswered || SPlayerPrefs.TrySave();
    }

    /// <summary>Back to the fair.</summary>
    public void Leave()
    {
        Battle.Dispose();
        ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY).Forget("the way back to the fair");
    }

    protected override Task Play()
    {
        Battle.EndFlows();
        if (Battle.Wave.ClearWave > 0) return Task.CompletedTask;
        TellEarlyEnd();
        Leave();
        return Task.CompletedTask;
    }

    private void Keep()
    {
        if (Battle.Wave.ClearWave > 0) ContentsPartSystem.Instance.Battle.KeepBattleResult(Battle.Wave.ClearWave, Battle.BattlePlaySec, HasWatchedAd, run!);
    }

    private async Task<(int Code, string Error)> Send()
    {
        var hub = ContentsPartSystem.Instance;
        var (mode, clearWave) = (hub.Battle.CurBattleData.CurrentBattleMode, Battle.Wave.ClearWave);
        var answer = await hub.Battle.TryBattleResult(clearWave, Battle.BattlePlaySec, HasWatchedAd, run!);
        if (answer.Code == 0) UpdateRank(mode, clearWave, run!.TimePoint).Forget("the boards of the week"); // nobody waits for them
        return answer;
    }

    /// <summary>More waves go before less time. On the conqueror boards only the runs count that came far enough.</summary>
    private static Task UpdateRank(eBattleMode inMode, int inClearWave, int inTimePoint)
    {
        bool isNormal = inMode == eBattleMode.NORMAL;
        var opening = TableLoader.Table.OutGameOpenWave.Values.FirstOrDefault(static row => row.OutGameType == eOutGameOpenWaveType.CONQUEROR_RANKING);
        bool isConqueror = inClearWave >= opening?.OpenNormalWave;
        return Task.WhenAll(
            RankingManager.UpdateRankAfterBattle(isNormal ? eRankingType.SPEED_RANKING : eRankingType.SPEED_RANKING_HARD, (int)SpeedScore.Of(inClearWave, inTimePoint)),
            RankingManager.UpdateRankAfterBattle(isNormal ? eRankingType.CONQUEROR_RANKING : eRankingType.CONQUEROR_RANKING_HARD, isConqueror ? 1 : 0));
    }

    private static void TellEarlyEnd()
    {
        var (hub, log) = (ContentsPartSystem.Instance, Battle.BattleLog);
        GameControl.AppLog.SendAppEventBattleResult(hub.Account.Data.AccountData.UserLevel, hub.Battle.GetInfoLogData, new BattleResultLogData
        {
            clear_wave = Battle.Wave.CurrentWave,
            play_time = Battle.BattlePlaySec,
            spin_legend_count = log.LegendarySpinCount,
            spin_epic_count = log.EpicSpinCount,
            upgrade_legend_count = log.LegendaryUpgradeCount,
            upgrade_epic_count = log.EpicUpgradeCount,
            myth_unit_count = log.MythUnitCount,
            get_equip_count = log.TotalEquipCount,
        });
    }

    private static RunStatistics StatisticsOf(BattleManager inBattle)
    {
        var log = inBattle.BattleLog;
        return new RunStatistics
        {
            TimePoint = inBattle.GetTotalBattleTimePoint,
            LuckyRankingPoint = inBattle.Spin.GetLuckyRankingPoint,
            ClearChallengeIds = [.. inBattle.Challenge.ClearChallengeIdSet],
            LastKilledMonsterCount = new Dictionary<int, int>(inBattle.LastKilledMonsterCount),
            LegendarySpinCount = log.LegendarySpinCount,
            EpicSpinCount = log.EpicSpinCount,
            LegendaryUpgradeCount = log.LegendaryUpgradeCount,
            EpicUpgradeCount = log.EpicUpgradeCount,
            TotalEquipCount = log.TotalEquipCount,
            NormalEquipCount = log.NormalEquipCount,
            MergeEquipCount = log.MergeEquipCount,
            MountEquipCount = log.MountEquipCount,
            MissionClearCount = log.MissionClearCount,
            TotalUpgradeSpinCount = log.TotalUpgradeSpinCount,
            TotalUnitSpinCount = log.TotalUnitSpinCount,
            SpinUnitCount = inBattle.Unit.spawnUnitCount,
            TotalGoldSpinCount = log.TotalGoldSpinCount,
            TotalSpinCount = log.TotalSpinCount,
            NormalUnitCount = log.NormalUnitCount,
            RareUnitCount = log.RareUnitCount,
            EpicUnitCount = log.EpicUnitCount,
            LegendUnitCount = log.LegendUnitCount,
            MythUnitCount = log.MythUnitCount,
        };
    }
}
