using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A small flag with a notched end that hangs over a card's edge and says what is special about it.</summary>
public sealed class Pennant : Overlay
{
    private const float NOTCH = 16;

    private readonly Shade shade;

    public Pennant(string text = "", Shade? shade = null) : base(new Sides(18, 0, 22 + NOTCH, 0))
    {
        (this.shade, Height) = (shade ?? Shade.Coral, 50);
        Add(new Label(text, Lettering.Small));
    }

    protected override void OnDraw(Painter inPainter) => new Cloth(Size, shade).DrawWith(inPainter);

    private sealed record Cloth(Vector2 Size, Shade Shade) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath(
            FormattableString.Invariant($"M10 0H{Size.X}l-{NOTCH} {Size.Y / 2} {NOTCH} {Size.Y / 2}H10Q0 {Size.Y} 0 {Size.Y - 10}V10Q0 0 10 0Z"), Shade, Colors.Ink, 5);
    }
}
