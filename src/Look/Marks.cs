namespace Fair.Game.Look;

public static class Marks
{
    /// <summary>Sets a mark half over the upper right corner, for as long as this is true: <c>new FairButton(…).Marked(() => Hub.RedDots.Shop)</c>.</summary>
    public static Overlay Marked(this Widget inWidget, Func<bool> inIsOn) => inWidget.Marked(new Mark().ShowWhile(inIsOn));

    /// <summary>The same for a mark of its own, or a red dot that follows others: <c>new FairButton(…).Marked(dot = new Mark())</c>.</summary>
    public static Overlay Marked(this Widget inWidget, Widget inMark) => new()
    {
        inWidget.Filling(),
        inMark.Anchored(eAlign.End, eAlign.Start, 12, -10),
    };
}
