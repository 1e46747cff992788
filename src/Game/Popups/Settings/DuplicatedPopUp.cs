/*
 * Lets the player choose between the saved game linked before and the current one. SetLinkResult
 * has to run before the panel is shown, as it fills in the titles and clears the choice. Both
 * check boxes report to SetActiveLinkStatus, which keeps the ticks and the apply button in step
 * with linkStatus. ApplyLink logs the choice, says that this is not supported here, and closes the
 * panel.
 */
using System.Globalization;
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Popups;

/// <summary>The platform's account has a saved game already: the player chooses which one to keep.</summary>
public sealed class DuplicatedPopUp : LobbySubPopUp
{
    private readonly LinkCheckBox previous, current;
    private readonly FairButton applyButton;
    private LinkAccountStatus linkStatus;

    public DuplicatedPopUp() => Add(new PaperPage(Texts.SettingsAccount, eMood.Neutral, new Area(140, 420, 800, 860), Exit)
    {
        new Label(Texts.SettingsLinkedBefore, Lettering.Sentence.In(Colors.Brown), fit: eTextFit.Wrap).At(190, 500, 700, 120),
        (previous = new LinkCheckBox(Icons.Calendar) { Name = "Previous", OnClick = () => SetActiveLinkStatus(LinkAccountStatus.LINK_PREVIOUS) }).At(200, 640),
        (current = new LinkCheckBox(Icons.Home) { Name = "Current", OnClick = () => SetActiveLinkStatus(LinkAccountStatus.OVERWRITE_CURRENT) }).At(552, 640),
        (applyButton = new FairButton(eButtonKind.Mint, Texts.SettingsApply, style: Lettering.Name) { OnClick = ApplyLink }).At(200, 1086, 680, 140),
    });

    public void SetLinkResult(LinkPlatformResult linkResult, PlatformType platformType)
    {
        // Without account info the date stays empty and the title ends after the colon. The
        // invariant culture keeps the digits and the calendar the same in every language.
        string linkedAt = linkResult.DuplicatedAccountInfo?.LinkedAt.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture) ?? "";
        previous.SetTitle($"{Texts.LastLinked} : {linkedAt}");
        current.SetTitle(Texts.SettingsKeepCurrent);
        Log.Info($"[DuplicatedPopUp] {platformType} : {linkedAt}");
        // Clears a choice left from an earlier showing, so that apply stays disabled until the
        // player picks again.
        SetActiveLinkStatus(LinkAccountStatus.NONE);
    }

    /// <summary>
    /// Change linkStatus only through here: at most one box is ticked, and NONE unticks both and
    /// disables the button.
    /// </summary>
    private void SetActiveLinkStatus(LinkAccountStatus inStatus)
    {
        linkStatus = inStatus;
        previous.SetCheck(inStatus == LinkAccountStatus.LINK_PREVIOUS);
        current.SetCheck(inStatus == LinkAccountStatus.OVERWRITE_CURRENT);
        applyButton.IsEnabled = inStatus != LinkAccountStatus.NONE;
    }

    /// <summary>Saved games of other places cannot be reached from here, and the player reads that.</summary>
    private void ApplyLink()
    {
        Log.Info($"[DuplicatedPopUp] {linkStatus}");
        ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.DesktopNotSupported);
        Exit();
    }
}
