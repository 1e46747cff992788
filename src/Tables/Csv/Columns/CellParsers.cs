using System.Globalization;

namespace Fair.Tables.Csv;

/// <summary>The value of a cell, or null if it has none.</summary>
internal delegate object? CellParser(string inCell);

/// <summary>What the cells of each type may hold. An empty cell is zero, false or the empty text.</summary>
internal static class CellParsers
{
    private const NumberStyles WHOLE = NumberStyles.AllowLeadingSign | NumberStyles.AllowThousands;
    private const DateTimeStyles UTC = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
    private static readonly CultureInfo plain = CultureInfo.InvariantCulture;

    private static readonly Dictionary<Type, CellParser> cellParsers = new()
    {
        [typeof(string)] = cell => cell,
        [typeof(int)] = cell => cell == "" ? 0 : int.TryParse(cell.Replace("\"", ""), WHOLE, plain, out int value) ? value : null,
        [typeof(long)] = cell => cell == "" ? 0L : long.TryParse(cell.Replace("\"", ""), WHOLE, plain, out long value) ? value : null,
        [typeof(float)] = cell => cell == "" ? 0f
            : float.TryParse(cell, WHOLE | NumberStyles.AllowDecimalPoint, plain, out float value) && float.IsFinite(value) ? value : null,
        [typeof(bool)] = cell => cell.ToLowerInvariant() switch { "" or "0" or "false" => false, "1" or "true" => true, _ => null },
        [typeof(DateTime)] = cell => cell is "" or "-" ? default(DateTime)
            : DateTime.TryParse(cell.Replace("\"", ""), plain, UTC, out var value) ? value : null,
    };

    public static CellParser? ForCell(Type inType)
        => inType.IsEnum ? cell => ParseMember(inType, cell.Trim())
            : cellParsers.GetValueOrDefault(inType);

    /// <summary>Whole numbers within an array have no thousands separators: "1,2,3" there is a wrong separator, not 123.</summary>
    public static CellParser ForItem(Type inType)
        => inType == typeof(int) ? item => int.TryParse(item, NumberStyles.Integer, plain, out int value) ? value : null
            : inType == typeof(long) ? item => long.TryParse(item, NumberStyles.Integer, plain, out long value) ? value : null
            : ForCell(inType) ?? (_ => null);

    private static object? ParseMember(Type inType, string inName) => Enum.TryParse(inType, inName, out object? value) ? value : null;
}
