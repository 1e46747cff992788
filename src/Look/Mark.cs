using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A small sign on a corner: a red dot for news, with a number when it matters, or a green arrow for what can be raised.</summary>
public sealed class Mark : Widget
{
    private readonly Label? label;
    private readonly bool isArrow;

    public Mark(string text = "")
    {
        Width = Height = text.Length > 0 ? 42 : 34;
        if (text.Length > 0) Add(label = new Label(text, Lettering.Counter.At(26)));
    }

    private Mark(bool isArrow) : this() => (this.isArrow, Width, Height) = (isArrow, 42, 42);

    public static Mark Arrow() => new(isArrow: true);

    public override string? Caption => label?.Text;

    /// <summary>A dot with the number of what waits; hidden when that is nothing.</summary>
    public static Mark Counting(Func<int> count) => new Mark("0").Follow(count, static (mark, number) => (mark.label!.Text, mark.IsActive) = ($"{Math.Min(number, 99)}", number > 0));

    protected override void OnDraw(Painter inPainter) => new Dot(Size, isArrow).DrawWith(inPainter);

    private sealed record Dot(Vector2 Size, bool IsArrow) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = Size.X / 2;
            inCanvas.FillCircle(Size / 2, radius, IsArrow ? Shade.Mint : Shade.Alert);
            inCanvas.StrokeCircle(Size / 2, radius, Colors.White, 4);
            if (IsArrow) inCanvas.FillPath("M21 8l11 13h-6v10h-10v-10h-6Z", Colors.White);
        }
    }
}
