namespace Fair.Game.Look;

public static class FurtherScrolling
{
    /// <summary>Brings one of these into view, by its top or by its middle.</summary>
    public static void UpdateScrollRectPosVertical(
        this ScrollView scrollRect, IReadOnlyList<Widget> candidateList, int index, bool anchorLeftTop, float delay, Ease? ease = null) =>
        scrollRect.UpdateScrollRectPosVertical(candidateList[index], anchorLeftTop, delay, ease);

    /// <inheritdoc cref="UpdateScrollRectPosVertical(ScrollView, IReadOnlyList{Widget}, int, bool, float, Ease?)"/>
    public static void UpdateScrollRectPosVertical(this ScrollView scrollRect, Widget targetRectTrans, bool anchorLeftTop, float delay, Ease? ease = null) =>
        scrollRect.ScrollTo(targetRectTrans, (start, item, _) => start.Y + (anchorLeftTop ? 0 : item.Y / 2), delay, ease);

    /// <summary>The end of the item comes to the middle of a list that runs across.</summary>
    public static void UpdateScrollRectPosHorizontal(this ScrollView scrollRect, Widget content, int index, float delay = 0, Ease? ease = null) =>
        scrollRect.ScrollTo(ItemOf(content, index), static (start, item, view) => start.X + item.X - view.X / 2, delay, ease);

    /// <summary>Brings the middle of the item to the top.</summary>
    public static void UpdateScrollRectPosVertical(this ScrollView scrollRect, Widget content, int index, float delay = 0, Ease? ease = null) =>
        scrollRect.UpdateScrollRectPosVertical(ItemOf(content, index), anchorLeftTop: false, delay, ease);

    /// <summary>The end of the item comes to the bottom of the view.</summary>
    public static void ScrollVertical(this ScrollView scrollRect, Widget content, int index, float delay = 0, Ease? ease = null) =>
        scrollRect.ScrollTo(ItemOf(content, index), static (start, item, view) => start.Y + item.Y - view.Y, delay, ease);

    private static Widget ItemOf(Widget inContent, int inIndex) => inContent.Children.OfType<Widget>().Where(static child => child.IsActive).ElementAt(inIndex);
}
