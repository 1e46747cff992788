namespace Fair.Game.Popups;

/// <summary>A large line for a name, with room for its count at the right.</summary>
public sealed class NameField : TextField
{
    public NameField() : base(Lettering.Title.Plain().In(Colors.Ink), Texts.LobbyNameHint) => Padding = new Sides(44, 0, 130, 0);

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 44, Colors.White, Colors.Ink, 6).DrawWith(inPainter);
        base.OnDraw(inPainter);
    }
}
