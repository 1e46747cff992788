/*
 * Lays an optional icon and a label in a row 80 high, and paints a bubble whose beak hangs below
 * the row's own box.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A small cream bubble that hints at what stands below it.</summary>
public sealed class Speech : Row
{
    private readonly Label label;

    public Speech(string text, string? icon = null) : base(gap: Space.S, padding: new Sides(22, 0))
    {
        Height = 80;
        if (icon != null) Add(new Image(icon, 48));
        Add(label = new Label(text, Lettering.Counter.In(Colors.Ink)));
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>Where its beak is, from its left edge; by itself in the middle.</summary>
    public float? BeakAt { get; set; }

    /// <summary>
    /// Keeps the beak off the corners: at a width of 200 it may lie from 40 to 148. Below a width
    /// of 92 the upper bound would drop under 40 and Math.Clamp would throw, hence the inner Max.
    /// </summary>
    protected override void OnDraw(Painter inPainter) => new Bubble(Size, Math.Clamp(BeakAt ?? Size.X / 2, 40, Math.Max(40, Size.X - 52))).DrawWith(inPainter);

    private sealed record Bubble(Vector2 Size, float Beak) : Paint(Size)
    {
        protected override float Overhang => 30;

        protected override void Draw(SKCanvas inCanvas)
        {
            string beak = FormattableString.Invariant($"M{Beak + 22} {Size.Y}l-22 26-8-26");
            inCanvas.FillBox(Box, 18, Colors.Cream);
            inCanvas.StrokeBox(Box, 18, Colors.Ink, 5);
            inCanvas.FillPath(beak, Colors.Cream);
            inCanvas.StrokePath(beak, Colors.Ink, 5);
            // Comes last to cover the box's outline between the beak's two upper ends, so that
            // both look like one shape.
            inCanvas.FillBox(SKRect.Create(Beak - 6, Size.Y - 4, 26, 7), 0, Colors.Cream);
        }
    }
}
