/*
 * Sets the battle data, waits until BattleStart has finished, and then opens the ready phase.
 */
namespace Fair.Game.Battle.Tasks;

/// <summary>The first units come.</summary>
[Task(eSceneTaskType.BATTLE_SET)]
public sealed class BattleTaskSet : BattleTask
{
    protected override async Task Play()
    {
        ContentsPartSystem.Instance.Battle.SetBattleData();
        await Battle.BattleStart();
        GoOn(eSceneTaskType.BATTLE_READY);
    }
}
