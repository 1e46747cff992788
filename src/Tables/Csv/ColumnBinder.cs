namespace Fair.Tables.Csv;

/// <summary>Remembers under which header cells a column stands in one sheet.</summary>
internal sealed class ColumnBinder(Column inColumn)
{
    private readonly ColumnBinder[] children = [.. inColumn.Children.Select(child => new ColumnBinder(child))];

    public Column Column => inColumn;

    /// <summary>The first cell and the one after the last; null while unbound.</summary>
    public (int Start, int End)? Range { get; private set; }

    public bool IsBindCompleted => Range is not null;

    public IEnumerable<ColumnBinder> Flatten => children.SelectMany(child => child.Flatten).Prepend(this);

    /// <summary>Takes the header cells from <paramref name="position"/> on that belong to this column, and moves to the last of them.</summary>
    public bool TryConsumeHeader(string[] header, ref int position)
    {
        if (IsBindCompleted) return false;
        int start = position;
        if (children.Length == 0)
        {
            if (header[position] != inColumn.Name) return false;
        }
        else
        {
            string[] rest = header[start..];
            int taken = 0;
            while (taken < rest.Length && TryConsumeByChild(rest, ref taken)) taken++;
            if (taken == 0) return false;
            position += taken - 1;
            if (inColumn.IsArray) position += CountRepeats(rest, taken);
        }
        Range = (start, position + 1);
        return true;
    }

    /// <summary>Gives the row what its cells say of this column. A column that the sheet lacks leaves it as it is.</summary>
    public void BindValue(object inRow, string[] inCells, DiagnasticReporter inReporter)
    {
        if (Range is var (start, _)) inColumn.Setter(inRow, inCells[start], inReporter);
    }

    private bool TryConsumeByChild(string[] header, ref int position)
    {
        foreach (var child in children)
            if (child.TryConsumeHeader(header, ref position)) return true;
        return false;
    }

    /// <summary>An array may repeat its header cells; the repetitions belong to it too.</summary>
    private static int CountRepeats(string[] header, int inSize)
    {
        int end = inSize;
        while (end + inSize <= header.Length && header.AsSpan(end, inSize).SequenceEqual(header.AsSpan(0, inSize))) end += inSize;
        return end - inSize;
    }
}
