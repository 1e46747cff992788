using Fair.Tables;

namespace Fair.Rules;

/// <summary>Words that the server writes into a letter and each reader sees in the language he reads then. What people wrote themselves stays as it is.</summary>
public static class LetterWords
{
    private const char BETWEEN = '\u001F';

    public static string Write(string inId, params ReadOnlySpan<int> inValues)
    {
        string words = inId;
        foreach (int value in inValues) words += FormattableString.Invariant($"{BETWEEN}{value}");
        return words;
    }

    public static string Read(string inWords)
    {
        string[] parts = inWords.Split(BETWEEN);
        return NLocalization.GetLanguageData(parts[0]) == null ? inWords : Texts.Of(parts[0], [.. parts[1..]]);
    }
}
