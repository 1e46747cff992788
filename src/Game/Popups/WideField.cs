namespace Fair.Game.Popups;

/// <summary>A large line to write in.</summary>
public sealed class WideField(string hint, TextStyle style, int mostCharacters = int.MaxValue) : TextField(style, hint, mostCharacters)
{
    public Shade Ground { get; init; } = Colors.White;

    /// <summary>The back key leaves the line and goes on to the popup, unless it belonged to an input method.</summary>
    protected override bool HandleKey(KeyPressed inKey) => base.HandleKey(inKey) && (inKey.Key != eKey.Escape || IsFocused);

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 46, Ground, Colors.Ink, 6).DrawWith(inPainter);
        base.OnDraw(inPainter);
    }
}
