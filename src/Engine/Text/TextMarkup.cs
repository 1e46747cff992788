using System.Text;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Takes the colour spans out of a text: <c>&lt;color=#FFC93C&gt;gold&lt;/color&gt;</c>. Anything else in angle brackets is text.</summary>
internal static class TextMarkup
{
    private const string OPEN = "<color=";
    private const string CLOSE = "</color>";

    /// <returns>The text as it is read, and the colours with the places where each begins; null is the style's own.</returns>
    public static (string Text, List<(int From, SKColor? Color)> Colors) Read(string inText)
    {
        var colors = new List<(int, SKColor?)> { (0, null) };
        if (!inText.Contains('<')) return (inText, colors);
        var text = new StringBuilder();
        var open = new Stack<SKColor?>();
        for (int i = 0; i < inText.Length;)
        {
            if (At(CLOSE, i) && open.Count > 0)
            {
                open.Pop();
                colors.Add((text.Length, open.Count > 0 ? open.Peek() : null));
                i += CLOSE.Length;
            }
            else if (At(OPEN, i) && inText.IndexOf('>', i) is var end and > 0 && TryReadColor(inText[(i + OPEN.Length)..end].Trim('"'), out var color))
            {
                open.Push(color);
                colors.Add((text.Length, color));
                i = end + 1;
            }
            else text.Append(inText[i++]);
        }
        return (text.ToString(), colors);

        bool At(string inTag, int inIndex) => string.CompareOrdinal(inText, inIndex, inTag, 0, inTag.Length) == 0;
    }

    /// <summary>In texts how much is seen through comes last, #RRGGBBAA; the parser wants it first.</summary>
    private static bool TryReadColor(string inText, out SKColor outColor) =>
        SKColor.TryParse(inText is ['#', .. { Length: 8 } digits] ? $"#{digits[6..]}{digits[..6]}" : inText, out outColor);
}
