/*
 * Holds a menu button and a panel of four entries over a dimmed background. Flip is the only
 * toggle, and the panel's IsActive is the state it turns on. The menu button, the close button,
 * the dimming and the entries all call it. An entry closes the menu first and then opens its popup
 * or screen in the current scene.
 */
namespace Fair.Game.Lobby;

/// <summary>The menu button and the panel that it opens.</summary>
public sealed class SideMenu : Overlay
{
    private readonly FairButton open, close;
    private readonly Overlay panel;

    /// <summary>
    /// The dimming is a child of the panel, so it can be pressed only while the menu is open, and
    /// Flip then closes it. Both buttons stand on the same spot and take turns.
    /// </summary>
    public SideMenu() : base(align: eAlign.Start) => Add(
        (panel = new Overlay(align: eAlign.Start)
        {
            new Dimming(0.6f) { OnPress = Flip },
            new Panel(static size => new BoxPaint(size, 44, Shade.Panel, Colors.Ink, 6, Colors.Of(0x9B7BE0).At(0.45f), RimInset: 7, Shadow: 10), Space.L)
            {
                new Column(gap: 16)
                {
                    Entry(Icons.Mail, Texts.LobbyMail, static dots => dots.Mail, () => Show(ePopupType.LOBBY_COMMON_MAIL_BOX)),
                    Entry(Icons.Notice, Texts.LobbyNotices, static dots => dots.Notices, () => Show(ePopupType.LOBBY_COMMON_NOTICE_BOX)),
                    Entry(Icons.MonsterBook, Texts.LobbyMonsters, static dots => dots.Collection, () => Scene?.UpdateActiveTask(eSceneTaskType.LOBBY_MONSTER_COLLECTION)),
                    Entry(Icons.Settings, Texts.LobbySettings, static _ => false, () => Show(ePopupType.LOBBY_COMMON_SETTING)),
                },
            }.At(570, 160, 486, 680),
        }.Filling()),
        (open = new FairButton(eButtonKind.Lilac, icon: Icons.Menu, iconSize: 50) { Name = "Menu", OnClick = Flip }).Marked(static () => Dots.Menu).At(976, 40, 80, 80),
        (close = new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 50) { Name = "Close menu", OnClick = Flip }).At(976, 40, 80, 80));

    private static RedDots Dots => ContentsPartSystem.Instance.RedDots;

    /// <summary>
    /// Asked for anew at each use. Without a current scene, the entries close the menu and open
    /// nothing.
    /// </summary>
    private static ISceneBase? Scene => ScenebaseSystem.CurrentScene;

    protected override void OnShow() => panel.IsActive = close.IsActive = false;

    private void Flip()
    {
        // Evaluated from the right: the panel's old state is read and turned round, then given to
        // close, panel and isOpen. From a closed menu all three become true.
        bool isOpen = panel.IsActive = close.IsActive = !panel.IsActive;
        open.IsActive = !isOpen;
        // Only the opening fades; closing takes the panel away at once.
        if (isOpen) panel.FadeIn(Motion.Quick);
    }

    /// <summary>
    /// Builds one entry: icon on the left, text beside it, and a mark that asks inHasNews about the
    /// current red dots.
    /// </summary>
    private Overlay Entry(string inIcon, string inText, Func<RedDots, bool> inHasNews, Action inOpen) => new FairButton(eButtonKind.Cream)
    {
        OnClick = () =>
        {
            Flip();
            inOpen();
        },
    }.Holding(
        new Image(inIcon, 96).Anchored(eAlign.Start, eAlign.Center, 6),
        new Label(inText, Lettering.Name.Plain().In(Colors.Ink), eTextAlign.Left).Anchored(eAlign.Start, eAlign.Center, 122).Sized(270, 70))
        .Sized(430, 142).Marked(() => inHasNews(Dots));

    private static void Show(ePopupType inPopup) => Scene?.PopupSystem.RegistPopup(new PopupRegistData(inPopup));
}
