/*
 * Paints the card in layers, from the hover outline and shadow through frame and paper to the art,
 * whose edges are then covered by the outlines. Title, text and picture are not part of it; they
 * are laid over it by the card.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A card's frame, golden or violet, with its paper, and rays behind the picture.</summary>
public sealed record CardPaint(Vector2 Size, Shade Art, bool IsHovered, bool IsGolden = true) : Paint(Size)
{
    public const float ART_HEIGHT = 273;

    /// <summary>
    /// The shadow reaches 14 below the box and the hover outline 12.5 around it, so this must stay
    /// larger than both.
    /// </summary>
    protected override float Overhang => 24;

    protected override void Draw(SKCanvas inCanvas)
    {
        var paper = Box.Inset(15);
        if (IsHovered) inCanvas.StrokeBox(Box.Inset(-9), 56, Colors.Glow, 7);
        inCanvas.FillBox(Box.Moved(0, 14), 48, Colors.Night.At(0.55f));
        inCanvas.FillBox(Box, 48, IsGolden ? Shade.Of(0xFFF0A8, 0xE8871E) : Shade.Of(0xE9D6FF, 0x7A42D0));
        inCanvas.StrokeBox(Box, 48, Colors.Ink, 7);
        inCanvas.FillBox(paper, 36, Shade.Of(0xFFFBF2, 0xFFEBC8));
        DrawArt(inCanvas, paper);
        inCanvas.StrokeBox(paper, 36, Colors.Ink, 5);
        // Invariant formatting keeps a decimal point in the path, since SVG would read a comma as
        // a separator.
        inCanvas.StrokePath(FormattableString.Invariant($"M18 {15 + ART_HEIGHT}H{Size.X - 18}"), Colors.Ink, 5);
    }

    private void DrawArt(SKCanvas inCanvas, SKRect inPaper)
    {
        var art = inPaper with { Bottom = inPaper.Top + ART_HEIGHT };
        inCanvas.Save();
        // Both clips together round the upper corners and cut straight at the lower edge. Restore
        // has to lift them before the outlines are drawn.
        using (var corners = new SKRoundRect(inPaper, 36)) inCanvas.ClipRoundRect(corners, antialias: true);
        inCanvas.ClipRect(art);
        inCanvas.FillBox(art, 0, Art);
        var middle = new Vector2(art.MidX, art.Top + 145);
        using var rays = Rays.Star(middle, 0, 260, 14);
        using var paint = new SKPaint { IsAntialias = true, Color = Colors.White.At(0.16f) };
        inCanvas.DrawPath(rays, paint);
        inCanvas.Glow(middle, 150, Colors.White.At(0.5f));
        inCanvas.Restore();
    }
}
