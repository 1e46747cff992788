/*
 * Draws a title with a lilac line on either side, the lines shortened to the measured width of the
 * text.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A title between two lines that divides a list.</summary>
public sealed class UnitDivider : Overlay
{
    private readonly Label title;

    public UnitDivider(string text)
    {
        (Width, Height) = (1016, 64);
        Add(title = new Label(text, Lettering.Button.In(Colors.Haze)));
    }

    protected override void OnDraw(Painter inPainter) => new Lines(Size, title.Size.X).DrawWith(inPainter);

    private sealed record Lines(Vector2 Size, float Title) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Leaves 24 free beside the title: at width 1016 and title 200 the lines run 3 to 384
            // and 632 to 1013.
            float length = (Size.X - Title) / 2 - 24;
            inCanvas.StrokePath(FormattableString.Invariant($"M3 32H{length}M{Size.X - length} 32H{Size.X - 3}"), Colors.Lilac, 5);
        }
    }
}
