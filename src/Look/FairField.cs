/*
 * Draws a paper box whose outline shows the focus, and leaves the writing to TextField.
 */
namespace Fair.Game.Look;

/// <summary>A line to write in, set into paper.</summary>
public sealed class FairField : TextField
{
    public FairField(string hint = "", int mostCharacters = int.MaxValue) : base(Lettering.Sentence.In(Colors.Ink), hint, mostCharacters)
    {
        (Height, Padding) = (84, new Sides(28, 0));
    }

    protected override void OnDraw(Painter inPainter)
    {
        // The box has to come first, or it would cover the text.
        new BoxPaint(Size, 26, Colors.Of(0xFFFDF6), IsFocused ? Colors.Of(0x2F9FEA) : Colors.PaperTab).DrawWith(inPainter);
        base.OnDraw(inPainter);
    }
}
