using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>The moon of a night.</summary>
/// <param name="Age">From 0, new, over 0.5, full, to 1.</param>
public sealed record MoonPaint(float Radius, float Age, bool IsPast = false) : Paint(new Vector2(2 * Radius))
{
    protected override void Draw(SKCanvas inCanvas)
    {
        inCanvas.FillCircle(Size / 2, Radius, IsPast ? Colors.Of(0x3D478F) : Colors.Of(0x5563B4));
        float angle = Age * MathF.Tau, bulge = Radius * MathF.Abs(MathF.Cos(angle));
        // One half of the rim shines, the right one while the moon grows; the other edge of the light bends with its age.
        int rim = Age < 0.5f ? 1 : 0, edge = Age is < 0.25f or (>= 0.5f and < 0.75f) ? 0 : 1;
        inCanvas.FillPath(
            FormattableString.Invariant($"M{Radius} 0A{Radius} {Radius} 0 0 {rim} {Radius} {2 * Radius}A{bulge} {Radius} 0 0 {edge} {Radius} 0Z"), IsPast ? Colors.Of(0x8E9BDC) : Colors.Lantern);
        inCanvas.StrokeCircle(Size / 2, Radius, Colors.Ink, Radius < 30 ? 3.5f : 5);
    }
}
