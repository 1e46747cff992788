/*
 * Draws one corner twice, at the lower left and mirrored at the lower right, the lantern first and
 * the bushes over its foot. Positions count from the corner, so upwards is negative and both sides
 * follow the window's size.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Startup;

/// <summary>Bushes with a lantern in both lower corners of the window: here the fair begins.</summary>
internal sealed class Hedge : ScreenBox
{
    private const float LANTERN = 260;
    private static readonly Bushes bushes = new();

    private readonly Picture lantern = Pictures.Get("scenery/lamp-post");

    public Hedge() : base(eScreenPart.Whole) { }

    protected override void OnDraw(Painter inPainter)
    {
        for (int side = 0; side < 2; side++)
        {
            var corner = Matrix3x2.CreateTranslation(side * Size.X, Size.Y);
            // The flip comes first, then the move to the right edge: in a window 1080 wide, x =
            // 100 lands at 980.
            inPainter.Push(side == 0 ? corner : Matrix3x2.CreateScale(-1, 1) * corner, 1);
            inPainter.DrawPicture(lantern, SKRect.Create(-40, -470, LANTERN, LANTERN));
            // Lifts the bushes by their height of 260 so that they end at the window's lower edge.
            // The lantern's square ends at -470 + 260 = -210, behind them.
            inPainter.Push(Matrix3x2.CreateTranslation(0, -bushes.Size.Y), 1);
            bushes.DrawWith(inPainter);
            inPainter.Pop();
            inPainter.Pop();
        }
    }

    private sealed record Bushes() : Paint(new Vector2(400, 260))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillPath("M0 260V34C34 8 92 18 108 62 150 30 214 52 220 104 262 92 304 122 300 164 346 160 380 204 372 260Z", Colors.Of(0x1F5A68));
            inCanvas.FillPath("M0 260V92C40 78 84 98 92 138 136 120 180 148 180 188 224 180 262 214 258 260Z", Colors.Of(0x174556));
            foreach (var (x, y) in ((float, float)[])[(46, 58), (152, 86), (250, 136), (322, 198), (60, 134), (146, 178)])
            {
                inCanvas.FillCircle(new Vector2(x, y), 9, Colors.Of(0xFF9CB0));
                inCanvas.FillCircle(new Vector2(x - 2, y - 3), 3.5f, Colors.White.At(0.7f));
            }
        }
    }
}
