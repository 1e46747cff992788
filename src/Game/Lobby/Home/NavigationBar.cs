namespace Fair.Game.Lobby;

/// <summary>The five large places of the fair at the lower edge.</summary>
public sealed class NavigationBar : Overlay
{
    public NavigationBar() : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, 240);
        Add(
            Shop = new NavigationButton(Icons.Shop, Texts.ShopTitle, eSceneTaskType.LOBBY_SHOP) { News = static () => Dots.Shop ? eNews.New : eNews.None }.At(0, 36),
            Units = new NavigationButton(Icons.Units, Texts.LobbyUnits, eSceneTaskType.LOBBY_UNIT)
            {
                News = static () => Dots.UnitUpgrade ? eNews.Raise : Dots.NewUnit ? eNews.New : eNews.None,
            }.At(216, 36),
            Recruit = new RecruitButton().At(440, 0),
            new NavigationButton(Icons.Artifact, Texts.Artifacts, eSceneTaskType.LOBBY_ARTIFACT)
            {
                News = static () => Dots.ArtifactUpgrade ? eNews.Raise : Dots.NewArtifact ? eNews.New : eNews.None,
            }.At(648, 36).ShowWhile(static () => ContentsPartSystem.Instance.Artifact.isContentsOpen),
            new NavigationButton(Icons.Trophy, Texts.LobbyRankings, eSceneTaskType.LOBBY_RANKING).At(864, 36).ShowWhile(static () => HasRankings));
    }

    public Widget Shop { get; }

    public Widget Units { get; }

    public Widget Recruit { get; }

    private static RedDots Dots => ContentsPartSystem.Instance.RedDots;

    private static bool HasRankings
    {
        get
        {
            var ranking = ContentsPartSystem.Instance.Ranking;
            return ranking.IsRankingContentsOpen(eOutGameOpenWaveType.SPEED_RANKING) || ranking.IsRankingContentsOpen(eOutGameOpenWaveType.CONQUEROR_RANKING);
        }
    }
}
