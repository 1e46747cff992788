/*
 * Lays out the navigation along the lower edge: recruiting in the middle, shop and units always
 * there, artifacts and rankings only once opened. Visibility follows the open state of the
 * contents, and Share moves the buttons whenever that state changes. The buttons are public so
 * that the home screen can point at them in hints and the tutorial.
 */
namespace Fair.Game.Lobby;

/// <summary>The large places of the fair at the lower edge. As long as some have not opened, the others share the room.</summary>
public sealed class NavigationBar : Overlay
{
    public NavigationBar() : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, 240);
        // The posts stand on the borders of the rooms. The left one is needed as soon as shop and
        // units share that side, the right one only when artifacts and rankings both stand there.
        Add(
            Post().At(214, 80).ShowWhile(static () => HasArtifacts || HasRankings), Post().At(862, 80).ShowWhile(static () => HasArtifacts && HasRankings),
            Shop = new NavigationButton(Icons.Shop, Texts.ShopTitle, eSceneTaskType.LOBBY_SHOP) { News = static () => Dots.Shop ? eNews.New : eNews.None },
            Units = new NavigationButton(Icons.Units, Texts.LobbyUnits, eSceneTaskType.LOBBY_UNIT)
            {
                News = static () => Dots.UnitUpgrade ? eNews.Raise : Dots.NewUnit ? eNews.New : eNews.None,
            },
            Recruit = new RecruitButton().At(440, 0),
            Artifacts = new NavigationButton(Icons.Artifact, Texts.Artifacts, eSceneTaskType.LOBBY_ARTIFACT)
            {
                News = static () => Dots.ArtifactUpgrade ? eNews.Raise : Dots.NewArtifact ? eNews.New : eNews.None,
            }.ShowWhile(static () => HasArtifacts),
            Rankings = new NavigationButton(Icons.Trophy, Texts.LobbyRankings, eSceneTaskType.LOBBY_RANKING).ShowWhile(static () => HasRankings));
        // Both flags are followed as one pair, so a change of either lays out the whole bar again.
        this.Follow(static () => (HasArtifacts, HasRankings), static (bar, _) => bar.Share());
    }

    public Widget Shop { get; }

    public Widget Units { get; }

    public Widget Recruit { get; }

    public Widget Artifacts { get; }

    public Widget Rankings { get; }

    private static RedDots Dots => ContentsPartSystem.Instance.RedDots;

    private static bool HasArtifacts => ContentsPartSystem.Instance.Artifact.isContentsOpen;

    private static bool HasRankings
    {
        get
        {
            var ranking = ContentsPartSystem.Instance.Ranking;
            // One open ranking of the two is enough for the button.
            return ranking.IsRankingContentsOpen(eOutGameOpenWaveType.SPEED_RANKING) || ranking.IsRankingContentsOpen(eOutGameOpenWaveType.CONQUEROR_RANKING);
        }
    }

    /// <summary>Stands between two places.</summary>
    private static Panel Post() => new Panel(static size => new BoxPaint(size, 2, Colors.Lilac.At(0.55f))).Sized(4, 96);

    /// <summary>Recruiting is in the middle, so each side is shared by what stands there.</summary>
    private void Share()
    {
        // Five rooms of 216 make up the bar. The third belongs to recruiting, so the right side
        // begins at 3 * 216 = 648. A button alone on its side is pushed in by half a room, 108, to
        // stand in the middle of two.
        const float ROOM = 216, MIDDLE = ROOM / 2, RIGHT = 3 * ROOM, TOP = 36;
        bool hasTwo = HasArtifacts && HasRankings, hasAny = HasArtifacts || HasRankings;
        Shop.At(hasAny ? 0 : MIDDLE, TOP);
        // Units change sides: beside the shop at 216 once anything has opened, otherwise alone on
        // the right at 648 + 108 = 756.
        Units.At(hasAny ? ROOM : RIGHT + MIDDLE, TOP);
        // Artifacts and rankings get the same place when only one is open, which works because the
        // other is hidden then.
        Artifacts.At(hasTwo ? RIGHT : RIGHT + MIDDLE, TOP);
        Rankings.At(hasTwo ? RIGHT + ROOM : RIGHT + MIDDLE, TOP);
    }
}
