namespace Fair.Game.Startup;

/// <summary>For a platform on which the player chooses the way in.</summary>
[Task(eSceneTaskType.TITLE_M_LOGIN)]
public sealed class TitleTaskLoginManual : TaskBase
{
    public override void OnActivateTask() { }
}
