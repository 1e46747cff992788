/*
 * Shows a row of units in front of a painted evening. The constructor sets the figures at the
 * lower edge, and OnDraw paints sky, moon and two hills to the current size, so the picture fits
 * any frame.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>Those who fight together, on their own piece of meadow.</summary>
public sealed class FamilyPicture : Overlay
{
    private const float FEET = 20;

    /// <summary>
    /// At scale 1 a unit below MYTH_GRADE stands at 0.72, the others at 1.
    /// </summary>
    public FamilyPicture(IEnumerable<UnitInfo> units, float scale) : base(align: eAlign.End) =>
        Add(new Row(gap: 36, align: eAlign.End) { units.Select(unit => new FigureStand(unit.ResId, unit.Grade, unit.Grade < UnitGrowth.MYTH_GRADE ? 0.72f * scale : scale)) }
            .Anchored(eAlign.Center, eAlign.End, 0, -FEET));

    protected override void OnDraw(Painter inPainter) => new Evening(Size).DrawWith(inPainter);

    private sealed record Evening(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Save();
            using var window = new SKRoundRect(Box, 30);
            inCanvas.ClipRoundRect(window, antialias: true);
            inCanvas.FillBox(Box, 0, Shade.Of(0x4A2F96, 0xE08AA8));
            inCanvas.Glow(new Vector2(0.13f * Size.X, 0.3f * Size.Y), 0.42f * Size.Y, Colors.GoldText.At(0.4f));
            inCanvas.FillCircle(new Vector2(0.13f * Size.X, 0.3f * Size.Y), 0.17f * Size.Y, Colors.Lantern);
            // The path text needs points as decimal signs; a culture that writes commas would
            // break its numbers.
            inCanvas.FillPath(FormattableString.Invariant($"M0 {0.66f * Size.Y}Q{0.3f * Size.X} {0.54f * Size.Y} {0.6f * Size.X} {0.64f * Size.Y}T{Size.X} {0.6f * Size.Y}V{Size.Y}H0Z"),
                Colors.Of(0x5E8FA8));
            inCanvas.FillPath(FormattableString.Invariant($"M0 {0.74f * Size.Y}Q{0.4f * Size.X} {0.66f * Size.Y} {Size.X} {0.75f * Size.Y}V{Size.Y}H0Z"), Shade.Of(0x8FE0B0, 0x4FAE97));
            inCanvas.Restore();
            // Drawn after Restore, since the rounded clip would cut off the outer half of the
            // line.
            inCanvas.StrokeBox(Box, 30, Colors.Ink, 5);
        }
    }
}
