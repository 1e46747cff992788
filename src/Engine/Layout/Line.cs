/*
 * Lays out active child widgets along one axis, for rows and columns alike. The code reckons with
 * X as the length and Y as the breadth, and Turned swaps them on the way in and out when the line
 * runs down. Arranging measures the children again, then hands the length left over to those that
 * grow, or uses it to pack the line.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>Widgets one after another, across or down.</summary>
public abstract class Line : Widget
{
    private readonly bool isDown;
    /// <summary>
    /// MeasureChildren fills this anew, and ArrangeContent reads the lengths from it right
    /// afterwards.
    /// </summary>
    private readonly List<(Widget Child, float Length)> shown = [];
    private readonly eAlign pack; // where they gather when the line is longer than they need
    private float gap;
    private eAlign align;

    private protected Line(bool isDown, float gap, Sides padding, eAlign align, eAlign pack)
    {
        (this.isDown, this.gap, this.align, this.pack) = (isDown, gap, align, pack);
        Padding = padding;
    }

    /// <summary>Between two neighbours.</summary>
    public float Gap
    {
        get => gap;
        set => Change(ref gap, value);
    }

    /// <summary>How the children stand across the line.</summary>
    public eAlign Align
    {
        get => align;
        set => Change(ref align, value);
    }

    protected override Vector2 MeasureContent(Vector2 inRoom)
    {
        var (length, growing, breadth) = MeasureChildren(Turned(inRoom - Padding.Sum));
        return Turned(new Vector2(length + growing, breadth)) + Padding.Sum;
    }

    protected override void ArrangeContent()
    {
        var room = Turned(Size - Padding.Sum);
        // This must come before the sum below, because the measuring refills the list. The rest is
        // negative when the fixed children and gaps need more than there is.
        float rest = room.X - MeasureChildren(room).Fixed;
        float shares = shown.Sum(static each => each.Child.Grow);
        // Growing children use up the rest, so packing matters only without them. A negative rest
        // with Center lets the line stick out equally at both ends.
        float at = shares > 0 ? 0 : pack switch { eAlign.Center => rest / 2, eAlign.End => rest, _ => 0 };
        foreach (var (child, wish) in shown)
        {
            bool isGrowing = child.Grow > 0;
            // With a rest of 90, children that grow by 1 and 2 get 30 and 60; with no rest they
            // get 0.
            float length = isGrowing ? MathF.Max(0, rest) * child.Grow / shares : wish;
            var box = new Area(Padding.Corner + Turned(new Vector2(at, 0)), Turned(new Vector2(length, room.Y)));
            var along = isGrowing ? eAlign.Fill : eAlign.Start;
            child.ArrangeIn(box, isDown ? align : along, isDown ? along : align);
            at += length + gap;
        }
    }

    /// <summary>The length of what is fixed with all gaps, what the growing ones would like on top, and the breadth of the broadest.</summary>
    private (float Fixed, float Growing, float Breadth) MeasureChildren(Vector2 inRoom)
    {
        shown.Clear();
        foreach (var child in Children)
            if (child is Widget { IsActive: true } widget) shown.Add((widget, 0));
        float gaps = gap * Math.Max(0, shown.Count - 1);
        // Fixed children come first, so that growing ones are measured in the room these leave.
        // Both passes carry the length on, which is why the fixed part is subtracted below.
        var (length, breadth) = MeasureThose(isGrowing: false, inRoom, gaps);
        var (growing, other) = MeasureThose(isGrowing: true, inRoom, length);
        return (length, growing - length, MathF.Max(breadth, other));
    }

    private (float Length, float Breadth) MeasureThose(bool isGrowing, Vector2 inRoom, float inTaken)
    {
        float breadth = 0;
        for (int i = 0; i < shown.Count; i++)
        {
            var child = shown[i].Child;
            if (child.Grow > 0 != isGrowing) continue;
            // Room shrinks from child to child: of 100 with 10 for gaps, the first is offered 90,
            // and after it takes 30 the next is offered 60.
            var size = Turned(child.Measure(Turned(new Vector2(MathF.Max(0, inRoom.X - inTaken), inRoom.Y))));
            shown[i] = (child, size.X);
            inTaken += size.X;
            breadth = MathF.Max(breadth, size.Y);
        }
        return (inTaken, breadth);
    }

    /// <summary>
    /// Swapping twice gives the vector back, so the same method serves both directions.
    /// </summary>
    private Vector2 Turned(Vector2 inVector) => isDown ? new Vector2(inVector.Y, inVector.X) : inVector;
}
