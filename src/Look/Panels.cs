namespace Fair.Game.Look;

public static class Panels
{
    /// <summary>Sets something on a dark pill, like a cost on a button.</summary>
    public static Panel OnPill(this Widget inWidget, float inOpacity = 0.82f) => new(size => new BoxPaint(size, 999, Colors.Ink.At(inOpacity))) { inWidget };
}
