using System.Text.RegularExpressions;

namespace Fair.Tables.Lint;

/// <summary>
/// Texts that the code asks for by id exist: a missing one would show its id to the player. And no line is longer than .editorconfig says,
/// which the compiler does not look at.
/// </summary>
internal static partial class CodeRules
{
    /// <summary>Ids that the code puts together from numbers.</summary>
    private static readonly string[] composed =
    [
        .. Enum.GetValues<eAssetType>().SelectMany(type => (string[])[$"asset_name_{(int)type:000}", $"asset_desc_{(int)type:000}"]),
        .. Enumerable.Range(1, 46).Select(page => $"tutorial_1_{page}"),
        .. Enumerable.Range(1, 9).Select(page => $"tutorial_2_{page}"),
    ];

    private const string WIDTH = "max_line_length = ";

    public static void Check(Lint lint, string inSource)
    {
        foreach (string id in composed.Where(id => !lint.Texts.Texts.ContainsKey(id)))
            lint.Errors.Add(new Finding("texts", 1, "there is no text " + id));
        string style = Path.Combine(inSource, "..", ".editorconfig"), generated = $"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}";
        if (!File.Exists(style)) return;
        int widest = File.ReadLines(style).Where(static line => line.StartsWith(WIDTH, StringComparison.Ordinal)).Select(static line => int.Parse(line[WIDTH.Length..])).Single();
        foreach (string path in Directory.EnumerateFiles(inSource, "*.cs", SearchOption.AllDirectories).Where(path => !path.Contains(generated)))
            foreach (var (index, line) in File.ReadLines(path).Index())
            {
                if (line.Length > widest) Find($"{line.Length} letters in a line, more than {widest}");
                foreach (Match match in TextId().Matches(line))
                    if (!lint.Texts.Texts.ContainsKey(match.Groups[1].Value)) Find("there is no text " + match.Groups[1]);

                void Find(string inWhat) => lint.Errors.Add(new Finding(Path.GetRelativePath(inSource, path), index + 1, inWhat));
            }
    }

    [GeneratedRegex("""
        "((?:common|common_ui|title_ui|timer_ui|battle_ui|lobby_ui|shop_ui|ui)_\d+)"
        """)]
    private static partial Regex TextId();
}
