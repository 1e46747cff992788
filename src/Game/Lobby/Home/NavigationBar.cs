namespace Fair.Game.Lobby;

/// <summary>The bar at the lower edge with the five large places of the fair.</summary>
public sealed class NavigationBar : Overlay
{
    public NavigationBar() : base(align: eAlign.Start)
    {
        Height = 240;
        Add(
            new Panel(static size => new BoxPaint(size, 0, Shade.Of(0x4A2C86, 0x2A1748))).Anchored(eAlign.Fill, eAlign.Start, 0, 36).Sized(1080, 210),
            new NavigationButton(Icons.Shop, Texts.ShopTitle, eSceneTaskType.LOBBY_SHOP).Marked(static () => Dots.Shop).At(8, 46, 200, 190),
            new NavigationButton(Icons.Units, Texts.LobbyUnits, eSceneTaskType.LOBBY_UNIT).At(224, 46, 200, 190),
            new NavigationButton(Icons.RecruitScroll, Texts.LobbyRecruit, eSceneTaskType.LOBBY_PICKUP).Marked(static () => Dots.Recruit).At(440, 0, 200, 216),
            new NavigationButton(Icons.Artifact, Texts.Artifacts, eSceneTaskType.LOBBY_ARTIFACT).At(656, 46, 200, 190),
            new NavigationButton(Icons.Trophy, Texts.LobbyRankings, eSceneTaskType.LOBBY_RANKING).At(872, 46, 200, 190));
    }

    private static RedDots Dots => ContentsPartSystem.Instance.RedDots;
}
