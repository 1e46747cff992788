/*
 * Checks that Preferences writes its changes to the file without being asked to save, and gets
 * over damaged files and failed writes. A second instance on the same path plays the next start or
 * another game, since it knows only what the file holds. Each test works in a temporary folder of
 * its own, which Dispose deletes with all that was set aside in it.
 */
namespace Fair.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    /// <summary>
    /// The folder "deep" does not exist at first, so the first write has to make it. The property
    /// hides System.IO.File, which must therefore be written out in this class.
    /// </summary>
    private string File => Path.Combine(folder, "deep", "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void EveryChangeIsThereAtTheNextStart()
    {
        var kept = new Preferences(File);
        kept.SetNumber("volume", -5);
        kept.SetText("name", "달빛 \"여우\"\n{1}");
        kept.SetText("gone", "x");
        kept.Delete("gone");
        var next = new Preferences(File);
        // What was set as a number can be read as text too.
        Assert.Equal((-5, "-5", "달빛 \"여우\"\n{1}", false), (next.GetNumber("volume"), next.GetText("volume"), next.GetText("name"), next.Has("gone")));
        next.DeleteAll();
        Assert.False(new Preferences(File).Has("volume"));
    }

    /// <summary>Two games are open; the one that goes on must not undo what the other did. What a full disk refused is not forgotten for that.</summary>
    [Fact]
    public void WhatAnotherGameKeptIsThereAfterReadingAnew()
    {
        var waiting = new Preferences(File);
        waiting.SetNumber("volume", 1);
        new Preferences(File).SetText("result", "12 waves");
        waiting.ReadAnew();
        waiting.SetNumber("volume", 2);
        Assert.Equal(("12 waves", 2), (new Preferences(File).GetText("result"), new Preferences(File).GetNumber("volume")));

        Directory.CreateDirectory(File + ".new"); // nothing can be written beside it
        waiting.SetNumber("volume", 3);
        waiting.ReadAnew();
        // The file still holds 2, but the refused 3 outlives reading anew.
        Assert.Equal(3, waiting.GetNumber("volume"));
    }

    /// <summary>
    /// 99999999999 is beyond int.MaxValue, 2147483647, and 1.5 is no whole number; both give the
    /// default rather than a cut or rounded value.
    /// </summary>
    [Theory]
    [InlineData("", 7)]
    [InlineData("twelve", 7)]
    [InlineData("99999999999", 7)]
    [InlineData("1.5", 7)]
    [InlineData("12", 12)]
    public void ADamagedNumberReadsAsTheDefault(string inText, int inExpected)
    {
        var preferences = new Preferences(File);
        preferences.SetText("key", inText);
        Assert.Equal(inExpected, preferences.GetNumber("key", 7));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"volume\": \"3\", \"na")]
    [InlineData("{\"volume\": {}}")]
    public void ADamagedFileIsKeptAsideEachTime(string inContent)
    {
        // The second round must not overwrite what the first set aside, so the copies end in
        // .damaged1 and .damaged2.
        for (int i = 1; i <= 2; i++)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(File)!);
            System.IO.File.WriteAllText(File, inContent);
            var preferences = new Preferences(File);
            Assert.False(preferences.Has("volume"));
            preferences.SetNumber("volume", 1);
            Assert.Equal(1, new Preferences(File).GetNumber("volume"));
            Assert.Equal(inContent, System.IO.File.ReadAllText($"{File}.damaged{i}"));
        }
    }

    [Fact]
    public void AFailedWriteLeavesTheOldFileWhole()
    {
        var preferences = new Preferences(File);
        preferences.SetNumber("volume", 1);
        Directory.CreateDirectory(File + ".new"); // nothing can be written there
        preferences.SetNumber("volume", 2);
        // The running game goes on with 2 while the file keeps 1, and no exception reaches the
        // caller.
        Assert.Equal((2, 1), (preferences.GetNumber("volume"), new Preferences(File).GetNumber("volume")));
    }
}
