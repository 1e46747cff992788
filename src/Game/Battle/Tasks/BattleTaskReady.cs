namespace Fair.Game.Battle.Tasks;

/// <summary>The player spins and arranges his board, until he calls for the fight.</summary>
[Task(eSceneTaskType.BATTLE_READY)]
public sealed class BattleTaskReady : BattleTask
{
    /// <summary>The only way into the fight. A spin is paid out first.</summary>
    public void StartWave()
    {
        if (Battle.isSpinning || Scene.TaskSystem.CurrentSceneTask != TaskType) return;
        Scene.Vibrate(isHeavy: true);
        PlaySFX("ingame_ui_charge");
        GoTo(eSceneTaskType.BATTLE_RUN_START);
    }

    protected override Task Play()
    {
        if (Battle.CurrentWaveData is not { } wave)
        {
            Log.Error($"There is no wave {Battle.Wave.CurrentWave}.");
            Battle.Wave.ClearWave = Battle.Wave.CurrentWave - 1;
            GoTo(eSceneTaskType.BATTLE_EXIT, Battle.Player.BestWave);
            return Task.CompletedTask;
        }
        bool isNormal = Battle.CurBattleMode == eBattleMode.NORMAL;
        Scene.SoundSystem.PlayBGM(wave.BossLevel > 0 ? "bgm_velkarun_ingame_boss" : isNormal ? "bgm_velkarun_ingame" : "bgm_velkarun_ingame_hard");
        Battle.ReadyWave();
        return Task.CompletedTask;
    }
}
