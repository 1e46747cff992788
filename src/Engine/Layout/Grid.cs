/*
 * Lays out active child widgets row by row in cells of one common size. Measuring and arranging
 * both ask Cell for the largest wish among them. Arranging then replaces the cell's width, so that
 * the columns fill the box.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>Widgets in rows of equal cells, as large as the largest of them. A last row that is not full stands in the middle or at the start.</summary>
public class Grid : Widget
{
    private readonly int columns;
    private readonly Vector2 gap;
    private readonly eAlign align;

    public Grid(int columns, float gap = 0, Sides padding = default, eAlign align = eAlign.Start)
    {
        (this.columns, this.gap, this.align) = (columns, new Vector2(gap), align);
        Padding = padding;
    }

    protected override Vector2 MeasureContent(Vector2 inRoom)
    {
        int count = Shown().Count();
        // Rounds the rows up: 7 children in 3 columns need 3 rows, and none need 0.
        var counts = new Vector2(Math.Min(count, columns), (count + columns - 1) / columns);
        return counts * (Cell(inRoom) + gap) - (count > 0 ? gap : Vector2.Zero) + Padding.Sum;
    }

    protected override void ArrangeContent()
    {
        var shown = Shown().ToList();
        // Fewer children than columns share the whole width; the clamp also avoids dividing by
        // zero in an empty grid.
        var cell = Cell(Size) with { X = (Size.X - Padding.Sum.X + gap.X) / Math.Clamp(shown.Count, 1, columns) - gap.X };
        for (int i = 0; i < shown.Count; i++)
        {
            // With 7 children in 3 columns the last row lacks 2, so its child moves right by 1
            // cell.
            int missing = align == eAlign.Center ? columns - Math.Min(columns, shown.Count - i / columns * columns) : 0;
            if (shown.Count < columns) missing = 0;
            var place = new Vector2(i % columns + missing / 2f, i / columns);
            shown[i].ArrangeIn(new Area(Padding.Corner + place * (cell + gap), cell), eAlign.Center, eAlign.Center);
        }
    }

    private Vector2 Cell(Vector2 inRoom)
    {
        // Adding one gap before dividing makes up for the columns having one gap fewer than cells.
        var room = new Vector2((inRoom.X - Padding.Sum.X + gap.X) / columns - gap.X, float.PositiveInfinity);
        return Shown().Aggregate(Vector2.Zero, (most, child) => Vector2.Max(most, child.Measure(room)));
    }

    private IEnumerable<Widget> Shown() => Children.OfType<Widget>().Where(static child => child.IsActive);
}
