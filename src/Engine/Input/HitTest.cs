/*
 * Walks down the node tree, carrying the place into each node's own measures, and asks the
 * children before the node itself, the last drawn first.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>Finds what the pointer meets, from front to back in the order of drawing.</summary>
internal static class HitTest
{
    public static Widget? Find(Node inNode, Vector2 inPlace)
    {
        // A node scaled to zero has no inverse and cannot be met, nor can its children.
        if (!inNode.IsLive || inNode.Alpha <= 0 || !Matrix3x2.Invert(inNode.LocalMatrix, out var inverse)) return null;
        var place = Vector2.Transform(inPlace, inverse);
        var widget = inNode as Widget;
        // Children reaching beyond a clipping widget cannot be met there.
        if (widget is { IsClipping: true } && !widget.Covers(place)) return null;
        var list = inNode.DrawList;
        for (int i = list.Count - 1; i >= 0; i--)
            if (Find(list[i], place) is { } found) return found;
        return widget is { IsTouchable: true } && widget.Covers(place) ? widget : null;
    }
}
