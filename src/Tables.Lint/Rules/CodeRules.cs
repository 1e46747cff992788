using System.Text.RegularExpressions;

namespace Fair.Tables.Lint;

/// <summary>Texts that the code asks for by id exist. A missing one would show its id to the player.</summary>
internal static partial class CodeRules
{
    public static void Check(Lint lint, string inSource)
    {
        if (!Directory.Exists(inSource)) return;
        foreach (string path in Directory.EnumerateFiles(inSource, "*.cs", SearchOption.AllDirectories))
            foreach (var (index, line) in File.ReadLines(path).Index())
                foreach (Match match in TextId().Matches(line))
                    if (!lint.Texts.Texts.ContainsKey(match.Groups[1].Value))
                        lint.Errors.Add(new Finding(Path.GetRelativePath(inSource, path), index + 1, "there is no text " + match.Groups[1]));
    }

    [GeneratedRegex("""
        "((?:common|common_ui|title_ui|timer_ui|battle_ui|lobby_ui|shop_ui|ui)_\d+)"
        """)]
    private static partial Regex TextId();
}
