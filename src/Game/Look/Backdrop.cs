using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>
/// Scenery behind everything. A window broader than the screen shows it mirrored at both sides, a higher one goes on in the colours of its edges.
/// </summary>
public sealed class Backdrop(string scenery, Shade edges) : ScreenBox(eScreenPart.Whole)
{
    private readonly Picture picture = Pictures.Get(scenery);
    private readonly SKPaint paint = new();

    /// <summary>The fair in the evening: the lobby's home.</summary>
    public static Backdrop Fair() => new("scenery/fair", Shade.Of(0x24185A, 0x4FAE97));

    /// <summary>The meadow of the battles with the fair at its far end.</summary>
    public static Backdrop Meadow() => new("scenery/meadow", Shade.Of(0x2A1B5E, 0x4FAE97));

    /// <summary>Night sky with a large moon and its rays.</summary>
    public static Backdrop Night() => new("scenery/night", Shade.Of(0x24185A, 0x2A1748));

    protected override void OnDraw(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        var screen = SKRect.Create((Size.X - Stage.Width) / 2, (Size.Y - Stage.Height) / 2, Stage.Width, picture.Size.Y);
        if (screen.Top > 0) Fill(new SKRect(0, 0, Size.X, screen.Top + 1), edges.Top);
        if (screen.Bottom < Size.Y) Fill(new SKRect(0, screen.Bottom - 1, Size.X, Size.Y), edges.Bottom);
        inPainter.DrawPicture(picture, screen);
        for (int side = 1; side * Stage.Width < (Size.X + Stage.Width) / 2; side++)
        {
            Beside(side);
            Beside(-side);
        }

        void Fill(SKRect inBox, SKColor inColor)
        {
            paint.Color = inColor.At(inPainter.Alpha);
            canvas.DrawRect(inBox, paint);
        }

        void Beside(int inSide)
        {
            bool isMirrored = inSide % 2 != 0;
            float x = screen.Left + inSide * Stage.Width + (isMirrored ? Stage.Width : 0);
            inPainter.Push(Matrix3x2.CreateScale(isMirrored ? -1 : 1, 1) * Matrix3x2.CreateTranslation(x, screen.Top), 1);
            inPainter.DrawPicture(picture, SKRect.Create(Stage.Width, picture.Size.Y));
            inPainter.Pop();
        }
    }
}
