namespace Fair.Tables.Csv;

public sealed record CsvSerializerSettings
{
    public EMissingMemberHandling MissingMemberHandling { get; init; }

    /// <summary>The header is the line that begins with this name.</summary>
    public string FirstColumnName { get; init; } = "Id";

    /// <summary>Marks header cells of columns that only people read.</summary>
    public string SkipColumnPrefix { get; init; } = "~";

    /// <summary>Goes along with the others; the layout of all sheets says where data begins.</summary>
    public int SkipRowsAfterHeaderRow { get; init; } = 1;

    public int DataStartLine { get; init; } = NollvikTableSetting.DataStartLine;
}
