using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Between the numbers of the game and those of Skia.</summary>
public static class SkiaMeasures
{
    public static SKMatrix ToSkia(this Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    public static Matrix3x2 ToNumerics(this SKMatrix m) => new(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);

    public static SKPoint ToSkia(this Vector2 inPoint) => new(inPoint.X, inPoint.Y);

    /// <summary>How much larger things get on the whole.</summary>
    public static float MeanScale(this Matrix3x2 m) => MathF.Sqrt(MathF.Abs(m.GetDeterminant()));
}
