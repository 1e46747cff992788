using Fair.Game.Look;
using Fair.Game.Shell;

namespace Fair.Game.Host;

/// <summary>Who is playing? The answer is a player, known or new.</summary>
public sealed record AskWhoPlays : PopupWish<LocalPlayer>;

/// <summary>There is no way around it but to close the game.</summary>
[Popup(ePopupType.PLATFORM_LOGIN)]
public sealed class LoginPopup : PopupBase<AskWhoPlays, LocalPlayer>
{
    private const int MOST_SHOWN = 4, LONGEST_NAME = 8;

    private readonly Column known;
    private readonly FairField nameField;

    public LoginPopup() => Content = new PopupFrame(Texts.DesktopLoginTitle, eMood.Victory, gap: 32)
    {
        (known = new Column(gap: Space.M)),
        new Label(Texts.DesktopLoginName, Lettering.Sentence.In(Colors.Brown)),
        (nameField = new FairField(Texts.DesktopLoginNew, LONGEST_NAME) { Width = 520, OnEnter = _ => Enter() }),
        new Label(Texts.DesktopLoginText, Lettering.Caption.In(Colors.Brown), fit: eTextFit.Wrap),
        new FairButton(eButtonKind.Mint, Texts.DesktopLoginPlay, style: Lettering.Name) { OnClick = Enter }.Sized(400, 128),
    };

    protected override Task OnOpenPopup()
    {
        known.Clear();
        foreach (var player in LocalPlayers.All.Take(MOST_SHOWN))
        {
            var button = new FairButton(eButtonKind.Cream, NameOf(player)) { OnClick = () => Close(LocalPlayers.Choose(player)) };
            known.Add(button.Sized(520, 100));
        }
        nameField.Text = "";
        nameField.Focus();
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey() { }

    private void Enter() => Close(LocalPlayers.Add(nameField.Text.Trim()));

    private static string NameOf(LocalPlayer inPlayer) => inPlayer.Name == "" ? Texts.DesktopLoginNew : inPlayer.Name;
}
