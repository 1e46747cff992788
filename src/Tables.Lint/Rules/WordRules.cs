/*
 * Cuts each text into words with the word book of its language and warns about pieces the book
 * doesn't know. Check goes through every language and text, and Unknown picks the pieces worth
 * reporting.
 */
using Fair.Engine;

namespace Fair.Tables.Lint;

/// <summary>Lines of Japanese and Chinese end between words, so the words of every text are known.</summary>
internal static class WordRules
{
    private static readonly (string IsoCode, eTextLanguage Language)[] languages =
    [
        (Languages.Japanese, eTextLanguage.Japanese), (Languages.ChineseSimplified, eTextLanguage.ChineseSimplified),
        (Languages.ChineseTraditional, eTextLanguage.ChineseTraditional),
    ];

    public static void Check(Lint lint)
    {
        foreach (var (isoCode, language) in languages)
            foreach (var (id, text) in lint.Texts.Texts)
                if (string.Concat(Unknown(text.GetData(isoCode), WordBook.Of(language)!)) is { Length: > 0 } letters)
                    lint.Warnings.Add(new Finding(text.File, text.Line, $"{id}: a line may end inside a word of {letters}; write its words into content/words/{isoCode}.txt"));
    }

    /// <summary>
    /// Only the first character decides: unknown pieces starting with kana or a Chinese character
    /// count, while Latin letters, digits and punctuation are passed over.
    /// </summary>
    private static IEnumerable<string> Unknown(string inText, WordBook inWords) =>
        inWords.Cut(inText).Where(static part => !part.IsKnown && part.Word[0] is (>= '\u3041' and <= '\u3096') or (>= '\u30A1' and <= '\u30FA') or (>= '\u4E00' and <= '\u9FFF'))
            .Select(static part => part.Word);
}
