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
}
