/*
 * Reads the JSON files in a fixed order, appends one member per named text to a single builder,
 * and writes the result at the very end. A malformed file therefore ends the run with exit code 1
 * and leaves the target file untouched.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Fair.Tables;

// Runs at the build of Tables: gives every named text of content/texts a member of Texts.
// Arguments: the folder of the texts, the file to write.

var code = new StringBuilder("""
    // Written by src/Tables.Names from content/texts.
    #nullable enable
    namespace Fair.Tables;

    public static partial class Texts
    {

    """);
foreach (string path in Directory.GetFiles(args[0], "*.json").Order(StringComparer.Ordinal))
{
    try
    {
        using var file = JsonDocument.Parse(File.ReadAllText(path), new() { CommentHandling = JsonCommentHandling.Skip });
        foreach (var text in file.RootElement.EnumerateObject())
        {
            string? chosen = text.Value.TryGetProperty("name", out var field) ? field.GetString() : null;
            // A text for which TextName.Of gives null gets no member.
            if (TextName.Of(text.Name, chosen) is { } name) AddMember(name, text.Name, text.Value.GetProperty("en").GetString()!);
        }
    }
    catch (Exception exception) when (exception is JsonException or KeyNotFoundException or InvalidOperationException)
    {
        long line = (exception as JsonException)?.LineNumber + 1 ?? 1;
        Console.Error.WriteLine($"{path}({line}): error TEXTS: {exception.Message}");
        return 1;
    }
}
File.WriteAllText(args[1], code.Append("}\n").ToString());
return 0;

void AddMember(string inName, string inId, string inEnglish)
{
    // The highest placeholder decides, not their number: "{0} {2}" gives three parameters, and a
    // text without any gives 0 and becomes a property.
    int places = Regex.Matches(inEnglish, @"\{(\d+)").Select(match => int.Parse(match.Groups[1].Value) + 1).DefaultIfEmpty().Max();
    // The ampersand must go first, or the one in "&lt;" would be escaped again.
    string summary = inEnglish.Replace("&", "&amp;").Replace("<", "&lt;").ReplaceLineEndings(" ");
    string[] values = Enumerable.Range(0, places).Select(i => $"value{i}").ToArray();
    code.Append($"    /// <summary>{summary}</summary>\n    public static string {inName}");
    if (places > 0) code.Append($"({string.Join(", ", values.Select(value => "object? " + value))})");
    code.Append($" => Of({string.Join(", ", [$"\"{inId}\"", .. values])});\n\n");
}
