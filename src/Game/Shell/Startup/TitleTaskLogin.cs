using Fair.Game.Online;

namespace Fair.Game.Shell;

/// <summary>Brings the player in.</summary>
[Task(eSceneTaskType.TITLE_A_LOGIN)]
public sealed class TitleTaskLoginAuto : TitleTask
{
    protected override async Task Run()
    {
        if (await Manage("title_ui_000", static () => LoginManager.TryAutoLogin(false), "common_38", "common_37")) GoTo(eSceneTaskType.TITLE_GAMEASYNC);
    }
}

/// <summary>For a platform on which the player chooses the way in.</summary>
[Task(eSceneTaskType.TITLE_M_LOGIN)]
public sealed class TitleTaskLoginManual : TaskBase
{
    public override void OnActivateTask() { }
}
