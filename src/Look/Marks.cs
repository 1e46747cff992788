namespace Fair.Game.Look;

public static class Marks
{
    /// <summary>Sets a mark, or a red dot that follows others, half over the upper right corner: <c>new FairButton(…).Marked(dot = new Mark())</c>.</summary>
    public static Overlay Marked(this Widget inWidget, Widget inMark) => new()
    {
        inWidget.Filling(),
        inMark.Anchored(eAlign.End, eAlign.Start, 12, -10),
    };
}
