using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>
/// Scenery behind everything. A window broader than the screen shows it mirrored at both sides, a higher one goes on in the colours of its edges,
/// into which the picture fades.
/// </summary>
public sealed class Backdrop(string scenery, Shade edges) : ScreenBox(eScreenPart.Whole)
{
    private const float FADE = 220, SEAM = 4; // the picture's soft edges need colour behind them

    private static readonly Shade dusk = Shade.Of(0x2A1B5E, 0x4FAE97), redDusk = Shade.Of(0x1B0F33, 0x2F6E78);

    private readonly Picture picture = Pictures.Get("scenery/" + scenery);
    private readonly SKPaint paint = new();

    /// <summary>The fair in the evening: the lobby's home. Before a hard run its moon is red.</summary>
    public static Backdrop Fair(bool isHard = false) => isHard ? new("lobby-hard", Shade.Of(0x1B0F33, 0x387073)) : new("lobby", Shade.Of(0x24185A, 0x4FAE97));

    /// <summary>The meadow of the battles with the fair at its far end; the hard ones have a red moon.</summary>
    public static Backdrop Meadow(bool isHard = false) => isHard ? new("battle-hard", redDusk) : new("battle", dusk);

    /// <summary>The same meadow from farther away.</summary>
    public static Backdrop Fight(bool isHard = false) => isHard ? new("fight-hard", redDusk) : new("fight", dusk);

    /// <summary>Where the golems live: grey stone under a pale moon.</summary>
    public static Backdrop Quarry(bool isNear) => new(isNear ? "battle-golem" : "fight-golem", Shade.Of(0x131B3A, 0x6C7098));

    /// <summary>The end of a run, with the moon over a record and the last lamp over any other.</summary>
    public static Backdrop Result(bool isRecord, bool isHard)
    {
        string name = isRecord ? "result" : "result-calm";
        return isHard ? new(name + "-hard", Shade.Of(0x1B0F33, 0x22103A)) : new(name, isRecord ? Shade.Of(0x24185A, 0x2A1748) : Shade.Of(0x1B1440, 0x24143C));
    }

    /// <summary>Night sky with a large moon and its rays.</summary>
    public static Backdrop Night() => new("recruit", Shade.Of(0x24185A, 0x2A1748));

    protected override void OnDraw(Painter inPainter)
    {
        var screen = SKRect.Create((Size.X - Stage.Width) / 2, (Size.Y - Stage.Height) / 2, Stage.Width, picture.Size.Y);
        if (screen.Top > 0) Fill(new SKRect(0, 0, Size.X, screen.Top + SEAM), edges.Top);
        if (screen.Bottom < Size.Y) Fill(new SKRect(0, screen.Bottom - SEAM, Size.X, Size.Y), edges.Bottom);
        inPainter.Push(Matrix3x2.CreateTranslation(screen.Left, screen.Top), 1);
        inPainter.DrawBackdrop(picture);
        inPainter.Pop();
        if (screen.Top > 1)
        {
            Soften(screen.Top, edges.Top, edges.Top.WithAlpha(0));
            Soften(screen.Bottom - FADE, edges.Bottom.WithAlpha(0), edges.Bottom);
        }

        void Soften(float inTop, SKColor inFrom, SKColor inTo)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(0, inTop), 1);
            new Fade(new Vector2(Size.X, FADE), new Shade(inFrom, inTo)).DrawWith(inPainter);
            inPainter.Pop();
        }

        void Fill(SKRect inBox, SKColor inColor)
        {
            paint.Color = Painter.InShade(inColor).At(inPainter.Alpha);
            if (screen.Left > 0) inPainter.Canvas.DrawRect(inBox, paint);
            paint.Color = inColor.At(inPainter.Alpha);
            inPainter.Canvas.DrawRect(inBox with { Left = screen.Left, Right = screen.Right }, paint);
        }
    }

    private sealed record Fade(Vector2 Size, Shade Colors) : Paint(Size)
    {
        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillBox(Box, 0, Colors);
    }
}
