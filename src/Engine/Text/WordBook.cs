namespace Fair.Engine;

/// <summary>
/// Japanese and Chinese set no words apart. The words of all that the game says in them stand in content/words, in any order,
/// and no line ends inside one of them.
/// </summary>
public sealed class WordBook
{
    private const int UNKNOWN = 3; // so that a text is rather three words than one and a letter left over

    private static readonly Dictionary<eTextLanguage, Lazy<WordBook>> all = new()
    {
        [eTextLanguage.Japanese] = new(static () => new WordBook("ja")),
        [eTextLanguage.ChineseSimplified] = new(static () => new WordBook("zh-cn")),
        [eTextLanguage.ChineseTraditional] = new(static () => new WordBook("zh-tw")),
    };

    private readonly HashSet<string> words;
    private readonly int longest;

    private WordBook(string inIsoCode)
    {
        words = [.. File.ReadAllText(ContentFiles.PathOf($"words/{inIsoCode}.txt")).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];
        longest = words.Max(static word => word.Length);
    }

    /// <summary>None for a language that sets its words apart.</summary>
    public static WordBook? Of(eTextLanguage inLanguage) => all.GetValueOrDefault(inLanguage)?.Value;

    /// <summary>The words of a text, one after the other. A letter of no word, and all that is no letter, comes alone.</summary>
    public IEnumerable<(string Word, bool IsKnown)> Cut(string inText)
    {
        var known = words.GetAlternateLookup<ReadOnlySpan<char>>();
        var ways = new (int Cost, int Length, bool IsKnown)[inText.Length + 1]; // from each place to the end
        for (int at = inText.Length - 1; at >= 0; at--)
        {
            ways[at] = (ways[at + 1].Cost + UNKNOWN, 1, false);
            for (int length = Math.Min(longest, inText.Length - at); length > 0; length--)
                if (ways[at + length].Cost + 1 < ways[at].Cost && known.Contains(inText.AsSpan(at, length)))
                    ways[at] = (ways[at + length].Cost + 1, length, true);
        }
        for (int at = 0; at < inText.Length; at += ways[at].Length) yield return (inText.Substring(at, ways[at].Length), ways[at].IsKnown);
    }
}
