/*
 * Puts a short label on a coral flag of fixed height, whose width comes from Size and whose right
 * edge has a notch.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A little coral flag at the edge of something that has just come.</summary>
public sealed class NewFlag : Overlay
{
    public NewFlag()
    {
        (Height, Padding) = (50, new Sides(22, 0, 34, 0));
        Add(new Label(Texts.CommonNew, Lettering.Small));
    }

    protected override void OnDraw(Painter inPainter) => new Cloth(Size).DrawWith(inPainter);

    private sealed record Cloth(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// The two strokes of the notch, 25 each, make up the height of 50.
        /// </summary>
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath(
            FormattableString.Invariant($"M10 0H{Size.X}l-16 25 16 25H10q-10 0-10-10V10q0-10 10-10Z"), Shade.Coral, Colors.Ink, 5);
    }
}
