/*
 * Heads a grade on the artifact shelves with its icon and name, centred in a row over a ribbon
 * that Band paints behind them.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The brass ribbon over the shelves of a grade.</summary>
public sealed class BrassSign : Overlay
{
    public BrassSign(int grade)
    {
        (Width, Height) = (Stage.Width, 80);
        Add(new Row(gap: 14) { new Image(Icons.Grade(grade), 50), new Label(Texts.Grade(grade), Lettering.Button) }.Anchored(eAlign.Center, eAlign.Start, 0, 4));
    }

    protected override void OnDraw(Painter inPainter) => new Band(Size).DrawWith(inPainter);

    private sealed record Band(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// The path is fixed: from x 300 to 780 and 60 high, with notches 22 deep at both ends.
        /// </summary>
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath("M300 0H780l-22 30 22 30H300l22-30Z", Shade.Of(0xFFE27A, 0xE0952A), Colors.Ink, 5);
    }
}
