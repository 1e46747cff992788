using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>The ring that a unit stands on, in the colour of its grade; without a grade only its shade.</summary>
public sealed class UnitShadow() : Upright("Shadow")
{
    private static readonly SKColor[] gradeColors =
        [SKColors.Empty, SKColor.Parse("#E4E1EE"), SKColor.Parse("#36CFF2"), SKColor.Parse("#B968F2"), SKColor.Parse("#FFC93C"), SKColor.Parse("#FF5566")];

    private static readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 5 };

    public int Grade { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        if (Grade <= 0 || Grade >= gradeColors.Length) return;
        var size = Grade >= UnitBase.MYTH_GRADE ? new SKSize(52, 16) : new SKSize(40, 12);
        ring.Color = gradeColors[Grade].WithAlpha((byte)(255 * inPainter.Alpha));
        inPainter.Canvas.DrawOval(new SKPoint(0, 0), size, ring);
    }
}
