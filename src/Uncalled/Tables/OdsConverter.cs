/*
 * Opens the spreadsheet as a zip archive, finds the rows in its content.xml and joins their cells
 * with commas and the rows with line breaks.
 */
using System.IO.Compression;
using System.Xml.Linq;

namespace Fair.Tables;

/// <summary>Turns an OpenDocument spreadsheet into the text of a sheet. Cells go in as they are, without quotes.</summary>
public static class OdsConverter
{
    private static readonly XNamespace table = "urn:oasis:names:tc:opendocument:xmlns:table:1.0";
    private static readonly XNamespace text = "urn:oasis:names:tc:opendocument:xmlns:text:1.0";

    public static string ConvertToCsv(string odsFilePath)
    {
        using var archive = ZipFile.OpenRead(odsFilePath);
        var content = archive.GetEntry("content.xml") ?? throw new InvalidDataException($"{odsFilePath} has no content.xml");
        using var stream = content.Open();
        var rows = XDocument.Load(stream).Descendants(table + "table-row");
        return string.Join("\r\n", rows.Select(row => string.Join(',', ParseCells(row))));
    }

    /// <summary>
    /// Equal neighbours are stored as one cell with a count, so a cell "5" repeated 3 times gives
    /// 5, 5, 5. A cell without a paragraph gives an empty string, which keeps later columns in
    /// place.
    /// </summary>
    public static IEnumerable<string> ParseCells(XElement row)
        => row.Descendants(table + "table-cell").SelectMany(cell => Enumerable.Repeat(
            cell.Element(text + "p")?.Value ?? "", (int?)cell.Attribute(table + "number-columns-repeated") ?? 1));
}
