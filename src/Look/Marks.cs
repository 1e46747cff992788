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

    /// <summary>A red dot while there is news: <c>new FairButton(…).Marked(mails.AreNew)</c></summary>
    public static Overlay Marked(this Widget inWidget, Reactive<bool> inNews) => inWidget.Marked(new Mark().ShowWhile(inNews));

    /// <summary>For units and artifacts: 1 is new and shows a red dot, 2 and more can be raised and shows an arrow.</summary>
    public static Overlay Marked(this Widget inWidget, Reactive<int> inNews) => inWidget.Marked(new Overlay
    {
        new Mark().Follow(inNews, static (dot, news) => dot.IsActive = news == 1),
        Mark.Arrow().Follow(inNews, static (arrow, news) => arrow.IsActive = news > 1),
    });
}
