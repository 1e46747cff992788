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
        try
        {
            return string.Format(CultureInfo.InvariantCulture, value, param);
        }
        catch (FormatException)
        {
            return Placeholder().Replace(value, match
                => int.TryParse(match.Groups[1].Value, out int index) && index < param.Length
                    ? Convert.ToString(param[index], CultureInfo.InvariantCulture) ?? "" : match.Value);
        }
    }

    [GeneratedRegex(@"\{(\d+)\}")]
    private static partial Regex Placeholder();
}
