/*
 * Checks the text helpers around the backend: swapping and mixing, numeric character references,
 * banned words and the server clock. The first three are plain calls, while the word list and the
 * clock are asynchronous and need a Stage to run them.
 */
using Fair.Game.Bridge.Backend;
using Fair.Game.Tests.Online;

namespace Fair.Game.Tests.Bridge;

public sealed class EncryptedTests
{
    /// <summary>
    /// Each further time works on smaller pieces: two swaps the halves and then the quarters within
    /// them. Three letters cannot be halved, and the result is empty.
    /// </summary>
    [Theory]
    [InlineData("abcdefgh", 0, "abcdefgh")]
    [InlineData("abcdefgh", 1, "efghabcd")]
    [InlineData("abcdefgh", 2, "ghefcdab")]
    [InlineData("abc", 1, "")]
    public void HalvesAreSwapped(string inText, int inTimes, string inSwapped) => Assert.Equal(inSwapped, Encrypted.TransCode(inText, inTimes));

    /// <summary>
    /// Mixing is its own inverse as long as key and skip stay the same. A skip of 32 lies beyond
    /// the 12 letters of the text and must still change it.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(32)]
    public void WhatIsMixedWithAKeyTwiceIsItselfAgain(int inSkip)
    {
        string? mixed = Encrypted.DealWithString("moonlit fair", "key", inSkip);
        Assert.NotEqual("moonlit fair", mixed);
        Assert.Equal("moonlit fair", Encrypted.DealWithString(mixed, "key", inSkip));
    }

    [Theory]
    [InlineData("&#45804;&#48731; &#65;", "달빛 A")]
    [InlineData("&#128049;&#55357;", "🐱&#55357;")] // half a letter is none
    [InlineData("salt & pepper; &x; &#a1;", "salt & pepper; &x; &#a1;")]
    public void NumbersBecomeLetters(string inText, string inDecoded) => Assert.Equal(inDecoded, Encrypted.Decode(inText));

    [Fact]
    public void OnlyWholeWordsAreBanned()
    {
        var stage = new Stage();
        var building = new BanWordProcessor.Builder().UseCommonWords().BuildAsync();
        stage.Run(() => building);
        var words = building.Ended();
        // Case does not matter, and a space or "!" ends a word, but a letter attached to it makes
        // it another word.
        Assert.True(words.HasBanWord("a BADWORD2 here"));
        Assert.False(words.HasBanWord("badword2x"));
        Assert.Equal("*** and ***!", words.ReplaceBanWord("badword1 and Badword3!", static _ => "***"));
    }

    [Fact]
    public void TheBackendsClockGoesASecondASecond()
    {
        var stage = new Stage();
        stage.Run(NollvikTime.UpdateServerTimeAsync);
        var before = NollvikTime.Utc;
        // The 600 steps of 0.1 make one minute on the stage, so the clock follows the time of the
        // stage and not that of the machine.
        for (int i = 0; i < 600; i++) stage.Advance(0.1);
        Assert.Equal(60, (NollvikTime.Utc - before).TotalSeconds, 3);
    }
}
