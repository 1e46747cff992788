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

    protected override void OnDraw(Painter inPainter) => new Bubble(Size).DrawWith(inPainter);

    private sealed record Bubble(Vector2 Size) : Paint(Size)
    {
        protected override float Overhang => 30;

        protected override void Draw(SKCanvas inCanvas)
        {
            float x = Size.X / 2;
            string beak = FormattableString.Invariant($"M{x + 22} {Size.Y}l-22 26-8-26");
            inCanvas.FillBox(Box, 18, Colors.Cream);
            inCanvas.StrokeBox(Box, 18, Colors.Ink, 5);
            inCanvas.FillPath(beak, Colors.Cream);
            inCanvas.StrokePath(beak, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(x - 6, Size.Y - 4, 26, 7), 0, Colors.Cream);
        }
    }
}
