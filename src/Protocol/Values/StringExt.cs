/*
 * Parses with the invariant culture, so that a text reads the same on every machine, and turns
 * failure into a fallback value instead of an exception.
 */
using System.Globalization;

namespace Fair.Protocol;

/// <summary>What a text says as another type. A text that says nothing of the kind gives 0, false or nothing.</summary>
public static class StringExt
{
    /// <summary>
    /// Admits a point, an exponent and thousands commas: "1,234.5" gives 1234.5, while AsInt turns
    /// "1,234" into 0.
    /// </summary>
    private const NumberStyles NUMBER = NumberStyles.Float | NumberStyles.AllowThousands;

    /// <summary>
    /// A number too large for the type also gives 0.
    /// </summary>
    public static int AsInt(this string? text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int v) ? v : 0;
    public static long AsLong(this string? text) => long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long v) ? v : 0;
    public static float AsFloat(this string? text) => float.TryParse(text, NUMBER, CultureInfo.InvariantCulture, out float v) ? v : 0;
    public static double AsDouble(this string? text) => double.TryParse(text, NUMBER, CultureInfo.InvariantCulture, out double v) ? v : 0;

    /// <summary>
    /// Whatever is not ruled out here counts as true, even "no" or "0.0".
    /// </summary>
    public static bool AsBoolean(this string? text) =>
        !string.IsNullOrEmpty(text) && text != "0" && !text.Equals("false", StringComparison.OrdinalIgnoreCase);

    public static byte[]? AsBinary(this string? text)
    {
        if (text == null) return null;
        // Four Base64 characters hold at most three bytes; the spare three cover a remainder of
        // the division.
        byte[] bytes = new byte[text.Length / 4 * 3 + 3];
        return Convert.TryFromBase64String(text, bytes, out int length) ? bytes[..length] : null;
    }
}
