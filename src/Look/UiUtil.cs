using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Brings an item of a list into view: within <c>delay</c> seconds, or at once without any.</summary>
public static class UiUtil
{
    /// <summary>The item comes to where the first one stands at the beginning.</summary>
    public static void UpdateScrollRectPosVertical(this ScrollView scrollRect, Widget targetRectTrans, float delay = 0, Ease? ease = null) =>
        scrollRect.ScrollTo(targetRectTrans, (start, _, _) => start.Y - scrollRect.Padding.Top, delay, ease);

    /// <param name="inOffset">Where the list must stand, from the item's place in it and the sizes of item and view.</param>
    internal static void ScrollTo(this ScrollView scrollRect, Widget inItem, Func<Vector2, Vector2, Vector2, float> inOffset, float delay, Ease? ease)
    {
        scrollRect.Stage?.LayOut(); // the list may have been filled just now
        var start = new Vector2(scrollRect.Offset);
        for (Node? node = inItem; node != scrollRect && node != null; node = node.Parent) start += (node as Widget)?.Bounds.Corner ?? node.Position;
        float end = Math.Clamp(inOffset(start, inItem.Size, scrollRect.Size), 0, scrollRect.Longest);
        if (delay > 0) scrollRect.Count(scrollRect.Offset, end, delay, offset => scrollRect.Offset = offset, ease);
        else scrollRect.Offset = end;
    }
}
