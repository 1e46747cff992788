/*
 * Builds the screen of artifacts: shelves grouped by grade under brass signs, and the two buttons
 * that draw a new one. UpdateView rebuilds the shelves whenever the screen is active, and
 * OnCalledArtifactPopup does so before it scrolls to a grade. Refresh is the one place that fills
 * the content and both dictionaries, so the three stay in step. The other half of the class
 * handles what the draw buttons start.
 */
namespace Fair.Game.Lobby;

/// <summary>The curiosity wagon: all artifacts on its shelves, and the chest that holds the next one.</summary>
[Screen(eSceneTaskType.LOBBY_ARTIFACT)]
public sealed partial class LobbyUIArtifact : UIBase
{
    private const float TOP = 150;

    private readonly ScrollView scrollRect = new() { Padding = new Sides(0, 194, 0, 290) };
    private readonly Column content = new(align: eAlign.Start);
    /// <summary>
    /// The sign of each grade now on the shelves, kept as the target to scroll to.
    /// </summary>
    private readonly Dictionary<eGradeType, BrassSign> gradeHeaderTrans = [];
    private readonly Dictionary<int, ArtifactView> views = [];

    public LobbyUIArtifact()
    {
        scrollRect.Add(content);
        Add(new Backdrop("wagon", Shade.Of(0x1B1248, 0x1B5560)));
        // What is added later lies above: the shelves scroll beneath the roof and lamps, then the
        // veil, and last the title and buttons.
        Add(new ScreenBox(align: eAlign.Start)
        {
            scrollRect.At(0, TOP, Stage.Width, Stage.Height - TOP),
            new Image("scenery/wagon-roof").At(0, 0),
            new RoofLamps().Filling(),
        });
        Add(new Veil(1560, 360, (0, Colors.Of(0x12202E).WithAlpha(0)), (0.3f, Colors.Of(0x12202E).At(0.8f)), (1, Colors.Of(0x12202E))));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new TitleBar(Texts.Artifacts),
            new FairButton(eButtonKind.Sky, icon: Icons.Info, iconSize: 60) { Name = "Odds", OnClick = OnTouchProbabilityInfo }.At(960, 26, 96, 96),
            new Panel(static size => new BoxPaint(size, 52, Shade.Of(0xB8743E, 0x6E3F2E), Colors.Ink, 6, Colors.Of(0xFFD873).At(0.45f), RimInset: 7, Shadow: 10)).At(20, 1640, 1040, 250),
            new ArtifactDrawButton { OnClick = UpgradeArtifact }.Marked(static () => Hub.RedDots.ArtifactDraw).At(44, 1664, 640, 196),
            new ArtifactVideoButton { OnClick = UpgradeAfterAds }.At(704, 1664, 332, 196),
        });
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // An inactive screen stops here, so it neither rebuilds its shelves nor loses its scroll
        // position.
        if (!IsActive) return;
        scrollRect.Offset = 0;
        Refresh();
        views.Values.AppearInTurn(16);
    }

    /// <summary>The artifacts take their places anew. What is written on them they follow by themselves.</summary>
    public void Refresh()
    {
        // The dictionaries are emptied with the content, or they would go on pointing at signs and
        // views that are no longer shown.
        content.Clear();
        gradeHeaderTrans.Clear();
        views.Clear();
        // GroupBy keeps the order in which grades first turn up, so Sorted decides the order of
        // the grades as well as that within each.
        foreach (var grade in ArtifactProgress.Sorted().GroupBy(static artifact => artifact.Grade))
        {
            content.Add(gradeHeaderTrans[grade.Key] = new BrassSign((int)grade.Key));
            // Each shelf takes up to ROOM artifacts. The last of a grade may hold fewer, and the
            // next grade starts on a new shelf.
            foreach (var shelf in grade.Chunk(ArtifactShelf.ROOM)) content.Add(new ArtifactShelf([.. shelf.Select(Show)]));
        }
    }

    /// <summary>The chest shows what it held: the shelves show it too, and glide there.</summary>
    public void OnCalledArtifactPopup(eGradeType inGrade)
    {
        Refresh();
        // The sign must be looked up after Refresh, which makes new ones. A grade without
        // artifacts has no sign, and then nothing scrolls.
        if (gradeHeaderTrans.TryGetValue(inGrade, out var sign)) scrollRect.UpdateScrollRectPosVertical(sign, 0.1f, Ease.Linear);
    }

    private void OnTouchProbabilityInfo() => Scene.Show(new ShowArtifactOdds()).Forget("the odds");

    /// <summary>
    /// Makes the view and files it under the artifact's id in one go, so that Reveal can find it
    /// later.
    /// </summary>
    private ArtifactView Show(ArtifactInfo inArtifact) => views[inArtifact.Id] = new(inArtifact)
    {
        OnClick = () => OnTouchArtifactView(inArtifact.Id),
    };

    private void OnTouchArtifactView(int inArtifactId)
    {
        Hub.Artifact.CheckUpdatedArtifact(inArtifactId);
        Scene.Show(new ShowArtifact(inArtifactId)).Forget("an artifact was looked at");
    }
}
