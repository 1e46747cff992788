/*
 * Draws a star from four curves and lets its scale swing with the clock, shifted by its place so
 * that stars in different places need not swing in step.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A four-pointed star that comes and goes a little.</summary>
public sealed class Twinkle : Widget
{
    private readonly float phase;

    /// <summary>By its middle.</summary>
    public Twinkle(float x, float y, float size)
    {
        (Width, Height, phase) = (size, size, x + 0.7f * y);
        this.At(x - size / 2, y - size / 2);
    }

    /// <summary>
    /// Swings between 0.72 and 1, once in about 2.9 seconds.
    /// </summary>
    protected override void OnUpdate() => Scale = new Vector2(0.86f + 0.14f * MathF.Sin((float)Clock.RealTime * 2.2f + phase));

    protected override void OnDraw(Painter inPainter) => new Star(Size).DrawWith(inPainter);

    private sealed record Star(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The curves' control points lie near the middle and pull the sides inward: at size
            // 100, r is 50 and they stand 7 from it on each axis.
            float r = Size.X / 2, near = 0.14f * r;
            inCanvas.FillPath(FormattableString.Invariant(
                $"M{r} 0Q{r + near} {r - near} {2 * r} {r}Q{r + near} {r + near} {r} {2 * r}Q{r - near} {r + near} 0 {r}Q{r - near} {r - near} {r} 0Z"), Colors.Glow);
        }
    }
}
