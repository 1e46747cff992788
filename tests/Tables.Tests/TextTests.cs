/*
 * Checks how texts are loaded from JSON, chosen by language and filled with values. Start writes a
 * file, loads its folder and hands the result to the static NLocalization together with this
 * test's notebook and log, so it must run before any text is looked up. xUnit creates the class
 * anew for each test, which gives each its own folder, and Dispose deletes it.
 */
namespace Fair.Tables.Tests;

public sealed class TextTests : IDisposable
{
    private const string WHOLE = """{"ko": "1", "en": "1", "ja": "1", "zh-cn": "1", "zh-tw": "1"}""";

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("fair");
    private readonly Notebook notebook = new();
    private readonly List<string> log = [];

    public void Dispose() => folder.Delete(true);

    [Fact]
    public void TextsFollowTheChosenLanguage()
    {
        Start("""{"hello": {"ko": "안녕 {0}", "en": "Hello#n{0}", "ja": "", "zh-cn": "你好 {0}", "zh-tw": "你好呀 {0}"}}""");
        // Set after Start and still obeyed, so the kept language is read on demand. An unknown one
        // falls back to en.
        notebook.Kept = "klingon";
        Assert.Equal("en", NLocalization.CurrentLanguage);
        // Without values the text comes back raw; with them, #n also becomes a line break.
        Assert.Equal("Hello#n{0}", "hello".ToLocalize());
        Assert.Equal("Hello\nMoss", "hello".ToLocalize("Moss"));

        int changes = 0;
        NLocalization.LanguageChanged += Count;
        NLocalization.ChangeLanguage("ko");
        NLocalization.ChangeLanguage("fr");
        // The event is static and would otherwise hold on to this handler after the test.
        NLocalization.LanguageChanged -= Count;
        Assert.Equal(("ko", 1, 1), (notebook.Kept, changes, log.Count));
        Assert.Equal("안녕 Moss", "hello".ToLocalize("Moss"));
        Assert.Equal("你好 Moss", "hello".ToLocalize("zh-cn", "Moss"));

        Assert.Equal("no_such_text", "no_such_text".ToLocalize());
        NLocalization.ChangeLanguage("ja");
        // An empty translation has three outcomes: the empty text itself, null once values are
        // given, and the key if the language is named too.
        Assert.Equal("", "hello".ToLocalize());
        Assert.Null("hello".ToLocalize("Moss"));
        Assert.Equal("hello", "hello".ToLocalize("ja", "Moss"));

        void Count() => changes++;
    }

    [Theory]
    [InlineData("""{"a": {"ko": "1", "en": "1", "ja": "1", "zh-cn": "1"}}""", 1)]
    [InlineData("{\n\"a\": " + WHOLE + ",\n\"a\": " + WHOLE + "}", 3)]
    [InlineData("{\n\n\"a\": 7}", 3)]
    [InlineData("{\n\"a\": {\"ko\": ", 2)]
    [InlineData("", 1)]
    [InlineData("{\n\"a\": {\"ko\": \"\\ud800\"}}", 2)]
    public void ABrokenFileIsReportedWithItsLine(string text, int line) => Assert.Equal(line, Start(text).Errors.First().Line);

    /// <summary>
    /// Inserted values are not searched again: the {1} put in for {0} survives, while the text's
    /// own {1} becomes b.
    /// </summary>
    [Theory]
    [InlineData("{0} and {1}", "a and {1}", "a")]
    [InlineData("{0} {0} {1}", "a a {1}", "a")]
    [InlineData("{name}", "{name}", "a")]
    [InlineData("{0} beats {1} {2}", "{1} beats b {2}", "{1}", "b")]
    public void ATextWithTooManyPlaceholdersKeepsTheRest(string text, string expected, params string[] values)
        => Assert.Equal(expected, text.SafeFormat(values));

    /// <summary>
    /// A format that int does not know, like Q, falls back to the plain 5 instead of throwing.
    /// </summary>
    [Fact]
    public void ValuesThatFitAreFormattedBesidesThoseThatAreMissing()
        => Assert.Equal("05 x {2} 5", "{0:D2} {1} {2} {0:Q}".SafeFormat(5, "x"));

    [Fact]
    public void TextsAreAskedForByNameOrById()
    {
        Start("""
            {
              "lobby_quests": {"ko": "퀘스트", "en": "Quests", "ja": "クエスト", "zh-cn": "任务", "zh-tw": "任務"},
              "ui_123": {"name": "LeftToday", "ko": "{0}", "en": "{0} left#ntoday", "ja": "{0}", "zh-cn": "{0}", "zh-tw": "{0}"}
            }
            """);
        Assert.Equal(("Quests", "3 left\ntoday"), (Texts.LobbyQuests, Texts.LeftToday(3)));
        Assert.Equal("{0} left\ntoday", Texts.Of("ui_" + 123));
        notebook.Kept = "ko";
        Assert.Equal("퀘스트", Texts.LobbyQuests);
    }

    private LoadResult Start(string text)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "a.json"), text);
        var reporter = new DiagnasticReporter();
        NLocalization.Init(LocalizationData.Load(folder.FullName, reporter), notebook, log.Add);
        return reporter.Result;
    }

    private sealed class Notebook : ITextPreferences
    {
        public string Kept { get; set; } = "";
        /// <summary>
        /// The key is ignored, so one value serves for all of them.
        /// </summary>
        public string GetString(string inKey, string inDefault) => Kept == "" ? inDefault : Kept;
        public void SetString(string inKey, string inValue) => Kept = inValue;
    }
}
