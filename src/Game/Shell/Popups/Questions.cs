namespace Fair.Game.Shell;

public static class Questions
{
    /// <summary>Asks the player after the popups that wait already; true for yes.</summary>
    public static async Task<bool> Ask(this ISceneBase inScene, CommonDialogPopup.DialogContext inQuestion) =>
        await inScene.PopupSystem.Show(ePopupType.COMMON_DIALOG, inQuestion) is [true];

    /// <summary>Asks at once, over everything that is open.</summary>
    public static async Task<bool> AskOver(this ISceneBase inScene, CommonDialogPopup.DialogContext inQuestion) =>
        await inScene.PopupSystem.ShowOver(ePopupType.COMMON_DIALOG, inQuestion) is [true];
}
