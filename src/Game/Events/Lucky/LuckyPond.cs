using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The pond behind the lucky track, below its sky. What is far away moves less than the stones.</summary>
internal sealed class LuckyPond : ScreenBox
{
    private const float FAR = 0.2f, SHORE = 440, WATER = 616, DRIFT = 12, DRIFT_SECONDS = 3;

    private readonly Picture shore = Pictures.Get("scenery/pond-shore"), water = Pictures.Get("scenery/pond"), glints = Pictures.Get("scenery/pond-glints");

    public LuckyPond() : base(eScreenPart.Whole) { }

    /// <summary>How far the stones have moved to the left.</summary>
    public float Offset { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        var corner = new Vector2((Size.X - Stage.Width) / 2, (Size.Y - Stage.Height) / 2);
        inPainter.Push(Matrix3x2.CreateTranslation(corner), 1);
        float drift = DRIFT * MathF.Sin((float)Clock.RealTime * MathF.PI / DRIFT_SECONDS);
        DrawShore(inPainter, -corner.X, Stage.Width + corner.X, Painter.InShade(SKColors.White));
        DrawShore(inPainter, 0, Stage.Width, null);
        inPainter.DrawBackdrop(water, WATER);
        inPainter.Push(Matrix3x2.CreateTranslation(drift, 0), 1);
        inPainter.DrawPicture(glints, SKRect.Create(0, WATER, glints.Size.X, glints.Size.Y));
        inPainter.Pop();
        inPainter.Pop();
    }

    /// <summary>Every second piece is a mirror image, so the shore goes on as long as one walks along it.</summary>
    private void DrawShore(Painter inPainter, float inFrom, float inTo, SKColor? inTint)
    {
        float start = FAR * Offset;
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(new SKRect(inFrom, SHORE, inTo, SHORE + shore.Size.Y));
        for (int i = (int)MathF.Floor((inFrom + start) / Stage.Width); i * Stage.Width - start < inTo; i++)
        {
            bool isMirrored = (i & 1) != 0;
            inPainter.Push(Matrix3x2.CreateScale(isMirrored ? -1 : 1, 1) * Matrix3x2.CreateTranslation((isMirrored ? i + 1 : i) * Stage.Width - start, SHORE), 1);
            inPainter.DrawPicture(shore, SKRect.Create(-1, 0, Stage.Width + 2, shore.Size.Y), inTint);
            inPainter.Pop();
        }
        inPainter.Canvas.Restore();
    }
}
