/*
 * Draws one tab for a road, with a lock shown while isLocked holds; the same isChosen condition
 * steers the label's colour through Follow and the background in OnDraw.
 */
namespace Fair.Game.Lobby;

/// <summary>One of the two roads. The chosen one is raised.</summary>
public sealed class WaveTabButton : Button
{
    private readonly Func<bool> isChosen;
    private readonly Label label;

    public WaveTabButton(string text, Func<bool> isChosen, Func<bool> isLocked)
    {
        this.isChosen = isChosen;
        Name = text;
        Add(new Row(gap: 22, padding: new Sides(24, 0, 24, 8)) { new Image(Icons.Lock, 56).ShowWhile(isLocked), (label = new Label(text, Lettering.Name)) });
        this.Follow(isChosen, (_, chosen) => label.Color = chosen ? Colors.White : Colors.Of(0xAEBBF0));
    }

    protected override void OnDraw(Painter inPainter)
    {
        // The chosen tab fills its whole size and ignores hovering; the other is 4 lower in height
        // and brightens under the pointer.
        if (isChosen()) new ButtonPaint(eButtonKind.Sun, Size, 32).DrawWith(inPainter);
        else new BoxPaint(Size - new System.Numerics.Vector2(0, 4), 30, State == eButtonState.Hovered ? Colors.Of(0x39449A) : Colors.Of(0x2B3478), Colors.Ink).DrawWith(inPainter);
    }
}
