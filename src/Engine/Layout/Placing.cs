using System.Numerics;

namespace Fair.Engine;

/// <summary>Places a widget within a nested expression: <c>new Image("coin").At(24, 40)</c>.</summary>
public static class Placing
{
    /// <summary>At a distance from the upper left corner of the box it stands in.</summary>
    public static T At<T>(this T inWidget, float inX, float inY) where T : Widget => inWidget.Anchored(eAlign.Start, eAlign.Start, inX, inY);

    public static T At<T>(this T inWidget, float inX, float inY, float inWidth, float inHeight) where T : Widget =>
        inWidget.At(inX, inY).Sized(inWidth, inHeight);

    /// <summary>At a side, a corner or the middle of the box, shifted from there.</summary>
    public static T Anchored<T>(this T inWidget, eAlign inAlignX, eAlign inAlignY, float inX = 0, float inY = 0) where T : Widget
    {
        (inWidget.AlignX, inWidget.AlignY, inWidget.Position) = (inAlignX, inAlignY, new Vector2(inX, inY));
        return inWidget;
    }

    public static T Sized<T>(this T inWidget, float inWidth, float inHeight) where T : Widget
    {
        (inWidget.Width, inWidget.Height) = (inWidth, inHeight);
        return inWidget;
    }

    /// <summary>Takes a share of the room that is left over in a row or column.</summary>
    public static T Growing<T>(this T inWidget, float inShare = 1) where T : Widget
    {
        inWidget.Grow = inShare;
        return inWidget;
    }

    /// <summary>Takes the whole box it stands in.</summary>
    public static T Filling<T>(this T inWidget) where T : Widget => inWidget.Anchored(eAlign.Fill, eAlign.Fill);

    /// <summary>Puts these into it, for widgets of which more is set in the same expression: <c>new Button { OnClick = Go }.Holding(icon, label)</c></summary>
    public static T Holding<T>(this T inWidget, params ReadOnlySpan<Node> inChildren) where T : Widget
    {
        inWidget.Add(inChildren);
        return inWidget;
    }
}
