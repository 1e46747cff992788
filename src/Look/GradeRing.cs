using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The ring on the ground below a figure, in the colour of its grade; the figure's feet stand at 0, 0.</summary>
public sealed record GradeRing(int Grade) : Paint(Grade >= 5 ? new Vector2(104, 32) : new Vector2(80, 24))
{
    protected override SKRect Bounds => Ring.Inset(-6);

    private SKRect Ring => Box.Moved(-Size.X / 2, 1 - Size.Y / 2);

    protected override void Draw(SKCanvas inCanvas)
    {
        var shade = Shade.Grade(Grade);
        using var fill = new SKPaint { IsAntialias = true, Color = shade.Top.At(0.75f) };
        using var rim = new SKPaint { IsAntialias = true, Color = shade.Bottom, IsStroke = true, StrokeWidth = 4 };
        inCanvas.DrawOval(Ring, fill);
        inCanvas.DrawOval(Ring, rim);
    }
}
