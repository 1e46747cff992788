using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A ring that widens once and fades.</summary>
/// <param name="inRadius">To both sides, and up and down.</param>
public abstract class WideningRing(SKColor inColor, Vector2 inRadius) : ShortEffect
{
    private const float FIRST = 0.22f;

    private readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true };

    protected override void OnDraw(Painter inPainter)
    {
        float share = Ease.Out.At(Share);
        var radius = inRadius * (FIRST + (1 - FIRST) * share);
        ring.Color = inColor.At((1 - share) * inPainter.Alpha);
        ring.StrokeWidth = 14 * (1 - share) + 2;
        inPainter.Canvas.DrawOval(0, 0, radius.X, radius.Y, ring);
    }
}
