using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The pond behind the lucky track. What is far away moves less than the stones.</summary>
internal sealed class LuckyPond : ScreenBox
{
    private const float FAR = 0.2f, SHORE = 440, WATER = 616, DRIFT = 12, DRIFT_SECONDS = 3;

    private readonly Picture sky = Pictures.Get("scenery/pond-sky"), shore = Pictures.Get("scenery/pond-shore"), water = Pictures.Get("scenery/pond"), glints = Pictures.Get("scenery/pond-glints");

    public LuckyPond() : base(eScreenPart.Whole) { }

    /// <summary>How far the stones have moved to the left.</summary>
    public float Offset { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        var corner = new Vector2((Size.X - Stage.Width) / 2, (Size.Y - Stage.Height) / 2);
        inPainter.Push(Matrix3x2.CreateTranslation(corner), 1);
        inPainter.DrawBackdrop(sky);
        float drift = DRIFT * MathF.Sin((float)Clock.RealTime * MathF.PI / DRIFT_SECONDS);
        float shift = -FAR * Offset % (2 * Stage.Width);
        inPainter.Push(Matrix3x2.CreateTranslation(shift, 0), 1);
        inPainter.DrawBackdrop(shore, SHORE);
        inPainter.Pop();
        inPainter.DrawBackdrop(water, WATER);
        inPainter.Push(Matrix3x2.CreateTranslation(drift, 0), 1);
        inPainter.DrawPicture(glints, SKRect.Create(0, WATER, glints.Size.X, glints.Size.Y));
        inPainter.Pop();
        inPainter.Pop();
    }
}
