/*
 * Shows artifacts on a stage behind a curtain. A subclass calls Show, which fills in the texts,
 * opens the curtain and, once the chest time is over, runs Reveal; half a second later a touch or
 * the Android back key counts. OnTouchClose then shuts the curtain and asks ShowNext: a subclass
 * with another artifact calls Show again and returns true, otherwise the popup closes. The same
 * widgets serve each round, so Show has to reset what the round before has left.
 */
using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>A small stage on which an artifact shows itself. It can be left once it was seen.</summary>
public abstract class ArtifactStagePopup<TWish> : PopupBase<TWish> where TWish : PopupWish
{
    /// <summary>
    /// CLOSED is a horizontal scale: a curtain 236 wide covers about 1109 when closed (236 × 4.7)
    /// and 236 when open.
    /// </summary>
    private const float CLOSED = 4.7f, CURTAIN = 236, PICTURE = 360;

    /// <summary>The cloth goes on so far above and below the screen, for high windows.</summary>
    private const float MORE = 600;

    private readonly Image left = Curtain(), right = Curtain(), artifactView = new(Icons.Chest, PICTURE), moon = new(Icons.Grade(1), 70);
    private readonly Overlay light = new(align: eAlign.Start), texts = new(align: eAlign.Start);
    private readonly Ribbon ribbon = new("", eMood.Victory, 700, Lettering.Title);
    private readonly Label name = new(Lettering.Title), grade = new(Lettering.Name), effect = new("", Lettering.Sentence.At(38).In(Colors.Lantern));
    private readonly Label goOn = new(Texts.CommonTapOn, Lettering.Name.In(Colors.Lantern)), stealText = new(Lettering.Name.In(Colors.Lantern));
    private readonly Label levelText = new(Lettering.Name.In(Colors.Lantern));
    private readonly Gauge copies = new(Shade.Progress, 60);
    private readonly Row growth;
    private ArtifactInfo artifact = new();
    /// <summary>
    /// True only from half a second after the reveal until the first touch. While it is false,
    /// OnTouchClose does nothing.
    /// </summary>
    private bool buttonTrigger;

