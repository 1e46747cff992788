/*
 * Turns a middle and a radius into a square widget and paints a glow that fills it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Soft light behind something, by its middle.</summary>
public sealed class Halo : Widget
{
    private readonly SKColor color;

    public Halo(float x, float y, float radius, SKColor color)
    {
        (Width, Height, this.color) = (2 * radius, 2 * radius, color);
        // Widgets are placed by their upper left corner: a middle of 540 with radius 100 gives
        // 440.
        this.At(x - radius, y - radius);
    }

    protected override void OnDraw(Painter inPainter) => new Light(Size, color).DrawWith(inPainter);

    private sealed record Light(Vector2 Size, SKColor Color) : Paint(Size)
    {
        protected override SKRect Bounds => Box;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Size.X / 2, Color);
    }
}
