/*
 * Reads single values for the rest of the reader: colours, transforms, words and numbers. A
 * missing attribute gives the default, the identity or an empty array, while one that cannot be
 * read throws the exception built by Refuse. Numbers are parsed in the invariant culture, so 0.5
 * means the same on every machine.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Fair.Engine;

internal sealed partial class SvgReader
{
    /// <summary>
    /// TryParse would also take hex digits without the #, hence the check before it. Named colours
    /// such as red are refused.
    /// </summary>
    private SKColor Colour(XElement inElement, string inValue) =>
        inValue.StartsWith('#') && SKColor.TryParse(inValue, out var colour) ? colour : throw Refuse(inElement, $"\"{inValue}\" is not a colour like #RRGGBB");

    private SKMatrix Transform(XElement inElement)
    {
        var matrix = SKMatrix.Identity;
        string text = inElement.Attribute("transform")?.Value ?? "";
        // Splitting at the closing bracket leaves steps such as "translate(10 0": the name before
        // the open bracket, the numbers after it.
        foreach (string step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int open = step.IndexOf('(');
            float[] n = open < 0 ? [] : Numbers(inElement, "transform", step[(open + 1)..]);
            var next = (open < 0 ? step : step[..open].Trim(), n.Length) switch
            {
                ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
                ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
                ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
                ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
                ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
                ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
                ("matrix", 6) => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw Refuse(inElement, $"the transform \"{text}\" is not understood"),
            };
            // The step written last acts on a point first: with "translate(10 0) scale(2)", x = 3
            // becomes 6 and then 16.
            matrix = matrix.PreConcat(next);
        }
        return matrix;
    }

    private T Word<T>(XElement inElement, string inName, T inDefault) where T : struct, Enum =>
        inElement.Attribute(inName) is not { } attribute ? inDefault
        : Enum.TryParse(attribute.Value, ignoreCase: true, out T word) ? word
        : throw Refuse(inElement, $"{inName}=\"{attribute.Value}\" is not understood");

    /// <summary>
    /// Inherit passes the parent's value as the default, which is how numbers are handed down. A
    /// unit, as in 10px, is refused.
    /// </summary>
    private float Number(XElement inElement, string inName, float inDefault) =>
        inElement.Attribute(inName) is not { } attribute ? inDefault
        : float.TryParse(attribute.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) ? number
        : throw Refuse(inElement, $"{inName}=\"{attribute.Value}\" is not a number");

    private float[] Numbers(XElement inElement, string inName, string? inText = null)
    {
        string[] words = (inText ?? inElement.Attribute(inName)?.Value ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        float[] numbers = new float[words.Length];
        for (int i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i])) throw Refuse(inElement, $"\"{words[i]}\" in {inName} is not a number");
        return numbers;
    }

    /// <summary>
    /// Returned rather than thrown, so that callers can throw it within an expression. The line
    /// number is there because Read parses with SetLineInfo.
    /// </summary>
    private InvalidDataException Refuse(XElement inElement, string inReason) =>
        new($"{inFile}, line {((IXmlLineInfo)inElement).LineNumber}: {inReason}");
}
