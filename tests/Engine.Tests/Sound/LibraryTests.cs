/*
 * Checks that SoundLibrary turns recipes written as JSON into clips and tells its fault callback
 * what is wrong with them. One test makes the game's own sounds and music and allows no fault; the
 * other puts one broken recipe at a time beside a good one.
 */
using System.Collections.Concurrent;

namespace Fair.Engine.Tests;

public class LibraryTests
{
    [Fact]
    public async Task EverySoundOfTheGameCanBeMade()
    {
        // Can take reports from several threads, should clips be made side by side.
        var faults = new ConcurrentBag<string>();
        var library = new SoundLibrary(Recipes("sounds.json"), Recipes("music.json"), faults.Add);
        await library.Prepare();
        Assert.Empty(faults);
        Assert.True(library.Clips.Count > 300);
        Assert.All(library.Clips, clip => Assert.InRange(clip.Seconds, 0.01, 120));
    }

    /// <summary>
    /// The "piece" case leads to the music below, whose lead plays H5. A recipe may use itself
    /// directly or through a layer, and both must be caught, as following them would not end.
    /// </summary>
    [Theory]
    [InlineData("""{"kind": "plain", "wave": "flute"}""", "\"wave\" cannot be \"flute\"")]
    [InlineData("""{"kind": "loud", "wave": "sine"}""", "\"kind\" cannot be \"loud\"")]
    [InlineData("""{"kind": "plain", "use": "good", "nte": "D4"}""", "\"nte\" is no field here")]
    [InlineData("""{"kind": "plain", "wave": "sine", "note": "H4"}""", "\"note\" names no note")]
    [InlineData("""{"kind": "plain", "layers": [{"wave": "sine"}, {"wave": "sine", "lp": [0, 500, 0.1]}]}""", "bad, layer 2: \"lp\" needs a value for every time")]
    [InlineData("""{"kind": "plain", "use": "bad"}""", "uses itself")]
    [InlineData("""{"kind": "plain", "layers": [{"use": "bad"}]}""", "never end")]
    [InlineData("""{"piece": "bad"}""", "section A, lead: \"H5\" cannot be played")]
    [InlineData("""{"kind": "plain", "wave": "sine", "gain": 0}""", "nothing is to be heard")]
    [InlineData("""{"kind": "plain", "wave": "sine", "slow": 0}""", "nothing is to be heard")]
    [InlineData("""{"kind": "plain", "layers": [{"wave": "sine", "at": -1}]}""", "bad stays silent")]
    public async Task ABrokenRecipeIsNamedAndTheRestPlays(string inRecipe, string inReason)
    {
        var faults = new ConcurrentBag<string>();
        // Three dollar signs make triple braces the placeholder, so single and double ones stay
        // JSON. The blanks between the last braces are needed: three closing ones in a row would
        // not compile.
        var library = new SoundLibrary(
            $$$"""{"kinds": {"plain": {"level": -26}}, "clips": {"bad": {{{inRecipe}}}, "good": {"kind": "plain", "wave": "sine"} } }""",
            """{"pieces": {"bad": {"tempo": 90, "beats": 2, "level": -20, "form": "A", "players": {"lead": {"play": "good"}}, "sections": {"A": {"chords": "D", "lead": "H5"}}}}}""",
            faults.Add);
        await library.Prepare();
        Assert.Contains(faults, fault => fault.Contains(inReason));
        Assert.NotEmpty(library.Find("good")!.Hear());
    }

    private static string Recipes(string inFile) => File.ReadAllText(ContentFiles.PathOf("sounds/" + inFile));
}
