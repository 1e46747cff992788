/*
 * Lists the languages as buttons, with the current one coloured and ticked. A press goes to
 * ChangeLanguage, which closes the panel and then stores the new code in the local server's
 * settings.
 */
namespace Fair.Game.Popups;

/// <summary>The languages of the game, each in its own words. The whole game speaks the chosen one at once.</summary>
public sealed class LanguageSettingPopUp : LobbySubPopUp
{
    /// <summary>
    /// The names are functions, so that the texts are read when the panel is built and not when the
    /// class is first loaded. Their order here is the order on the page.
    /// </summary>
    private static readonly (LanguageCode Code, Func<string> Name)[] languages =
    [
        (LanguageCode.Ko, static () => Texts.SettingsLanguageKo), (LanguageCode.En, static () => Texts.SettingsLanguageEn), (LanguageCode.Ja, static () => Texts.SettingsLanguageJa),
        (LanguageCode.Zh_Tw, static () => Texts.SettingsLanguageZhTw), (LanguageCode.Zh_Cn, static () => Texts.SettingsLanguageZhCn),
    ];

    public LanguageSettingPopUp()
    {
        var page = new PaperPage(Texts.SettingsLanguage, eMood.Neutral, new Area(140, 470, 800, 920), Exit);
        for (int i = 0; i < languages.Length; i++) page.Add(Choice(languages[i].Code, languages[i].Name()).At(200, 580 + 152 * i, 680, 132));
        Add(page);
    }

    public void ChangeLanguage(LanguageCode code)
    {
        Exit();
        // Choosing the language already in use only closes the panel and does not run the setter.
        if (GameControl.LocalServer.LocalLanguage != code) GameControl.LocalServer.LocalLanguage = code;
    }

    private FairButton Choice(LanguageCode inCode, string inName)
    {
        // Read once, while the button is built. The letters are those of the offered language, not
        // of the current one, since each name is written in its own script.
        bool isChosen = GameControl.LocalServer.LocalLanguage == inCode;
        var letters = (isChosen ? Lettering.Name : Lettering.Number.In(Colors.Ink)) with { Language = LocalizationManager.LettersOf(inCode.ToSystemLanguage()) };
        var choice = new FairButton(isChosen ? eButtonKind.Sun : eButtonKind.Cream, inName, style: letters) { OnClick = () => ChangeLanguage(inCode) };
        return isChosen ? choice.Holding(new Tick(64).Anchored(eAlign.End, eAlign.Center, -20)) : choice;
    }
}
