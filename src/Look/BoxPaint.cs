using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A rounded box: fill, outline, an inner rim and a hard shadow, each if it is wanted.</summary>
public sealed record BoxPaint(
    Vector2 Size,
    float Radius,
    Shade Fill,
    SKColor? Stroke = null,
    float StrokeWidth = 5,
    SKColor? Rim = null,
    float RimInset = 8,
    float RimWidth = 3,
    float Shadow = 0,
    float ShadowOpacity = 0.4f) : Paint(Size)
{
    /// <summary>The plum box of the night.</summary>
    public static BoxPaint Plum(Vector2 inSize, float inRadius = 44) => new(inSize, inRadius, Shade.Panel, Colors.Ink, 6, Colors.PlumRim.At(0.45f), RimInset: 7, Shadow: 10);

    protected override void Draw(SKCanvas inCanvas)
    {
        float radius = MathF.Min(Radius, MathF.Min(Size.X, Size.Y) / 2);
        if (Shadow > 0) inCanvas.FillBox(Box.Moved(0, Shadow), radius, Colors.Night.At(ShadowOpacity));
        inCanvas.FillBox(Box, radius, Fill);
        if (Rim is { } rim) inCanvas.StrokeBox(Box.Inset(RimInset), radius - RimInset, rim, RimWidth);
        if (Stroke is { } stroke) inCanvas.StrokeBox(Box, radius, stroke, StrokeWidth);
    }
}
