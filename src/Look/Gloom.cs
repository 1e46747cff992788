/*
 * Lays a plum-coloured mist over the right of the meadow, further in and denser as Strength grows.
 * OnDraw finds the stage within the screen, draws the Mist there and fills what remains up to the
 * screen's right edge with a plain box. Mist holds the soft left edge and the clouds.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The dark that seeps into the meadow from the right while a fight is on.</summary>
public sealed class Gloom() : ScreenBox(eScreenPart.Whole)
{
    private const float REACH = 400, TOP = 372, BOTTOM = 1432, OPACITY = 0.62f;

    private readonly SKPaint rest = new();

    /// <summary>From 0, where it waits outside, to 1.</summary>
    public float Strength { get; set; } = 1;

    protected override void OnDraw(Painter inPainter)
    {
        if (Strength <= 0) return;
        // The stage lies in the middle of the screen, so half the sum of both widths is its right
        // edge. At strength 0.5 the mist begins 200 left of it, at 1 it begins 400 left.
        float left = (Size.X + Stage.Width) / 2 - REACH * Strength, top = (Size.Y - Stage.Height) / 2 + TOP;
        var mist = new Mist();
        inPainter.Push(Matrix3x2.CreateTranslation(left, top), Strength);
        mist.DrawWith(inPainter);
        inPainter.Pop();
        // The mist is 580 wide, which suffices unless the screen is much wider than the stage.
        if (left + mist.Size.X >= Size.X) return;
        // Strength and the painter's opacity are multiplied in by hand, since the push is over.
        // OPACITY matches the end of the mist's gradient, so the two join in one tone.
        rest.Color = Colors.Plum.At(OPACITY * Strength * inPainter.Alpha);
        inPainter.Canvas.DrawRect(new SKRect(left + mist.Size.X, top, Size.X, top + BOTTOM - TOP), rest);
    }

    private sealed record Mist() : Paint(new Vector2(580, BOTTOM - TOP))
    {
        private const string CLOUD = "M-80 22C-100 22-102-4-80-8-80-34-44-40-32-20-18-48 28-44 32-14 54-30 84-12 74 6 92 6 92 22 76 22Z";

        private static readonly (float X, float Y, float Scale)[] clouds = [(320, 268, 1.5f), (370, 508, 1.9f), (330, 748, 1.6f), (380, 108, 1.2f)];

        protected override SKRect Bounds => Box;

        protected override void Draw(SKCanvas inCanvas)
        {
            // The gradient is full after 400, and Clamp keeps that tone over the last 180.
            using var shader = SKShader.CreateLinearGradient(default, new SKPoint(REACH, 0), [Colors.Plum.WithAlpha(0), Colors.Plum.At(OPACITY)], SKShaderTileMode.Clamp);
            using var fill = new SKPaint { Shader = shader };
            inCanvas.DrawRect(Box, fill);
            foreach (var (x, y, scale) in clouds)
            {
                using var restore = new SKAutoCanvasRestore(inCanvas);
                inCanvas.Translate(x, y);
                inCanvas.Scale(scale);
                inCanvas.FillPath(CLOUD, Colors.Of(0x4A2B78).At(0.38f));
            }
        }
    }
}
