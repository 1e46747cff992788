/*
 * Shows one artifact large, with its level, effect, copies and upgrade price. The field tableData
 * holds the artifact on view: UpdateUI sets it, and the arrows and the upgrade start from it.
 * Opening, stepping to a neighbour and a successful upgrade all end in UpdateUI, which reads the
 * player's progress anew. Two movements are kept apart: artifactImage floats without end, while
 * its holder, thing, slides in when the artifact changes.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>An artifact under glass, from which its neighbours on the shelves can be reached.</summary>
public sealed record ShowArtifact(int ArtifactId) : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_INFO)]
public sealed class ArtifactInformationPopUp : PopupBase<ShowArtifact>
{
    private const float FLOATING = 6, AWAY = 80, TURN = 0.18f;

    private readonly Image artifactImage = new(Icons.Artifact, 340), small = new(Icons.Artifact, 78), moon = new(Icons.Grade(1), 66);
    private readonly Overlay thing = new(align: eAlign.Start), signs = new(), light = new(), shut;
    private readonly Label gradeText = new(Lettering.Button.Plain()), artifactLevel = new(Lettering.Name.In(Colors.GoldText)), disableText = new(Lettering.Name.Plain().In(Colors.Brown));
    private readonly Label artifactDesc = new("", Lettering.Name.Plain().In(Colors.Ink));
    private readonly Gauge artifactSlider = new(Shade.Progress, 52);
    private readonly Mark levelUpIcon = Mark.Arrow();
    private readonly PriceButton upgradeButton;
    private readonly AssetItemView requireAssetView = new AssetItemView(Icons.Gold, height: 64) { Width = 260 }.Counting(eAssetType.GOLD);
    private ArtifactInfo tableData = new();

    public ArtifactInformationPopUp()
    {
        Dim = 0.9f;
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(1800, Colors.Of(0xBFF3FF).At(0.1f)).At(-360, -340),
            light.At(140, 160, 800, 800),
            requireAssetView.At(24, 44),
            new Image("scenery/glass-cushion").At(220, 200),
            thing.At(370, 464, 340, 340),
            new Image("scenery/glass-dome").At(220, 200),
            new Twinkle(390, 470, 40), new Twinkle(690, 430, 52), new Twinkle(700, 660, 32),
            new ArrowButton(-1) { OnClick = () => ChangeRelic(-1) }.At(60, 560, 110, 140),
            new ArrowButton(1) { OnClick = () => ChangeRelic(1) }.At(910, 560, 110, 140),
            new Panel(static size => new BoxPaint(size, 56, Shade.Paper, Colors.Ink, 6, Colors.PaperTab.At(0.5f), Shadow: 10)) { IsTouchable = true }.At(60, 920, 960, 716),
            signs.At(164, 870, 752, 124),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(930, 876, 100, 100),
            Row(new Row(gap: 20) { moon, gradeText }).At(100, 1004, 430, 88),
            Row(artifactLevel).At(550, 1004, 430, 88),
            artifactDesc.At(100, 1108, 880, 132),
            Row(new Overlay(align: eAlign.Start) { small.At(24, 15), artifactSlider.At(124, 28, 720, 52), levelUpIcon.At(824, 0) }.Filling()).At(100, 1256, 880, 108),
            (upgradeButton = new PriceButton(eButtonKind.Mint, Texts.LobbyLevelUp, "Level up") { OnClick = Upgrade }).At(100, 1398, 880, 180),
            (shut = Row(disableText)).At(100, 1398, 880, 170),
        }.Sized(Stage.Width, Stage.Height);
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected override Task OnOpenPopup()
    {
        thing.Add(artifactImage);
        UpdateUI(Wish.ArtifactId);
        // Stopping and placing the image first makes it swing between -6 and 6 at each opening,
        // wherever an earlier tween left it.
        artifactImage.StopTweens();
        artifactImage.Position = new Vector2(0, -FLOATING);
        artifactImage.Over(1.2f).MoveYTo(FLOATING, Ease.InOutSine).Yoyo();
        return Task.CompletedTask;
    }

    protected override void OnClosePopup()
    {
        // The floating has no end of its own, so it must be stopped here.
        artifactImage.StopTweens();
        Hub.Artifact.UpdateRedDotToServer();
    }

    private static Panel Row(Widget inContent) => new(static size => new BoxPaint(size, 34, Colors.PaperRow)) { inContent };

    private void UpdateUI(int inArtifactId)
    {
        // An unknown id is logged and changes nothing else: tableData and the widgets keep the
        // artifact shown before.
        if (!TableLoader.Table.ArtifactInfo.TryGetUsableData(inArtifactId, out var row))
        {
            Log.Error($"{inArtifactId}에 해당하는 ArtifactInfo Id 값이 없습니다");
            return;
        }
        tableData = row;
        var now = ArtifactProgress.Of(tableData);
        artifactImage.Source = small.Source = AssetIcons.OfArtifact(tableData.ResId);
        // The glow and, below, the ribbon take their looks from the grade when they are made, so
        // they are replaced, not altered.
        light.Clear();
        light.Add(new Glow(Shade.Grade((int)tableData.Grade).Top.At(0.7f)).Filling());
        signs.Clear();
        signs.Add(new Ribbon(Texts.Of(GameUtil.GetLocalizationKeyArtifactName(tableData.ResId)), MoodOf(tableData.Grade), 660));
        (moon.Source, gradeText.Text, gradeText.Color) = (Icons.Grade((int)tableData.Grade), Texts.Grade((int)tableData.Grade), Shade.Grade((int)tableData.Grade).Bottom);
        artifactLevel.Text = $"Lv.{now.Level}";
        artifactDesc.Text = ArtifactProgress.Describe(tableData);
        now.ShowOn(artifactSlider);
        levelUpIcon.IsActive = now.CanLevelUp;
        // The upgrade button and the closed row share one place, and exactly one of them is
        // active. The row takes over when the artifact is not owned or has no further level, and
        // says which.
        upgradeButton.IsActive = now.IsOwned && !now.IsHighest;
        // While CanLevelUp is false, -1 stands in for the gold held. That is less than even a
        // price of 0, so a rich player who lacks copies does not appear able to pay.
        upgradeButton.SetPrices((Icons.Gold, now.Gold, now.CanLevelUp ? Hub.Assets.Data.AssetData.Gold : -1));
        (shut.IsActive, disableText.Text) = (!upgradeButton.IsActive, now.IsHighest ? Texts.HighestLevel : Texts.UnitNotOwned);
    }

    private static eMood MoodOf(eGradeType inGrade) => inGrade switch
    {
        eGradeType.NORMAL => eMood.Growth,
        eGradeType.RARE => eMood.Sky,
        eGradeType.EPIC => eMood.Neutral,
        _ => eMood.Victory,
    };

    /// <summary>The shelves have no end.</summary>
    private void ChangeRelic(int inStep)
    {
        // The order is worked out at each step, since an upgrade can move an artifact within its
        // grade. With five on the shelves, a step right from place 4 gives 5 and wraps to 0; a
        // step left from 0 gives -1 and wraps to the last. An artifact that is not on the shelves
        // is found at -1, so right leads to the first and left to the last.
        int[] shelves = [.. ArtifactProgress.Sorted().Select(static one => one.Id)];
        int place = Array.IndexOf(shelves, tableData.Id) + inStep;
        int next = shelves[place < 0 ? ^1 : place >= shelves.Length ? 0 : place];
        Hub.Artifact.CheckUpdatedArtifact(next);
        UpdateUI(next);
        // A slide still running is brought to its end first. Otherwise quick taps would take a
        // halfway position as the resting place, and the artifact would drift away.
        thing.StopTweens(isCompleting: true);
        thing.Over(TURN).MoveFrom(thing.Position + new Vector2(AWAY * inStep, 0), Ease.Out).FadeIn();
    }

    private async Task Upgrade()
    {
        // The scene is busy just for the request, and is released on failure too. The sound and
        // effects below come after success alone.
        using (Scene.Busy())
            if (!await Hub.Artifact.LevelUpArtifact(tableData.Id)) return;
        PlaySFX("outgame_relic_upgrade");
        // The lobby page may not be there, hence the question mark; if it is, its shelves must
        // show the new level.
        Scene.UISystem.GetSceneControl<LobbyUIArtifact>()?.Refresh();
        UpdateUI(tableData.Id);
        artifactLevel.ScaleFrom(1.6f, Motion.Normal, Ease.Back);
        // Centres the light on the middle of thing, which is 340 wide and high, hence 170. It then
        // goes to the back, so that it shines from behind the image.
        var light = new LevelUpLight((int)tableData.Grade).At(170 - LevelUpLight.SIZE / 2, 170 - LevelUpLight.SIZE / 2);
        thing.Add(light);
        light.MoveToBack();
    }
}
