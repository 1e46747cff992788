/*
 * Builds one pattern per listed word to find or replace it in a text. The nested Builder collects
 * the words and hands its own set to the processor.
 */
using System.Text.RegularExpressions;

namespace Fair.Game.Bridge.Backend;

/// <summary>Finds words that nobody should have to read. They count as whole words only, in capitals or not.</summary>
public sealed class BanWordProcessor(IReadOnlyCollection<string> banWords)
{
    public bool HasBanWord(string text) => banWords.Any(word => PatternOf(word).IsMatch(text));

    /// <summary>
    /// Words are replaced one after another in the text so far, so a later word can also match an
    /// earlier replacement. The replacer gets the word as listed, and its answer goes in literally.
    /// </summary>
    public string ReplaceBanWord(string text, Func<string, string> replacer) =>
        banWords.Aggregate(text, (rest, word) => PatternOf(word).Replace(rest, _ => replacer(word)));

    /// <summary>
    /// "badword1" is found in "BADWORD1!" but not in "badword12".
    /// </summary>
    private static Regex PatternOf(string inWord) =>
        new($@"\b{Regex.Escape(inWord)}\b", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    public sealed class Builder
    {
        private readonly HashSet<string> words = [];

        public Builder UseCommonWords(int localCacheDurationHour = 0)
        {
            words.UnionWith(["badword1", "badword2", "badword3"]);
            return this;
        }

        public async Task<BanWordProcessor> BuildAsync()
        {
            await Stage.Current.Waits.Frames();
            return new BanWordProcessor(words);
        }
    }
}
