/*
 * A button that holds one sort direction and draws it as two arrows. A click flips IsAscending,
 * which the owner reads when it sorts.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>Turns the order of a list round. The bright arrow tells which way it runs.</summary>
public sealed class SortButton : Button
{
    public SortButton(string text)
    {
        (Width, Height, Padding) = (212, 80, new Sides(16, 0, 56, 0));
        Add(new Label(text, Lettering.Counter.At(32).In(Colors.Mist)));
    }

    public bool IsAscending { get; private set; } = true;

    protected override void HandleClick()
    {
        // Flipped before the base handles the click, so that a handler called from there already
        // sorts in the new direction.
        IsAscending = !IsAscending;
        base.HandleClick();
    }

    protected override void OnDraw(Painter inPainter) => new Face(Size, IsAscending, State == eButtonState.Hovered).DrawWith(inPainter);

    private sealed record Face(Vector2 Size, bool IsAscending, bool IsHovered) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 26, IsHovered ? Colors.Plum : Colors.Dusk);
            inCanvas.StrokeBox(Box, 26, Colors.Ink, 5);
            // The upper arrow points up and is bright while ascending; the lower one points down
            // and is bright otherwise.
            inCanvas.FillPath(FormattableString.Invariant($"M{Size.X - 36} 24l16 14h-32Z"), IsAscending ? Colors.GoldText : Colors.Lilac);
            inCanvas.FillPath(FormattableString.Invariant($"M{Size.X - 36} 60l16-14h-32Z"), IsAscending ? Colors.Lilac : Colors.GoldText);
        }
    }
}
