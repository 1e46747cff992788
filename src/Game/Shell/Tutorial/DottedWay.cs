using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>The way of a drag, in golden dots: a light bow from its start to its end.</summary>
internal sealed class DottedWay : Node
{
    private const float STEP = 35, BOW = 0.14f;

    /// <summary>The dots begin and end outside of what they lead from and to.</summary>
    private const float CLEAR = 130;

    private readonly SKPaint dot = new() { IsAntialias = true };
    private Vector2 start, middle, end;

    public void Lead(Vector2 inStart, Vector2 inEnd)
    {
        var along = inEnd - inStart;
        (start, middle, end, IsActive) = (inStart, (inStart + inEnd) / 2 + BOW * new Vector2(-along.Y, along.X), inEnd, true);
    }

    /// <summary>From 0 to 1.</summary>
    public Vector2 At(float inPart) => Vector2.Lerp(Vector2.Lerp(start, middle, inPart), Vector2.Lerp(middle, end, inPart), inPart);

    protected override void OnDraw(Painter inPainter)
    {
        float length = Vector2.Distance(start, end);
        for (float at = CLEAR; at <= length - CLEAR; at += STEP)
        {
            var place = At(at / length);
            dot.Color = Colors.Ink.At(inPainter.Alpha);
            inPainter.Canvas.DrawCircle(place.X, place.Y, 13, dot);
            dot.Color = Colors.Of(0xFFE27A).At(inPainter.Alpha);
            inPainter.Canvas.DrawCircle(place.X, place.Y, 8, dot);
        }
    }
}
