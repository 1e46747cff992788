using System.Globalization;
using System.Text.RegularExpressions;

namespace Fair.Tables;

public static partial class TextFormat
{
    /// <summary>
    /// Puts values into a text. A text whose placeholders do not fit gets as many as there are: a slip in a translation
    /// must not stop the game. What a value says is never read as a placeholder.
    /// </summary>
    public static string SafeFormat(this string value, params object?[] param)
    {
        return TryFormat(value, param) ?? Placeholder().Replace(value, match
            => int.Parse(match.Groups[1].Value) is var index && index >= param.Length ? match.Value
                : TryFormat($"{{0{match.Groups[2].Value}}}", param[index]) ?? TryFormat("{0}", param[index])!);
    }

    private static string? TryFormat(string inText, params object?[] inValues)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, inText, inValues);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    [GeneratedRegex(@"\{(\d{1,2})([,:][^{}]*)?\}")]
    private static partial Regex Placeholder();
}
