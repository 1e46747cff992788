/*
 * Lays a scenery picture, a guest, a title and a text over one another, with a dark lock cover and
 * a tick that are switched on when needed. The owner sets IsChosen and IsLocked, and decides what
 * a press does.
 */
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>A mode as a small picture of its meadow.</summary>
public sealed class ModeButton : Button
{
    private readonly Widget tick, shut;

    public ModeButton(string title, string text, string scenery, Widget guest, SKColor titleColor, float height = 430)
    {
        (Width, Height, Name) = (940, height, title);
        Add(
            new Image("scenery/" + scenery).At(-8, -8, 956, height + 16),
            guest,
            new Label(title, Lettering.Loud.In(titleColor), eTextAlign.Left).At(46, 0.42f * height - 46, 520, 110),
            new Label(text, Lettering.Sentence, eTextAlign.Left, eTextFit.Wrap) { Width = 400 }.At(48, 0.42f * height + 66),
            shut = new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.58f))) { new Image(Icons.Lock, 150) }.Filling(),
            tick = new Tick().Anchored(eAlign.End, eAlign.Start, 8, -8));
        // Neither shows until the owner says so.
        tick.IsActive = shut.IsActive = false;
    }

    public bool IsChosen
    {
        get => tick.IsActive;
        set => tick.IsActive = value;
    }

    public bool IsLocked
    {
        set => shut.IsActive = value;
    }

    /// <summary>
    /// IsChosen is read from the tick itself, so the gold frame and the tick cannot disagree.
    /// </summary>
    protected override void OnDraw(Painter inPainter)
    {
        if (IsChosen) new BoxPaint(Size, 54, Colors.Ink, Colors.Gold, 22).DrawWith(inPainter);
    }
}
