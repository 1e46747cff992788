/*
 * Shows a paper page with a single button, whose tap runs the static DeleteAccount. That hands the
 * work to LinkAccountPopUp and returns its task, so it can also be called without this panel.
 */
using Texts = Fair.Tables.Texts;

namespace Fair.Game.Popups;

/// <summary>A panel of the settings that only takes everything back.</summary>
public sealed class DeleteAccountPopUp : LobbySubPopUp
{
    public DeleteAccountPopUp() => Add(new PaperPage(Texts.SettingsAccount, eMood.Neutral, new Area(140, 700, 800, 400), Exit)
    {
        new FairButton(eButtonKind.Coral, Texts.DeleteAccount, Icons.Delete, Lettering.Name, 64) { OnClick = DeleteAccount }.At(200, 860, 680, 140),
    });

    public static Task DeleteAccount() => LinkAccountPopUp.DeleteAccount();
}
