/*
 * Matches the header of one sheet to the columns of a row class, then fills rows from the cells
 * below it. BindColumnIndex must run first: it ties the binders to header positions and sets the
 * width against which ReadRow checks each row. A header that does not match can end the whole read
 * with an exception, while a short row costs only that row.
 */
namespace Fair.Tables.Csv;

/// <summary>Joins the columns of a row class to the header of one sheet.</summary>
internal sealed class DataModel(Type inRowType, IReadOnlyList<Column> inColumns)
{
    /// <summary>
    /// CsvConvert caches the columns by row type, so what holds for one sheet only is kept in
    /// binders made anew for this model.
    /// </summary>
    private readonly ColumnBinder[] binders = [.. inColumns.Select(column => new ColumnBinder(column))];
    private int width;

    public void BindColumnIndex(string[] header, CsvSerializerSettings settings)
    {
        var remaining = binders.ToList();
        var unmatched = new List<string>();
        int position = 0;
        for (; position < header.Length && remaining.Count > 0; position++)
        {
            string cell = header[position];
            if (cell.Contains(settings.SkipColumnPrefix, StringComparison.Ordinal)) continue;
            // The binder gets the position by reference and can move it on over further cells; the
            // loop's own step then leads past the last one.
            int taker = remaining.FindIndex(binder => binder.TryConsumeHeader(header, ref position));
            if (taker >= 0) remaining.RemoveAt(taker);
            else unmatched.Add(cell);
        }
        // With every property bound, what is left may be empty: spreadsheets like to end lines in commas.
        unmatched.AddRange(header.Skip(position)
            .Where(cell => cell != "" && !cell.StartsWith(settings.SkipColumnPrefix, StringComparison.Ordinal)));

        string[] unbound = [.. binders.SelectMany(binder => binder.Flatten).Where(b => !b.IsBindCompleted).Select(b => b.Column.FullPath)];
        if (settings.MissingMemberHandling == EMissingMemberHandling.ERROR && unbound.Length + unmatched.Count > 0)
            throw new CsvMissingMemberException(Describe(unbound, unmatched));
        // The least number of cells a row must have: with a width of 5, a row of 4 is reported and
        // dropped, and one of 6 is read.
        width = binders.Max(binder => binder.Range?.End ?? 0);
    }

    /// <summary>None for a row that ends before its last column.</summary>
    public T? ReadRow<T>(string[] inCells, DiagnasticReporter inReporter) where T : class, new()
    {
        if (inCells.Length < width)
        {
            inReporter.Report(string.Format(StringResources.ShortRow, inCells.Length, width));
            return null;
        }
        var row = new T();
        foreach (var binder in binders) binder.BindValue(row, inCells, inReporter);
        return row;
    }

    private string Describe(string[] inUnbound, List<string> inUnmatched)
    {
        string message = string.Format(StringResources.MissingMemberExceptionHeadline, inRowType.Name);
        if (inUnbound.Length > 0)
            message += "\n" + string.Format(StringResources.RemainUnbindedColumn, "\n- " + string.Join(", ", inUnbound));
        if (inUnmatched.Count > 0)
            message += "\n" + string.Format(StringResources.UnexpectedHeader, "\n- " + string.Join(", ", inUnmatched));
        return message;
    }
}
