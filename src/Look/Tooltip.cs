using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A plum box whose beak points at what it explains.</summary>
public sealed class Tooltip : Column
{
    private const float BEAK = 24;

    /// <summary>So many letters of a line need no smaller ones.</summary>
    private const int SHORT = 40;

    private const float LARGEST = 30, SMALLEST = 20, LINE = 1140;

    private float beakX;
    private bool isBelow;

    public Tooltip(string title, string text, float width = 480) : base(gap: 2, padding: new Sides(28, 18, 28, 22), align: eAlign.Start)
    {
        Width = width;
        if (title.Length > 0) Add(new Label(title, Lettering.Heading, eTextAlign.Left));
        if (text.Length > 0) Add(new Label(text, Lettering.Sentence, eTextAlign.Left, eTextFit.Wrap));
    }

    /// <summary>A text alone, whose lines stay whole: the longest says how small the letters are.</summary>
    public Tooltip(string text) : this("", "")
    {
        int longest = text.Split('\n').Max(static line => line.Length);
        Add(new Label(text, Lettering.Sentence.At(longest > SHORT ? MathF.Max(SMALLEST, LINE / longest) : LARGEST), eTextAlign.Left));
        Width = null;
        Width = MathF.Min(Measure(new Vector2(float.PositiveInfinity)).X, Stage.Width - 2 * Space.L);
    }

    /// <summary>Stands above its source, or below it where there is no room above.</summary>
    /// <param name="inLeft">Where its left edge shall be; by itself it stands over the source.</param>
    public void PointAt(Widget inSource, float? inLeft = null) => PointAt(inSource.StageCenter, inSource.Size.Y / 2, inLeft);

    /// <param name="inReach">How far the source reaches above and below this place.</param>
    public void PointAt(Vector2 inPlace, float inReach, float? inLeft = null)
    {
        var size = Measure(new Vector2(float.PositiveInfinity));
        float reach = inReach + BEAK + Space.S;
        isBelow = inPlace.Y - reach - size.Y < Space.L;
        float x = Math.Clamp(inLeft ?? inPlace.X - size.X / 2, Space.L, Stage.Width - Space.L - size.X);
        float y = isBelow ? inPlace.Y + reach : inPlace.Y - reach - size.Y;
        (AlignX, AlignY) = (eAlign.Start, eAlign.Start);
        Position = new Vector2(x, Math.Clamp(y, Space.L, MathF.Max(Space.L, Stage.Height - Space.L - size.Y)));
        beakX = Math.Clamp(inPlace.X - x, 50, size.X - 50);
        Pivot = new Vector2(beakX / size.X, isBelow ? 0 : 1);
    }

    protected override void OnDraw(Painter inPainter) => new Bubble(Size, beakX, isBelow).DrawWith(inPainter);

    private sealed record Bubble(Vector2 Size, float BeakX, bool IsBelow) : Paint(Size)
    {
        protected override float Overhang => BEAK + 6;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 30, Colors.Plum);
            inCanvas.StrokeBox(Box, 30, Colors.Ink, 5);
            if (BeakX <= 0) return;
            if (IsBelow) inCanvas.Scale(1, -1, 0, Size.Y / 2);
            string beak = FormattableString.Invariant($"M{BeakX - 20} {Size.Y}l20 {BEAK} 20-{BEAK}");
            inCanvas.FillPath(beak, Colors.Plum);
            inCanvas.StrokePath(beak, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(BeakX - 18, Size.Y - 5, 36, 8), 0, Colors.Plum);
        }
    }
}
