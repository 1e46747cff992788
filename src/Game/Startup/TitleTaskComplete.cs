namespace Fair.Game.Startup;

/// <summary>Everything is ready; the player's tap leads on.</summary>
[Task(eSceneTaskType.TITLE_COMPLETE)]
public sealed class TitleTaskComplete : TaskBase
{
    public override void OnActivateTask() => Scene.SoundSystem.ExpectBGM(SoundLocalization.bgm_velkarun_outgame);
}
