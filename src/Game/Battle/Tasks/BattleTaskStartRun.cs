/*
 * Zooms the camera, lets both sides march in, and hands over to the simulation.
 */
namespace Fair.Game.Battle.Tasks;

/// <summary>The camera steps back, and both sides march in.</summary>
[Task(eSceneTaskType.BATTLE_RUN_START)]
public sealed class BattleTaskStartRun : BattleTask
{
    private const float ZOOM_SEC = 0.4f, RUN_SEC = 1.2f, BREATH = 0.1f;

    protected override async Task Play()
    {
        await Battle.WaitForPauseEnd();
        await Battle.BattleCamera.WaveStartZoom(ZOOM_SEC);
        await Battle.Wait(BREATH);
        await Battle.WaitForPauseEnd();
        await Battle.StartRunWave(RUN_SEC);
        await Battle.Wait(BREATH);
        // The last check keeps the fight from starting in a pause that began during the march.
        await Battle.WaitForPauseEnd();
        GoOn(eSceneTaskType.BATTLE_SIMULATE);
    }
}
