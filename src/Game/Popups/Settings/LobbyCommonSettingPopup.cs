/*
 * Shows the settings page and, over it, one of three panels for the language, the account or a
 * duplicated save. The toggles write straight to GameControl.LocalServer and then start or stop
 * the sound to match. A panel opens through Activate(this), which first exits the one that is open
 * and then enters itself in CurrentActivePopUp; its Exit empties that property again. The back key
 * and the closing of the popup rely on it to know what is open.
 */
using System.Globalization;
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Popups;

/// <summary>
/// Carries no data: it only asks for the settings popup to be shown.
/// </summary>
public sealed record ShowSettings : PopupWish;

/// <summary>Sounds, language, the policies and who the player is. Its panels open inside it, one at a time.</summary>
[Popup(ePopupType.LOBBY_COMMON_SETTING)]
public sealed partial class LobbyCommonSettingPopup : PopupBase<ShowSettings>
{
    /// <summary>
    /// The panels are built together with the popup and stay its hidden children, placed after the
    /// page so that they lie over it.
    /// </summary>
    private readonly LanguageSettingPopUp languagePopUp;
    private readonly LinkAccountPopUp linkAccountPopUp;
    private readonly DuplicatedPopUp duplicatedPopUp;
    private bool helpOpened;

    /// <summary>
    /// The account id and the version are written once, while the clock follows the whole seconds
    /// of UTC, so that its text is made anew only when the second changes.
    /// </summary>
    public LobbyCommonSettingPopup() => Content = new Overlay(align: eAlign.Start)
    {
        new PaperPage(Texts.SettingsTitle, eMood.Neutral, new Area(40, 300, 1000, 1330), Close,
            PaperPage.Light(540, 240, 420, Colors.Of(0xE0CFFF).At(0.5f)), PaperPage.Friend("101101", 540, 282, 1.7f))
        {
            // The state is passed as a function, not as a value, so that the field shows later
            // changes as well.
            new SettingField(Icons.Music, Texts.SettingsMusic, static () => Settings.SettingMusic) { Name = "Music", OnClick = OnTouchToggleMusic }.At(70, 420),
            new SettingField(Icons.Sound, Texts.SettingsSounds, static () => Settings.SettingSFX) { Name = "Sounds", OnClick = OnTouchToggleSfx }.At(550, 420),
            Entry(Icons.Language, Texts.SettingsLanguage, OnTouchLocal).At(70, 684, 460, 124),
            Entry(Icons.Info, Texts.SettingsHelp, OnTouchHelp).At(550, 684, 460, 124),
            Entry(Icons.Shield, Texts.SettingsPrivacy, OnTouchPrivacy).At(70, 828, 460, 124),
            Entry(Icons.Quest, Texts.SettingsTerms, OnTouchTerms).At(550, 828, 460, 124),
            Entry(Icons.Swap, Texts.RestorePurchases, RestoreProducts).At(70, 972, 940, 124),
            new Panel(static size => new BoxPaint(size, 40, Colors.PaperRow)).At(70, 1136, 940, 250),
            new Label(Texts.LobbyProfileId, Lettering.Counter.In(Colors.Brown), eTextAlign.Left).At(108, 1162, 700, 44),
            new Label(CorluneManager.AccountId, Lettering.Number.In(Colors.Ink), eTextAlign.Left) { IsPlain = true }.At(108, 1208, 720, 62),
            new CopyButton().At(870, 1158, 116, 108),
            new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab)).At(108, 1288, 864, 4),
            new Image(Icons.Clock, 46).At(107, 1315),
            new Label("", Lettering.Counter.In(Colors.Brown), eTextAlign.Left).Follow(static () => TimeStandard.Utc.Ticks / TimeSpan.TicksPerSecond,
                static (label, _) => label.Text = Texts.SettingsTime(TimeStandard.Utc.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture))).At(164, 1316, 590, 44),
            new Label(Texts.SettingsVersion(RuntimeEnv.APP_VERSION), Lettering.Counter.In(Colors.Brown), eTextAlign.Right).At(752, 1316, 220, 44),
            new FairButton(eButtonKind.Lilac, Texts.CommonClose, style: Lettering.Title) { OnClick = Close }.At(330, 1430, 420, 140),
        },
        (languagePopUp = new LanguageSettingPopUp()),
        (linkAccountPopUp = new LinkAccountPopUp()),
        (duplicatedPopUp = new DuplicatedPopUp()),
    };

    /// <summary>The panel that is open.</summary>
    public LobbySubPopUp? CurrentActivePopUp { get; internal set; }

    /// <summary>
    /// Looked up at each use, and shared with the half of this class that writes the support
    /// letter.
    /// </summary>
    private static ILocalServer Settings => GameControl.LocalServer;

    /// <summary>There is no account elsewhere to link, so no button leads here yet.</summary>
    public void OpenLinkAccount() => linkAccountPopUp.Activate(this);

    /// <summary>The player's other account has a saved game of its own: which one shall stay?</summary>
    public void OpenDuplicatedLinkPopUp(LinkPlatformResult linkResult, PlatformType platformType)
    {
        // Filled before it is shown, so that the panel never opens with the titles or the choice
        // of an earlier result.
        duplicatedPopUp.SetLinkResult(linkResult, platformType);
        duplicatedPopUp.Activate(this);
    }

    /// <summary>
    /// Without this the panel would still be open, and CurrentActivePopUp still set, when the same
    /// popup is shown again.
    /// </summary>
    protected override void OnClosePopup() => CurrentActivePopUp?.Exit();

    protected internal override void OnTouchAndroidBackKey()
    {
        // Goes back one layer at a time: the first press leaves the open panel, the next one
        // closes the settings.
        if (CurrentActivePopUp is { } panel) panel.Exit();
        else Close();
    }

    /// <summary>
    /// Takes a plain Delegate because some handlers return nothing and others, such as OnTouchHelp,
    /// return a Task.
    /// </summary>
    private static FairButton Entry(string inIcon, string inText, Delegate inOpen) => new FairButton(eButtonKind.Cream) { Name = inText, OnClick = inOpen }.Holding(
        new Image(inIcon, 76).Anchored(eAlign.Start, eAlign.Center, 12),
        new Label(inText, Lettering.Heading.In(Colors.Ink), eTextAlign.Left).Anchored(eAlign.Start, eAlign.Center, 104).Sized(316, 60));

    private void OnTouchLocal() => languagePopUp.Activate(this);

    private void OnTouchToggleMusic()
    {
        // The new value is stored first and read back below, so the music follows what the setting
        // really holds.
        Settings.SettingMusic = !Settings.SettingMusic;
        if (Settings.SettingMusic) Scene.SoundSystem.PlayLobbyBgm();
        else Scene.SoundSystem.StopBGM();
    }

    private void OnTouchToggleSfx()
    {
        Settings.SettingSFX = !Settings.SettingSFX;
        // Switching the sounds off also cuts those still playing; switching them on starts
        // nothing.
        if (!Settings.SettingSFX) Scene.SoundSystem.StopAllSFX();
    }

    private async Task OnTouchHelp()
    {
        // The flag stays up while the help popup is awaited, so a second press does not open
        // another. The finally block lowers it even when the showing fails; otherwise the button
        // would stay dead.
        if (helpOpened) return;
        helpOpened = true;
        try
        {
            await Scene.ShowOver(new ShowHelp());
        }
        finally
        {
            helpOpened = false;
        }
    }

    private static void OnTouchPrivacy() => UserAgreementManager.ShowPrivacyPolicy();

    private static void OnTouchTerms() => UserAgreementManager.ShowTermsOfService();

    private void RestoreProducts() => Scene.ToastSystem.Say(Texts.PurchasesRestored);
}
