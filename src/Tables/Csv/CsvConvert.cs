using System.Collections.Concurrent;

namespace Fair.Tables.Csv;

/// <summary>Turns the text of a sheet into rows.</summary>
public static class CsvConvert
{
    private static readonly ConcurrentDictionary<Type, IReadOnlyList<Column>> columnsByType = new();

    /// <summary>Bad cells and short rows are reported and reading goes on, so that one load shows them all.</summary>
    /// <exception cref="CsvConvertException">There is no header, or it does not match the row class.</exception>
    public static SheetRows<T> DeserializeArray<T>(string value, DiagnasticReporter inReporter, CsvSerializerSettings? settings = null)
        where T : class, new()
    {
        settings ??= new CsvSerializerSettings();
        var stream = new CsvStream(value);
        string[] header = stream.GetHeaderRow(settings.FirstColumnName);
        inReporter.At(stream.LineNumber);
        var model = new DataModel(typeof(T), columnsByType.GetOrAdd(typeof(T), type => ColumnFactory.CreateAll(type, null)));
        model.BindColumnIndex(header, settings);

        var rows = new List<T>();
        var lines = new List<int>();
        stream.SetRow(settings.DataStartLine);
        while (stream.Read())
        {
            int line = stream.LineNumber;
            inReporter.At(line);
            string[] cells = stream.GetRowData(inReporter);
            if (model.ReadRow<T>(cells, inReporter) is not { } row) continue;
            rows.Add(row);
            lines.Add(line);
        }
        return new SheetRows<T>([.. rows], [.. lines]);
    }
}
