/*
 * Draws the dots from the time alone, without state of its own, so the caller has to pass a
 * running time on each draw.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Three dots that hop one after another where a label was, until the answer is there.</summary>
public static class BusyDots
{
    private const float ROUND_SECONDS = 0.9f;

    private static readonly Dot dot = new();

    public static void Draw(Painter inPainter, Vector2 inCenter, double inTime)
    {
        for (int i = 0; i < 3; i++)
        {
            // Each dot starts 0.16 of a round after the one before and hops for 0.4 of it. The
            // last lands at 0.72, so no hop is cut off when the round starts again.
            float place = (float)(inTime / ROUND_SECONDS % 1) - i * 0.16f;
            float hop = place is > 0 and < 0.4f ? MathF.Sin(place / 0.4f * MathF.PI) * 14 : 0;
            // Centres are 34 apart; the 11 is half a dot.
            inPainter.Push(Matrix3x2.CreateTranslation(inCenter.X + (i - 1) * 34 - 11, inCenter.Y - 11 - hop), 1);
            dot.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Dot() : Paint(new Vector2(22))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillCircle(Size / 2, 11, Colors.White);
            inCanvas.StrokeCircle(Size / 2, 11, Colors.Ink, 5);
        }
    }
}
