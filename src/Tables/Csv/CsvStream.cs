using System.Text;

namespace Fair.Tables.Csv;

/// <summary>
/// Cuts a sheet into lines and rows. The dialect is the game's own: empty lines do not count, a doubled quote stays doubled,
/// and the last cell of a row keeps its quotes.
/// </summary>
public sealed class CsvStream
{
    private readonly List<(string Text, int Number)> lines = [];
    private int linePosition = -1;

    public CsvStream(string sourceText)
    {
        int start = 0, number = 1;
        for (int i = 0; i <= sourceText.Length; i++)
        {
            if (i < sourceText.Length && sourceText[i] is not ('\r' or '\n')) continue;
            if (i > start) lines.Add((sourceText[start..i], number));
            if (i + 1 < sourceText.Length && sourceText[i] == '\r' && sourceText[i + 1] == '\n') i++;
            start = i + 1;
            number++;
        }
    }

    /// <summary>The current line as an editor counts it.</summary>
    public int LineNumber => lines[linePosition].Number;

    /// <summary>Finds the header and stands on it. Header cells know no quotes and keep their blanks.</summary>
    public string[] GetHeaderRow(string firstColumnName)
    {
        linePosition = lines.FindIndex(line => line.Text.Trim().StartsWith(firstColumnName + ",", StringComparison.Ordinal));
        if (linePosition < 0) throw new CsvNotFoundHeaderRowException(StringResources.NotFoundHeaderRowIndex);
        return lines[linePosition].Text.Split(',');
    }

    /// <summary>The next <see cref="Read"/> stands on the given line, counted from 1.</summary>
    public void SetRow(int count) => linePosition = count - 2;

    public bool Read() => ++linePosition < lines.Count;

    /// <summary>The lines as they stand, without the first two and as many more as are to be skipped.</summary>
    public IEnumerable<string> GetRows(int skipRows) => lines.Skip(skipRows + 2).Select(static line => line.Text);

    /// <summary>The cells of the row that begins here. A row with an open quote goes on in the next line.</summary>
    public string[] GetRowData(DiagnasticReporter inReporter)
    {
        var row = new StringBuilder(lines[linePosition].Text);
        int firstLine = LineNumber;
        int quotes = lines[linePosition].Text.Count(c => c == '"');
        while (quotes % 2 != 0)
        {
            if (linePosition + 1 == lines.Count)
            {
                inReporter.Report(string.Format(StringResources.UnclosedQuotes, firstLine));
                break;
            }
            string next = lines[++linePosition].Text;
            quotes += next.Count(c => c == '"');
            row.Append('\n').Append(next);
        }
        return Split(row.ToString(), inReporter);
    }

    private static string[] Split(string row, DiagnasticReporter inReporter)
    {
        var cells = new List<string>();
        int start = 0;
        bool isQuoted = false;
        for (int i = 0; i < row.Length; i++)
        {
            if (i == start && row[i] == ' ') start++;
            else if (isQuoted && row[i] == '\\' && i + 1 < row.Length && row[i + 1] == '"') i++;
            else if (row[i] == '"') isQuoted = !isQuoted;
            else if (row[i] == ',' && !isQuoted)
            {
                cells.Add(Unquote(row[start..i]));
                start = i + 1;
            }
        }
        cells.Add(row[start..]);
        if (isQuoted) inReporter.Report(StringResources.InvalidFormat);
        return [.. cells];
    }

    private static string Unquote(string cell)
    {
        int first = cell.IndexOf('"');
        return first < 0 ? cell : cell[(first + 1)..cell.LastIndexOf('"')];
    }
}
