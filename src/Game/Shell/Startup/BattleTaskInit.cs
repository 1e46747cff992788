/*
 * Starts the battle's music at BATTLE_INIT and makes the back key return to the title.
 */
namespace Fair.Game.Shell;

[Task(eSceneTaskType.BATTLE_INIT)]
public sealed class BattleTaskInit : TaskBase
{
    public override void OnActivateTask() => Scene.SoundSystem.PlayBGM("bgm_velkarun_ingame");

    public override void OnTouchAndroidBackKeyClear() => ScenebaseSystem.BackToTitle();
}
