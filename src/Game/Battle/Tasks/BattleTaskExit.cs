namespace Fair.Game.Battle.Tasks;

/// <summary>
/// The run is over. Without a cleared wave, or given up, it leads to the lobby at once; otherwise the result shows and is sent from there.
/// Data: the best wave before the run.
/// </summary>
[Task(eSceneTaskType.BATTLE_EXIT)]
public sealed class BattleTaskExit : BattleTask
{
    private Task<(int Code, string Error)>? sending;

    /// <summary>Nothing: the result is not lost by it.</summary>
    public override void OnTouchAndroidBackKeyClear() { }

    /// <summary>
    /// Tells the server how the run ended; with code 0 its rewards wait in the lobby. What the server has accepted is not sent again,
    /// what got lost can be.
    /// </summary>
    public Task<(int Code, string Error)> TrySendDataServer(bool isWatchAd)
    {
        if (sending is null or { IsCompletedSuccessfully: true, Result.Code: not 0 } or { IsFaulted: true } or { IsCanceled: true }) sending = Send(isWatchAd);
        return sending;
    }

    /// <summary>
    /// Sends the result and leads back to the fair. What got lost can be sent again; if the server refuses, the game begins anew once the
    /// player has read why.
    /// </summary>
    public async Task Finish(bool isWatchAd)
    {
        var (code, error) = await TrySendDataServer(isWatchAd);
        if (code == 0 && UpdateChecker.IsUpdateRequired() == UpdateCheckResult.NEED_UPDATE) ScenebaseSystem.BackToTitle();
        else if (code == 0) Leave();
        else if (!ErrorCode.IsAnswer(code)) Scene.ToastSystem.Say(Texts.OnlineRunKept);
        else
        {
            await Scene.ShowOver(new DialogContext(error) { IsUseNo = false });
            ScenebaseSystem.BackToTitle();
        }
    }

    /// <summary>From now on the run counts, even if the player closes the game here.</summary>
    public void Keep(bool isWatchAd) =>
        ContentsPartSystem.Instance.Battle.KeepBattleResult(Battle.Wave.ClearWave, Battle.BattlePlaySec, isWatchAd, StatisticsOf(Battle));

    /// <summary>Back to the fair.</summary>
    public void Leave()
    {
        Battle.Dispose();
        ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY).Forget("the way back to the fair");
    }

    protected override Task Play()
    {
        Battle.EndFlows();
        Battle.SetBattlePlayTime();
        if (Battle.Wave.ClearWave > 0)
        {
            Keep(isWatchAd: false);
            return Task.CompletedTask;
        }
        TellEarlyEnd();
        Leave();
        return Task.CompletedTask;
    }

    private static async Task<(int Code, string Error)> Send(bool isWatchAd)
    {
        var hub = ContentsPartSystem.Instance;
        var (mode, clearWave, timePoint) = (hub.Battle.CurBattleData.CurrentBattleMode, Battle.Wave.ClearWave, Battle.GetTotalBattleTimePoint);
        var answer = await hub.Battle.TryBattleResult(clearWave, Battle.BattlePlaySec, isWatchAd, StatisticsOf(Battle));
        if (answer.Code == 0) UpdateRank(mode, clearWave, timePoint).Forget("the boards of the week"); // nobody waits for them
        return answer;
    }

    /// <summary>More waves go before less time. On the conqueror boards only the runs count that came far enough.</summary>
    private static Task UpdateRank(eBattleMode inMode, int inClearWave, int inTimePoint)
    {
        const int POINTS_PER_WAVE = 10_000;
        bool isNormal = inMode == eBattleMode.NORMAL;
        var opening = TableLoader.Table.OutGameOpenWave.Values.FirstOrDefault(static row => row.OutGameType == eOutGameOpenWaveType.CONQUEROR_RANKING);
        bool isConqueror = inClearWave >= opening?.OpenNormalWave;
        return Task.WhenAll(
            RankingManager.UpdateRankAfterBattle(isNormal ? eRankingType.SPEED_RANKING : eRankingType.SPEED_RANKING_HARD, inClearWave * POINTS_PER_WAVE + inTimePoint),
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
            LuckyRankingPoint = inBattle.Spin.GetLuckyRankingPoint,
            ClearChallengeIds = [.. inBattle.Challenge.ClearChallengeIdSet],
            LastKilledMonsterCount = inBattle.LastKilledMonsterCount,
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
