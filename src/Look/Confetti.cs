/*
 * Computes each piece afresh from its index and the time since the confetti was shown, so no
 * positions are stored and pieces never run out.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Coloured paper that comes down for as long as there is something to celebrate.</summary>
public sealed class Confetti : ScreenBox
{
    private const int PIECES = 28;
    private const float FALL = 150;

    private static readonly SKColor[] colors = [Colors.Of(0x7FE8C8), Colors.Gold, Colors.Of(0xFF9CB0), Colors.Of(0xC9A4FF), Colors.Of(0x8FC8FF)];

    private double start;

    public Confetti() : base(eScreenPart.Whole) { }

    /// <summary>
    /// Showing it again restarts the fall and the fading in.
    /// </summary>
    protected override void OnShow() => start = Clock.RealTime;

    protected override void OnDraw(Painter inPainter)
    {
        float time = (float)(Clock.RealTime - start);
        for (int i = 0; i < PIECES; i++)
        {
            float speed = FALL * (0.7f + 0.6f * Scatter.Of(i, 7)), height = Size.Y + 80;
            // The remainder brings a piece back to the top. With a screen height of 1920 the cycle
            // is 2000, so a way of 2100 gives 60; the jump from 40 below the screen to 40 above it
            // stays out of sight.
            float way = time * speed + height * Scatter.Of(i, 3);
            float sway = MathF.Sin(time * 1.6f + i) * 36;
            var place = new Vector2(Size.X * Scatter.Of(i, 11) + sway, way % height - 40);
            float turn = time * 2 * (Scatter.Of(i, 5) - 0.5f) + i;
            // Rotation comes before translation, or the pieces would circle around the screen's
            // corner. They fade in within a third of a second.
            inPainter.Push(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(place), MathF.Min(1, time * 3));
            new Piece(colors[i % colors.Length], i % 3 == 0).DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Piece(SKColor Color, bool IsCurl) : Paint(new Vector2(24, 16))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            if (IsCurl) inCanvas.StrokePath("M2 12q5-14 10-4t10-6", Color, 6);
            else inCanvas.FillBox(Box, 3, Color);
        }
    }
}
