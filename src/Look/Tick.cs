/*
 * Paints a round mark whose disc follows the widget's size, while the tick's path is written for
 * 88 units and scaled to fit.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A white tick on green: chosen, done.</summary>
public sealed class Tick : Widget
{
    public Tick(float size = 88) => (Width, Height) = (size, size);

    protected override void OnDraw(Painter inPainter) => new Disc(Size).DrawWith(inPainter);

    private sealed record Disc(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            float part = Size.X / 88;
            inCanvas.FillCircle(Size / 2, Size.X / 2, Shade.Mint);
            inCanvas.StrokeCircle(Size / 2, Size.X / 2, Colors.Ink, 4);
            // Comes after the circles, which already use the real size; at size 44 the scale is
            // 0.5 and the tick's stroke 6.5.
            inCanvas.Scale(part);
            inCanvas.StrokePath("M24 44l15 16 25-32", Colors.White, 13);
        }
    }
}
