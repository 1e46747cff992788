using Fair.Game.Online;

namespace Fair.Game.Shell;

/// <summary>Brings the player in.</summary>
[Task(eSceneTaskType.TITLE_A_LOGIN)]
public sealed class TitleTaskLoginAuto : TitleTask
{
    private const double NEWS_MS = 5000;

    protected override async Task Run()
    {
        var login = Manage("title_ui_000", static () => LoginManager.TryAutoLogin(false), "common_38", "common_37");
        Reassure(login).Forget("the news of the log-in");
        if (await login) GoTo(eSceneTaskType.TITLE_GAMEASYNC);
    }

    /// <summary>A server that went away is looked for over minutes. The player should know that something happens.</summary>
    private async Task Reassure(Task inLogin)
    {
        while (true)
        {
            await Stage!.Waits.Milliseconds(NEWS_MS);
            if (inLogin.IsCompleted || IsDestroyed) return;
            if (Scene.PopupSystem is { CurrentPopup: null, CurrentAddPopup: null }) Scene.ToastSystem.ShowText("online_connecting");
        }
    }
}
