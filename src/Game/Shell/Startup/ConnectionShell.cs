using Fair.Game.Online;

namespace Fair.Game.Shell;

/// <summary>Shows what happens to the connection, in whatever scene the player is.</summary>
public sealed class ConnectionShell : ILoginShell
{
    public IDisposable BlockTouch() => Stage.Current.Input.Block();

    public IDisposable? Busy() => ScenebaseSystem.CurrentScene?.Busy();

    public void ShowToast(string text) => ScenebaseSystem.CurrentScene?.ToastSystem.Say(text);

    public async Task ShowDialog(string title, string message, string button)
    {
        var dialog = new CommonDialogPopup.DialogContext { Title = title, Message = message, YesText = button, IsUseNo = false };
        while (await PopupWishes.ShowAnywhere(ePopupType.COMMON_DIALOG, dialog) == null)
        {
            // Its scene ended; the next one shows it again.
        }
    }

    public void BackToTitle() => ScenebaseSystem.BackToTitle();

    public void Quit() => Stage.Current.Window.Close();
}
