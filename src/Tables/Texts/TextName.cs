using System.Text.RegularExpressions;

namespace Fair.Tables;

/// <summary>How code calls a text.</summary>
public static partial class TextName
{
    /// <summary>
    /// The name chosen in the file, or else the words of the id: "lobby_mail" is LobbyMail.
    /// Ids with numbers have none by themselves: they are families (unit_name_101), asked for by Texts.Of.
    /// </summary>
    public static string? Of(string inId, string? inChosen)
        => inChosen ?? (inId.Any(char.IsDigit) ? null : string.Concat(inId.Split('_').Select(word => char.ToUpperInvariant(word[0]) + word[1..])));

    /// <summary>Whether the text belongs to a screen but is only numbered (ui_58), so that somebody has to name it.</summary>
    public static bool MustBeChosen(string inId) => NumberedWord().IsMatch(inId);

    [GeneratedRegex(@"^(common|([a-z]+_)?ui)_\d+$")]
    private static partial Regex NumberedWord();
}
