/*
 * Hands each request on to the stage or scene that is current at the moment of the call, so one
 * instance goes on working while scenes change.
 */
namespace Fair.Game.Startup;

/// <summary>Shows what happens to the connection, in whatever scene the player is.</summary>
public sealed class ConnectionShell : ILoginShell
{
    public IDisposable BlockTouch() => Stage.Current.Input.Block();

    public IDisposable? Busy() => ScenebaseSystem.CurrentScene?.Busy();

    /// <summary>
    /// With no current scene the text is dropped.
    /// </summary>
    public void ShowToast(string text) => ScenebaseSystem.CurrentScene?.ToastSystem.Say(text);

    public Task ShowDialog(string title, string message, string button) =>
        PopupWishes.ShowAnywhere(new DialogContext(message) { Title = title, YesText = button, IsUseNo = false });

    public void BackToTitle() => ScenebaseSystem.BackToTitle();

    public void Quit() => Stage.Current.Window.Close();
}
