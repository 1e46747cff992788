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
        int wave = Battle.Wave.CurrentWave;
        if (Battle.CurrentWaveData == null)
        {
            Log.Error($"There is no wave {wave}.");
            End.Settle(wave - 1);
            GoTo(eSceneTaskType.BATTLE_EXIT, Battle.Player.BestWave);
            return Task.CompletedTask;
        }
        Scene.SoundSystem.PlayBGM(BattleMusic.Of(Battle, wave));
        Scene.SoundSystem.ExpectBGM(BattleMusic.Of(Battle, wave + 1));
        Battle.ReadyWave();
        return Task.CompletedTask;
    }
}
