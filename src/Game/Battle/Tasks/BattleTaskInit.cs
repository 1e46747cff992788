/*
 * Checks the subscription's daily update, then initialises the battle before its current wave
 * picks the music, and leads to BATTLE_SET.
 */
namespace Fair.Game.Battle.Tasks;

[Task(eSceneTaskType.BATTLE_INIT)]
public sealed class BattleTaskInit : BattleTask
{
    protected override async Task Play()
    {
        await ContentsPartSystem.Instance.Subscribe.CheckDailyUpdate();
        Battle.Init();
        Scene.SoundSystem.ExpectBGM(BattleMusic.Of(Battle, Battle.Wave.CurrentWave));
        GameControl.AppLog.ResetOnceEvent();
        GoOn(eSceneTaskType.BATTLE_SET);
    }
}
