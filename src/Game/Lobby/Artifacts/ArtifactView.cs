/*
 * Shows one artifact as a card with its image, name, level and copies. The constructor fixes what
 * belongs to the artifact itself, while Follow passes the player's progress to Show, which sets
 * the level, the gauge, the lock and the marks. Card paints the background in the colour of the
 * grade, with a dark band behind the name whose top depends on how many lines the name takes.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>An artifact on its shelf, always as the player has it now.</summary>
public sealed class ArtifactView : Button
{
    private const float BAND = 160, LINE = 44, TWO_LINES = 70;

    private readonly ArtifactInfo artifact;
    private readonly Label levelText;
    private readonly float band;
    private readonly Gauge countSlider = new(Shade.Progress, 32);
    private readonly Overlay disableObject;
    private readonly Mark newIconRedDot = new(), redDot = Mark.Arrow();

    public ArtifactView(ArtifactInfo artifact)
    {
        this.artifact = artifact;
        (Name, Width, Height) = ($"Artifact {artifact.Id}", 240, 262);
        var name = new Label(Texts.Of(GameUtil.GetLocalizationKeyArtifactName(artifact.ResId)), Lettering.Sentence);
        // A name taller than LINE gets 70 instead of 44, and the band starts higher by the
        // difference, at 134 instead of 160. Either way the name ends at 210, just above the level
        // and the gauge at 212.
        float height = name.Measure(new Vector2(224, TWO_LINES)).Y > LINE ? TWO_LINES : LINE;
        band = BAND + LINE - height;
        // The lock panel fills the card and comes after its contents, so it darkens them; the
        // marks come later still and stay bright.
        Add(
            new Image(AssetIcons.OfArtifact(artifact.ResId), 136).At(52, 12),
            name.At(8, band + 6, 224, height),
            (levelText = new Label(Lettering.Counter.At(26).In(Colors.GoldText))).At(8, 212, 74, 32),
            countSlider.At(84, 212, 140, 32),
            (disableObject = new Panel(static size => new BoxPaint(size, 32, Colors.Night.At(0.58f))) { new Image(Icons.Lock, 76).Anchored(eAlign.Center, eAlign.Start, 0, 46) }).Filling(),
            newIconRedDot.Anchored(eAlign.End, eAlign.Start, 4, -8),
            redDot.Anchored(eAlign.End, eAlign.Start, 10, -12));
        this.Follow(() => ArtifactProgress.Of(this.artifact), Show);
    }

    /// <summary>
    /// The glow on hovering is kept for cards that can be pressed.
    /// </summary>
    protected override void OnDraw(Painter inPainter) => new Card(Size, (int)artifact.Grade, band, State == eButtonState.Hovered && OnClick != null).DrawWith(inPainter);

    private void Show(ArtifactProgress inNow)
    {
        levelText.Text = $"Lv.{inNow.Level}";
        inNow.ShowOn(countSlider);
        // Both marks sit in the same corner, so at most one is active: the arrow for a possible
        // upgrade goes before the dot for a new artifact.
        disableObject.IsActive = !inNow.IsOwned;
        (newIconRedDot.IsActive, redDot.IsActive) = (inNow.IsNew && !inNow.CanLevelUp, inNow.CanLevelUp);
    }

    private sealed record Card(Vector2 Size, int Grade, float Band, bool IsHovered) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Drawn 7 outside the card, so the halo needs room around the widget.
            if (IsHovered) inCanvas.StrokeBox(Box.Inset(-7), 38, Colors.Glow, 6);
            inCanvas.FillBox(Box.Moved(0, 5), 32, Colors.Night.At(0.3f));
            inCanvas.FillBox(Box, 32, Shade.Grade(Grade));
            inCanvas.FillBox(Box.Inset(7), 27, Colors.White.At(0.16f));
            inCanvas.Save();
            // The band is a plain box with square corners; the clip rounds them to the card. Its
            // radius 29 is the card's 32 less the inset of 3. The outline waits until the clip is
            // lifted and covers the seam.
            using (var inner = new SKRoundRect(Box.Inset(3), 29)) inCanvas.ClipRoundRect(inner, antialias: true);
            inCanvas.Glow(new Vector2(Size.X / 2, 88), 104, Colors.White.At(0.6f));
            inCanvas.FillBox(Box with { Top = Band }, 0, Colors.Ink.At(0.82f));
            inCanvas.Restore();
            inCanvas.StrokeBox(Box, 32, Colors.Ink, 5);
        }
    }
}
