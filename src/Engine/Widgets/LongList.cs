using System.Numerics;

namespace Fair.Engine;

/// <summary>A list of any length that needs only as many rows as are seen: a row that leaves at one end is filled anew at the other.</summary>
public sealed class LongList<TItem, TRow> : ScrollView where TRow : Widget
{
    private readonly Func<TRow> make;
    private readonly Action<TRow, TItem> fill;
    private readonly float step;
    private readonly Dictionary<int, TRow> shown = [];
    private readonly Stack<TRow> spare = new();
    private IReadOnlyList<TItem> items = [];

    /// <param name="height">Of each row; its width in a list that goes across.</param>
    /// <param name="make">Makes an empty row.</param>
    /// <param name="fill">Shows an item in a row that may have shown another.</param>
    public LongList(float height, Func<TRow> make, Action<TRow, TItem> fill, float gap = 0, bool isAcross = false) : base(isAcross)
    {
        (this.make, this.fill, step, RowHeight, Gap) = (make, fill, height + gap, height, gap);
    }

    public float RowHeight { get; }

    public float Gap { get; }

    /// <summary>Setting it, also to the same list after a change in it, fills all rows anew.</summary>
    public IReadOnlyList<TItem> Items
    {
        get => items;
        set
        {
            items = value;
            foreach (var row in shown.Values) PutAside(row);
            shown.Clear();
            InvalidateLayout();
        }
    }

    /// <summary>Shows in every row that is seen what its item says now.</summary>
    public void Refresh()
    {
        foreach (var (index, row) in shown) fill(row, items[index]);
    }

    /// <summary>The rows are placed one by one.</summary>
    private protected override Widget? Content => null;

    protected override float ContentLength => items.Count == 0 ? 0 : items.Count * step - Gap + Along(Padding.Sum);

    /// <summary>The row that shows an item, while it is seen.</summary>
    public TRow? RowOf(int inIndex) => shown.GetValueOrDefault(inIndex);

    protected override Vector2 MeasureContent(Vector2 inRoom)
    {
        var all = new Vector2(float.IsFinite(inRoom.X) ? inRoom.X : 0, float.IsFinite(inRoom.Y) ? inRoom.Y : 0);
        return IsAcross ? all with { X = MathF.Min(inRoom.X, ContentLength) } : all with { Y = MathF.Min(inRoom.Y, ContentLength) };
    }

    protected override void ArrangeContent() => Scroll(Offset);

    private protected override void Scroll(float inOffset)
    {
        base.Scroll(inOffset);
        float start = Along(Padding.Corner);
        int first = Math.Max(0, (int)((Offset - start) / step));
        int last = Math.Min(items.Count - 1, (int)((Offset - start + Length) / step));
        foreach (int index in shown.Keys.Where(index => index < first || index > last).ToArray())
        {
            shown.Remove(index, out var row);
            PutAside(row!);
        }
        for (int i = first; i <= last; i++)
        {
            if (!shown.TryGetValue(i, out var row)) shown[i] = row = Take(items[i]);
            var room = Size - Padding.Sum;
            var size = IsAcross ? room with { X = RowHeight } : room with { Y = RowHeight };
            float place = i * step - Offset;
            row.Measure(size);
            row.Arrange(new Area(Padding.Corner + (IsAcross ? new Vector2(place, 0) : new Vector2(0, place)), size));
        }
    }

    /// <summary>It places its rows itself; they are nobody else's concern.</summary>
    private protected override void OnContentChanged() { }

    private TRow Take(TItem inItem)
    {
        if (spare.TryPop(out var row)) row.IsActive = true;
        else Add(row = make());
        fill(row, inItem);
        return row;
    }

    private void PutAside(TRow inRow)
    {
        inRow.IsActive = false;
        spare.Push(inRow);
    }
}
