/*
 * Asks who plays and closes with a LocalPlayer. Opening lists stored players as buttons, and a
 * press on one goes through LocalPlayers.Choose; a written name goes from Enter to
 * LocalPlayers.Add. Both roads put the player at the front of the stored list and make it the
 * current one before the popup closes, so the answer is already saved when the asker gets it.
 */
namespace Fair.Game.Host;

/// <summary>Who is playing? The answer is a player, known or new.</summary>
public sealed record AskWhoPlays : PopupWish<LocalPlayer>;

/// <summary>There is no way around it but to close the game.</summary>
[Popup(ePopupType.PLATFORM_LOGIN)]
public sealed class LoginPopup : PopupBase<AskWhoPlays, LocalPlayer>
{
    private const int MOST_SHOWN = 4;
    private const float BROAD = 620;

    private readonly Column known;
    private readonly FairField nameField;
    private readonly Label complaint;

    public LoginPopup() => Content = new Column(gap: -44)
    {
        new FigureStand("105207", scale: 1.8f),
        new PopupFrame(Texts.DesktopLoginTitle, eMood.Victory, gap: 28)
        {
            (known = new Column(gap: Space.M)),
            new Label(Texts.DesktopLoginName, Lettering.Heading.In(Colors.Brown)),
            (nameField = new FairField(Texts.DesktopLoginNew, Nicknames.LONGEST) { Width = BROAD, OnEnter = _ => Enter(), OnChange = _ => Complain("") }),
            (complaint = new Label("", Lettering.Sentence.In(Colors.Rust), fit: eTextFit.Wrap) { IsActive = false }),
            new Label(Texts.DesktopLoginText, Lettering.Sentence.At(28).In(Colors.Brown), fit: eTextFit.Wrap),
            new FairButton(eButtonKind.Mint, Texts.DesktopLoginPlay, style: Lettering.Title) { OnClick = Enter }.Sized(460, 150),
        },
    };

    protected override Task OnOpenPopup()
    {
        // If the popup is opened again, the buttons of the last time would otherwise stay beside
        // the new ones.
        known.Clear();
        foreach (var player in LocalPlayers.All.Take(MOST_SHOWN))
        {
            var button = new FairButton(eButtonKind.Cream, NameOf(player)) { OnClick = () => Close(LocalPlayers.Choose(player)) };
            known.Add(button.Sized(BROAD, 100));
        }
        nameField.Text = "";
        nameField.Focus();
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey() { }

    /// <summary>Who writes nothing gets a name from the fair.</summary>
    private void Enter()
    {
        string name = nameField.Text.Trim();
        // An empty name skips the checks, so several players may have one; NameOf gives them a
        // text to show. The search for a taken name covers the whole stored list, also players
        // beyond MOST_SHOWN, and minds the case: "Mia" and "mia" are two names.
        string wrong = name == "" ? "" : Nicknames.Judge(name) switch
        {
            GameServerError.ACCOUNT_NICKNAME_LENGTH_ERROR => Texts.RefusedNameLength,
            GameServerError.ACCOUNT_NICKNAME_REGEX_ERROR => Texts.NameLettersOnly,
            _ => LocalPlayers.All.Any(player => player.Name == name) ? Texts.RefusedNameTaken : "",
        };
        if (wrong == "") Close(LocalPlayers.Add(name));
        else Complain(wrong);
    }

    /// <summary>
    /// An empty text hides the line, which is how OnChange removes a complaint once the name is
    /// edited.
    /// </summary>
    private void Complain(string inText) => (complaint.Text, complaint.IsActive) = (inText, inText != "");

    private static string NameOf(LocalPlayer inPlayer) => inPlayer.Name == "" ? Texts.DesktopLoginNew : inPlayer.Name;
}
