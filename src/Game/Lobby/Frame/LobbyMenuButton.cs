/*
 * Opens and closes the lobby's side menu with a short animation. Two buttons share one spot, and
 * which of them is active is the state of the menu: close is active while it is open. OnTouchMenu
 * is the only toggle; both buttons, the entries and Close go through it. OnShow puts everything
 * back to closed without animation.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The menu button and the panel that it opens. A touch beside the panel closes it.</summary>
public sealed class LobbyMenuButton : Node
{
    private const float STEP = 0.03f;

    private readonly Dimming dark = new(0.6f);
    private readonly Overlay open, sideMenuObject;
    private readonly Overlay close;
    private readonly Column sideMenuButtons = new(gap: 16);

    public LobbyMenuButton()
    {
        // Goes through Close and not the toggle: a touch while the dark is still fading out finds
        // the menu closed and does not open it again.
        dark.OnPress = () => Close();
        sideMenuButtons.Add(
            Entry(Icons.Mail, Texts.LobbyMail, static dots => dots.Mail, () => Show(new ShowMails())),
            Entry(Icons.Notice, Texts.LobbyNotices, static dots => dots.Notices, () => Show(new ShowNotices())),
            Entry(Icons.MonsterBook, Texts.LobbyMonsters, static dots => dots.Collection, () => Way.To(eSceneTaskType.LOBBY_MONSTER_COLLECTION)),
            Entry(Icons.Settings, Texts.LobbySettings, static _ => false, () => Show(new ShowSettings())));
        Add(dark);
        Add(new ScreenBox(align: eAlign.Start)
        {
            (open = new FairButton(eButtonKind.Lilac, icon: Icons.Menu, iconSize: 50) { Name = "Menu", OnClick = OnTouchMenu }.Marked(static () => Dots.Menu)).At(976, 40, 80, 80),
            (sideMenuObject = new MenuPanel { sideMenuButtons }).At(572, 138, 484, 702),
            (close = new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 50) { Name = "Close menu", OnClick = OnTouchMenu }.Marked(static () => Dots.Menu)).At(976, 40, 80, 80),
        });
        // The panel grows from near its top right corner: 572 + 0.9 × 484 is about 1008, which
        // lies under the menu button at 976 to 1056.
        sideMenuObject.Pivot = new(0.9f, 0);
    }

    private static RedDots Dots => ContentsPartSystem.Instance.RedDots;

    /// <summary>False if it was closed already.</summary>
    public bool Close()
    {
        if (!close.IsActive) return false;
        OnTouchMenu();
        return true;
    }

    protected override void OnShow() => (dark.IsActive, sideMenuObject.IsActive, close.IsActive, open.IsActive) = (false, false, false, true);

    private void OnTouchMenu()
    {
        // Read before the buttons are swapped, since open tells the state only until then.
        bool isOpening = open.IsActive;
        (open.IsActive, close.IsActive) = (!isOpening, isOpening);
        // Both start from a full, visible state whichever way it goes. An animation still running
        // from the last touch is stopped first, as the end of a closing one would hide the panel
        // just opened.
        foreach (var one in (Widget[])[dark, sideMenuObject])
        {
            one.StopTweens();
            (one.IsActive, one.Alpha, one.Scale) = (true, 1, Vector2.One);
        }
        if (!isOpening)
        {
            // The dark and the panel stay active until their animations are over; switched off at
            // once, they would vanish without a fade.
            dark.FadeTo(0, Motion.Quick).Then(() => dark.IsActive = false);
            sideMenuObject.FadeTo(0, Motion.Quick);
            sideMenuObject.ScaleTo(0.6f, Motion.Quick, Ease.In).Then(() => sideMenuObject.IsActive = false);
            return;
        }
        dark.FadeIn(Motion.Quick);
        sideMenuObject.ScaleFrom(0.6f, 0.2f, Ease.Back);
        float wait = 0.06f;
        foreach (var entry in sideMenuButtons.Children)
        {
            entry.StopTweens(isCompleting: true);
            // The wait grows before it is used, so the four entries follow at 0.09, 0.12, 0.15 and
            // 0.18.
            entry.ScaleFrom(0.7f, 0.2f, Ease.Back).Delay(wait += STEP);
        }
    }

    private Overlay Entry(string inIcon, string inText, Func<RedDots, bool> inHasNews, Action inOpen)
    {
        var button = new FairButton(eButtonKind.Cream)
        {
            new Image(inIcon, 96).Anchored(eAlign.Start, eAlign.Center, 6),
            new Label(inText, Lettering.Name.Plain().In(Colors.Ink), eTextAlign.Left).Sized(278, 70).Anchored(eAlign.Start, eAlign.Center, 114),
        };
        button.OnClick = () =>
        {
            // The toggle closes here because an entry can be touched only while the menu is open.
            // It comes first, so the menu is already on its way out when the new place opens.
            OnTouchMenu();
            inOpen();
        };
        return button.Marked(() => inHasNews(Dots)).Sized(432, 144);
    }

    private static void Show(PopupWish inWish) => ScenebaseSystem.CurrentScene.Open(inWish);
}
