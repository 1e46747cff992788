/*
 * Plays the march after a wave and the camera's zoom, then returns to the ready phase.
 */
namespace Fair.Game.Battle.Tasks;

/// <summary>The survivors march on to the next meadow.</summary>
[Task(eSceneTaskType.BATTLE_RUN_END)]
public sealed class BattleTaskEndRun : BattleTask
{
    private const float ZOOM_SEC = 0.36f, RUN_SEC = 1.2f, BREATH = 0.1f;

    protected override async Task Play()
    {
        await Battle.WaitForPauseEnd();
        await Battle.EndRunWave(RUN_SEC);
        await Battle.Wait(BREATH);
        // A pause may have begun during the march, so it is waited out again before the camera
        // moves.
        await Battle.WaitForPauseEnd();
        await Battle.BattleCamera.WaveEndZoom(ZOOM_SEC);
        await Battle.Wait(BREATH);
        PlaySFX("ingame_ui_wave_zoom");
        Battle.Player.TellLesson(eLessonEnd.Fight);
        GoOn(eSceneTaskType.BATTLE_READY);
    }
}
