/*
 * Draws a button that is golden and deaf to touch while it is chosen. The owner sets IsChosen on
 * each button of a group, as choosing one doesn't release the others.
 */
namespace Fair.Game.Events;

/// <summary>A choice on the boards: raised and golden while it is chosen.</summary>
internal sealed class PageButton : Button
{
    private readonly Label label;

    public PageButton(string text, string? icon = null)
    {
        label = new Label(text, Lettering.Name);
        Name = text;
        Add(icon == null ? label : new Row(gap: Space.M) { new Image(icon, 62), label });
    }

    public bool IsChosen
    {
        get;
        // Label colour and padding are set only here, so a new button needs IsChosen set once,
        // even to false.
        set
        {
            (field, IsTouchable) = (value, !value);
            label.Color = value ? Colors.White : Colors.Of(0xF0B9CC);
            Padding = new Sides(24, 0, 24, value ? 10 : 0);
        }
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (IsChosen) new ButtonPaint(eButtonKind.Sun, Size, 32).DrawWith(inPainter);
        else new BoxPaint(Size, 30, State is eButtonState.Hovered or eButtonState.Pressed ? Colors.Of(0x84356A) : Colors.Of(0x6A2350), Colors.Ink).DrawWith(inPainter);
    }
}
