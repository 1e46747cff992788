namespace Fair.Game.Look;

/// <summary>A card to choose: its picture, the moon of its grade, what it is called and does, and a count in a dark pill.</summary>
public class FairCard : Button
{
    private readonly Shade art;
    private readonly TouchArea counted = new("Count") { IsTouchable = false };
    private readonly bool isGolden;

    public FairCard(string title, string text, Widget picture, int grade, Shade art, string count = "")
    {
        (this.art, isGolden) = (art, grade > 3);
        (Width, Height) = (328, 690);
        Add(
            new Overlay { picture }.At(15, 15, 298, CardPaint.ART_HEIGHT),
            new Panel(static size => new BoxPaint(size, 46, Colors.Of(0xFFF6E0), Colors.Ink)) { new Image(Icons.Grade(grade), 78) }.At(118, 244, 92, 92),
            new Overlay { new Label(title, Lettering.Name.At(44), fit: eTextFit.Wrap) }.At(30, 345, 268, 94),
            new Column { new Label(text, Lettering.Sentence.In(Colors.Ink), fit: eTextFit.Wrap) }.At(25, 446, 278, 136),
            counted.At(84, 586, 160, 76));
        if (count.Length > 0) Add(new Label(count, Lettering.Counter.At(36).In(Colors.Of(0xFFE98A))).OnPill(1).At(98, 596, 132, 56));
    }

    /// <summary>A touch of the count tells what it means.</summary>
    public Action<Widget>? OnExplain
    {
        set => (counted.IsTouchable, counted.OnClick) = (value != null, () => value?.Invoke(counted));
    }

    protected override void OnDraw(Painter inPainter) => new CardPaint(Size, art, State == eButtonState.Hovered && OnClick != null, isGolden).DrawWith(inPainter);
}
