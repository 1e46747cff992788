/*
 * Looks through each file of a folder for slips in its form: a name that matches no property of
 * NollvikTableData, rows of uneven width and leftover quotes. Findings are yielded lazily, in
 * order of path.
 */
using Fair.Tables.Csv;

namespace Fair.Tables.Lint;

/// <summary>What the reader forgives, but nobody means.</summary>
internal static class SheetForm
{
    public static IEnumerable<Finding> Check(string inFolder)
    {
        var sheets = typeof(NollvikTableData).GetProperties().Select(sheet => sheet.Name).ToHashSet();
        foreach (string path in Directory.GetFiles(inFolder).Order())
        {
            string file = Path.GetFileName(path);
            if (!sheets.Contains(Path.GetFileNameWithoutExtension(path))) yield return new Finding(file, 1, "no such sheet");

            var stream = new CsvStream(File.ReadAllText(path));
            stream.SetRow(1);
            int width = -1;
            while (stream.Read())
            {
                int line = stream.LineNumber;
                // The reporter is dropped after the call, so anything the reader reports doesn't
                // become a finding here.
                string[] cells = stream.GetRowData(new DiagnasticReporter());
                // The first row read sets the width for the rest.
                if (width < 0) width = cells.Length;
                if (cells.Length != width) yield return new Finding(file, line, $"{cells.Length} cells under a header of {width}");
                if (cells[^1].Contains('"')) yield return new Finding(file, line, "the last cell keeps its quotes");
            }
        }
    }
}
