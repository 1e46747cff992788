namespace Fair.Game.Popups;

/// <summary>A large white line to write in.</summary>
public sealed class WideField(string hint, TextStyle style, int mostCharacters = int.MaxValue) : TextField(style, hint, mostCharacters)
{
    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 46, Colors.White, Colors.Ink, 6).DrawWith(inPainter);
        base.OnDraw(inPainter);
    }
}
