/*
 * Draws a plus or a minus, picked by isMore, as strokes on a square of 76.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A broad plus or minus, for a higher or a lower bet.</summary>
internal sealed class BetSign : Widget
{
    private readonly Sign sign;

    public BetSign(bool isMore)
    {
        Width = Height = 76;
        sign = new Sign(isMore);
    }

    protected override void OnDraw(Painter inPainter) => sign.DrawWith(inPainter);

    private sealed record Sign(bool IsMore) : Paint(new Vector2(76))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            string way = IsMore ? "M14 38h48M38 14v48" : "M14 38h48";
            // Ink goes first and wider, so (26 - 13) / 2 = 6.5 of it stays as an edge round the
            // white.
            inCanvas.StrokePath(way, Colors.Ink, 26);
            inCanvas.StrokePath(way, Colors.White, 13);
        }
    }
}
