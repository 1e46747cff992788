using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>
/// A piece painted once for each size and state and kept as pixels. Its members say everything its look depends on:
/// equal ones share their pixels.
/// </summary>
public abstract record Paint(Vector2 Size)
{
    /// <summary>How far shadows and rings reach out of the box.</summary>
    protected virtual float Overhang => 16;

    protected SKRect Box => Size.Box();

    /// <summary>All that it covers. What is painted about a middle says so here: clear pixels cost as much as others.</summary>
    protected virtual SKRect Bounds => Box.Inset(-Overhang);

    public void DrawWith(Painter inPainter)
    {
        if (Size.X > 0 && Size.Y > 0) inPainter.DrawCached(this, Bounds, static (paint, canvas) => paint.Draw(canvas));
    }

    protected abstract void Draw(SKCanvas inCanvas);
}
