namespace Fair.Game.Battle.Tasks;

/// <summary>They fight until one side has nobody left.</summary>
[Task(eSceneTaskType.BATTLE_SIMULATE)]
public sealed class BattleTaskSimulate : BattleTask
{
    protected override Task Play()
    {
        Battle.SimulateWave();
        return Task.CompletedTask;
    }
}
