/*
 * A tab with a lock and a title on a dull box; it only looks closed, and what a touch does is left
 * to the OnClick its owner sets.
 */
namespace Fair.Game.Lobby;

/// <summary>A page that cannot be opened yet.</summary>
public sealed class LockedTab : Button
{
    public LockedTab(string title)
    {
        Padding = new Sides(16, 0);
        Add(new Row(gap: 16) { new Image(Icons.Lock, 50), new Label(title, Lettering.Button.In(Colors.Of(0xF0E4D0))) });
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 28, Colors.Of(0xB9A58A), Colors.Ink).DrawWith(inPainter);
}
