using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Light that turns slowly behind a prize and fades outwards.</summary>
public sealed class Rays : Widget
{
    private const int RAYS = 18;

    /// <summary>The outer half fades in steps too small to be seen: plain fills cost a tenth of a turning picture or gradient.</summary>
    private const int STEPS = 24;

    private static readonly SKPath[] rings = [Star(Vector2.Zero, 0, 0.5f, RAYS), .. Enumerable.Range(0, STEPS).Select(static i => Star(Vector2.Zero, At(i), At(i + 1), RAYS))];

    private readonly SKColor color;
    private readonly SKPaint paint = new() { IsAntialias = true };

    public Rays(float size = 1400, SKColor? color = null)
    {
        this.color = color ?? Colors.Lantern.At(0.16f);
        Width = Height = size;
    }

    /// <summary>Degrees a second.</summary>
    public float Speed { get; set; } = 6;

    /// <summary>The outline of such rays between two distances from their middle.</summary>
    public static SKPath Star(Vector2 inCenter, float inFrom, float inTo, int inRays)
    {
        using var path = new SKPathBuilder();
        for (int i = 0; i < inRays; i++)
        {
            var (start, end) = (Way(i), Way(i + 0.5f));
            path.AddPoly([At(start, inFrom), At(start, inTo), At(end, inTo), At(end, inFrom)], true);
        }
        return path.Detach();

        Vector2 Way(float inRay) => new(MathF.Cos(inRay * MathF.Tau / inRays), MathF.Sin(inRay * MathF.Tau / inRays));
        SKPoint At(Vector2 inWay, float inDistance) => (inCenter + inWay * inDistance).ToSkia();
    }

    protected override void OnUpdate() => Rotation = (Rotation + Speed * Clock.UnscaledDelta) % 360;

    protected override void OnDraw(Painter inPainter)
    {
        inPainter.Push(Matrix3x2.CreateScale(Size / 2) * Matrix3x2.CreateTranslation(Size / 2), 1);
        for (int i = 0; i <= STEPS; i++)
        {
            paint.Color = color.At(inPainter.Alpha * (1 - i / (STEPS + 1f)));
            inPainter.Canvas.DrawPath(rings[i], paint);
        }
        inPainter.Pop();
    }

    private static float At(int inStep) => 0.5f + 0.5f * inStep / STEPS;
}