    protected ArtifactStagePopup()
    {
        Dim = 0;
        // The time steps on three times a second and wraps round: at 0.7 s, (int)2.1 is 2, which
        // gives three dots; at 1 s it begins again with one.
        stealText.Follow(() => (int)(Clock.RealTime * 3) % 3 + 1, static (label, dots) => label.Text = Texts.Unlocking + new string('.', dots));
        Add(new Backdrop("stage", Shade.Of(0x2B1B66, 0x1C1030)) { DrawOrder = -1 });
        light.Add(
            new Rays(2800, Colors.Lantern.At(0.16f)).At(-860, -640),
            new StarRing(600).At(240, 460));
        texts.Add(
            new Twinkle(250, 520, 92), new Twinkle(850, 560, 112), new Twinkle(280, 960, 60), new Twinkle(820, 960, 72), new Twinkle(540, 430, 56),
            ribbon.Anchored(eAlign.Center, eAlign.Start, 0, 236),
            name.At(156, 1220, 768, 92),
            new Row(gap: 14) { moon, grade }.At(156, 1306, 768, 76),
            effect.At(156, 1384, 768, 84),
            (growth = new Row(gap: 18) { levelText, copies.Sized(400, 60) }).At(156, 1482, 768, 76));
        // The order is the layering. The curtains come after the artifact and the waiting text and
        // so hide them when closed, while the texts and the hint lie above the curtains.
        Content = new Overlay(align: eAlign.Start)
        {
            new TouchArea("Stage") { OnClick = OnTouchClose }.Filling(),
            light.Filling(),
            new Image("scenery/pedestal").At(200, 1020),
            artifactView.At((Stage.Width - PICTURE) / 2, 690),
            stealText.At(136, 1240, 808, 80),
            left.At(0, 0),
            right.At(Stage.Width, 0),
            new Image("scenery/valance").At(0, 0),
            new Panel(static size => new BoxPaint(size, 0, Colors.Of(0xF0506E))).At(0, -MORE, Stage.Width, MORE + 6),
            texts.Filling(),
            goOn.At(136, 1680, 808, 80),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected internal override void OnTouchAndroidBackKey() => OnTouchClose();

    /// <summary>
    /// The timed chain of Show hangs on goOn, so stopping its tweens keeps Reveal and its callback
    /// from running once the popup is closed.
    /// </summary>
    protected override void OnClosePopup() => goOn.StopTweens();

    /// <summary>They come with the curtain.</summary>
    protected override void Appear() => Content.FadeIn(Motion.Quick);

    /// <summary>Whether behind the closed curtain something else has taken the stage.</summary>
    protected virtual bool ShowNext() => false;

    /// <summary>The curtain opens; for a moment the artifact is still in its chest, or it stands there already.</summary>
    /// <param name="inCount">So many have come. Whoever had it before sees how far its copies go now.</param>
    protected void Show(ArtifactInfo inArtifact, long inCount, float inChestSeconds, Action? onSeen = null)
    {
        (artifact, buttonTrigger) = (inArtifact, false);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyArtifactName(artifact.ResId));
        (grade.Text, grade.Color, moon.Source) = (Texts.Grade((int)artifact.Grade), Shade.Grade((int)artifact.Grade).Top, Icons.Grade((int)artifact.Grade));
        effect.Text = ArtifactProgress.Describe(artifact);
        var now = ArtifactProgress.Of(artifact);
        // At level 1 with a count of 0 and one copy come, the artifact is new. With a count of 1
        // it is not, and the growth row with level and gauge is shown.
        bool isNew = now.Level <= 1 && now.Count < inCount;
        (ribbon.Title, growth.IsActive, levelText.Text) = (isNew ? Texts.LobbyArtifactNew : Texts.LobbyArtifactAgain, !isNew, $"Lv.{now.Level}");
        now.ShowOn(copies);
        (goOn.Alpha, texts.IsActive, light.IsActive, artifactView.Source, stealText.IsActive) = (0, false, false, Icons.Chest, inChestSeconds > 0);
        Open();
        // Each hop takes 0.12 s, and the number is rounded down to an even one so that each rise
        // has its return: 1.4 s gives 11, then 10.
        if (inChestSeconds > 0) artifactView.Over(0.12f).MoveBy(new Vector2(0, -16), Ease.Out).Yoyo((int)(inChestSeconds / 0.12f) / 2 * 2);
        // One chain keeps the order: reveal, half a second of rest, touches allowed, hint fading
        // in. With a chest time of 1.4 s touches count from 1.9 s on, with 0 from 0.5 s on.
        goOn.Over(inChestSeconds).Then(() => Reveal(onSeen)).Then(0.5f).Then(() => buttonTrigger = true).Then(Motion.Normal).FadeTo(1);
    }

    /// <summary>
    /// The pivot in the top left corner holds one edge in place while the scale changes. A negative
    /// scale mirrors the right curtain, so that it reaches leftwards from the right border.
    /// </summary>
    private static Image Curtain() => new("scenery/curtain") { Width = CURTAIN, Height = Stage.Height + MORE, Pivot = Vector2.Zero };

    private void Open()
    {
        // The closing tween of the left curtain may still be in its last step when the callback of
        // the right one leads here, so both are stopped before they are set to closed.
        foreach (var (curtain, side) in (ReadOnlySpan<(Image, int)>)[(left, 1), (right, -1)])
        {
            curtain.StopTweens();
            curtain.Scale = new Vector2(CLOSED * side, 1);
            curtain.Over(Motion.Slow).ScaleTo(new Vector2(side, 1), Ease.Out);
        }
    }

    private void Reveal(Action? onSeen)
    {
        // Completing the hops, and not just cutting them off, puts the picture back at rest before
        // it changes and grows.
        artifactView.StopTweens(isCompleting: true);
        artifactView.Source = AssetIcons.OfArtifact(artifact.ResId);
        (texts.IsActive, light.IsActive, stealText.IsActive) = (true, true, false);
        texts.FadeIn(Motion.Instant);
        light.FadeIn(Motion.Normal);
        artifactView.ScaleFrom(0.3f, Motion.Slow, Ease.Back);
        ribbon.ScaleFrom(0.6f, Motion.Normal, Ease.Back);
        PlaySFX("outgame_relic_get");
        onSeen?.Invoke();
    }

    private void OnTouchClose()
    {
        if (!buttonTrigger) return;
        // Cleared before the curtain moves, so a second tap cannot start the closing again.
        buttonTrigger = false;
        texts.FadeOut(Motion.Quick);
        goOn.FadeOut(Motion.Quick);
        left.Over(Motion.Normal).ScaleTo(new Vector2(CLOSED, 1), Ease.In);
        right.Over(Motion.Normal).ScaleTo(new Vector2(-CLOSED, 1), Ease.In).Then(() =>
        {
            // Asked only when the curtain is shut, so that the change to the next artifact stays
            // out of sight.
            if (!ShowNext()) Close();
        });
    }
}
