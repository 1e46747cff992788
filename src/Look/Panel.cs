using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A painted box that other things stand in.</summary>
public class Panel(Func<Vector2, Paint> paint, Sides padding = default, eAlign align = eAlign.Center) : Overlay(padding, align)
{
    private Paint? painted;

    /// <summary>The plum box of the night.</summary>
    public static Panel Plum(Sides? padding = null) => new(
        static size => BoxPaint.Plum(size), padding ?? Space.L);

    /// <summary>Cream paper with a thin gold line.</summary>
    public static Panel Paper(Sides? padding = null) => new(
        static size => new BoxPaint(size, 48, Shade.Paper, Colors.Ink, 6, Colors.PaperTab.At(0.5f), Shadow: 10), padding ?? Space.Xl);

    /// <summary>A hollow in another panel.</summary>
    public static Panel Inset(Sides? padding = null, float radius = 28) => new(
        size => new BoxPaint(size, radius, Colors.Night.At(0.5f)), padding ?? Space.M);

    protected override void OnDraw(Painter inPainter)
    {
        if (painted?.Size != Size) painted = paint(Size);
        painted.DrawWith(inPainter);
    }
}
