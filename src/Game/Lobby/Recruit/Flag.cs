/*
 * Shows a text on a coral flag whose width follows the label and its padding, with a notch cut
 * into both ends.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A short word on a small notched flag.</summary>
public sealed class Flag : Widget
{
    private readonly Label label = new(Lettering.Small);

    public Flag()
    {
        (Height, Padding) = (58, new Sides(34, 0, 34, 0));
        Add(label);
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    protected override void OnDraw(Painter inPainter) => new FlagPaint(Size).DrawWith(inPainter);

    private sealed record FlagPaint(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// At 200 by 58 the notches reach in to x 182 and x 18 at y 29. Invariant formatting keeps
        /// a decimal comma out of the path.
        /// </summary>
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath(
            FormattableString.Invariant($"M0 0H{Size.X}l-18 {Size.Y / 2} 18 {Size.Y / 2}H0l18 {-Size.Y / 2}Z"), Shade.Coral, Colors.Ink, 5);
    }
}
