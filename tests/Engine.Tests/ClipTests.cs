/*
 * Checks the clips that come with the content, and the reader that refuses broken ones. Figures
 * turns the picture files into test cases, and each figure's states are looked up through ClipBook
 * and their events compared with what is expected. Another test goes through the clip files
 * themselves and compares the last pose of each part with the one that follows it. The last feeds
 * ClipReader faulty texts.
 */
using System.Numerics;

namespace Fair.Engine.Tests;

public sealed class ClipTests
{
    /// <summary>
    /// The states that each fighting figure must have a clip for.
    /// </summary>
    private static readonly string[] fighting = ["Idle", "Walk", "Attack_1", "Skill_1", "Skill_2", "Skill_3", "Spawn", "Dead", "Stun", "Frozen"];

    /// <summary>
    /// One case for each drawing, so a new figure is tested as soon as its file is there.
    /// </summary>
    public static TheoryData<string> Figures =>
        [.. Directory.GetFiles(ContentFiles.PathOf("figures"), "*.svg").Select(path => Path.GetFileNameWithoutExtension(path)).Order()];

    /// <summary>What units listen for: the name of the blow, or the steps of a trick of their own.</summary>
    private static readonly Dictionary<(string, string), string[]> tricks = new()
    {
        [("102006", "Skill_2")] = ["HideShadow", "Dig", "ShowShadow"],
        [("105007", "Skill_2")] = ["Sinobi_in", "Sinobi_out"],
        [("105104", "Skill_1")] = ["Teleport_Go", "Skill_1", "Teleport_Return"],
        [("105106", "Skill_3")] = [],
        [("201025", "Dead")] = ["DeathBomb"],
        [("202003", "Skill_1")] = [],
        [("202004", "Skill_3")] = ["ShowTeleportEffect"],
        [("202007", "Skill_1")] = ["sp_in", "sp_out", "sp_attack"],
    };

    [Theory]
    [MemberData(nameof(Figures))]
    public void EveryFigureKnowsItsStatesAndStrikesOnce(string inFigure)
    {
        var faults = new List<string>();
        // Must be set before the clips are asked for, so that whatever is logged on the way is
        // caught.
        Log.Sink = faults.Add;
        var clips = ClipBook.For(inFigure);
        Assert.Empty(faults);
        Assert.NotNull(clips.Find("Idle"));
        // Figures whose names begin without a digit, or with 5203, need no more than Idle.
        if (!char.IsDigit(inFigure[0]) || inFigure.StartsWith("5203", StringComparison.Ordinal)) return;
        foreach (string state in fighting)
        {
            var clip = clips.Find(state);
            Assert.NotNull(clip);
            // The number before the first dash looks up the tricks. Without an entry, a state with
            // an underscore expects its own name, so Attack_1 gives [Attack_1] and Walk gives
            // none. An empty entry is not null and stays empty: Skill_3 of 105106 expects no event
            // despite its underscore.
            string[] expected = tricks.GetValueOrDefault((inFigure.Split('-')[0], state)) ?? (state.Contains('_') ? [state] : []);
            Assert.Equal(expected, clip.Events.Select(item => item.TextFor(state)));
        }
    }

    [Fact]
    public void EachClipEndsWhereItBeganOrTheFigureIsGone()
    {
        foreach (string path in Directory.GetFiles(ContentFiles.PathOf("clips"), "*.json").Where(path => !path.EndsWith("figures.json", StringComparison.Ordinal)))
        {
            var clip = ClipBook.Get(Path.GetFileNameWithoutExtension(path));
            // If the whole figure is invisible at the end, no jump can be seen, and its parts may
            // stop anywhere.
            bool isGone = clip.PoseOf("whole", clip.Length).Alpha == 0;
            foreach (string part in clip.Parts.Keys.Except(clip.PicturedParts))
            {
                // A loop goes from its end back to its start, so it is measured against its own
                // pose at 0; other clips must come back to rest.
                PartPose first = clip.IsLoop ? clip.PoseOf(part, 0) : PartPose.Rest, last = clip.PoseOf(part, clip.Length);
                bool isSame = Vector2.Distance(first.Place, last.Place) < 0.1 && Vector2.Distance(first.Scale, last.Scale) < 0.01 && MathF.Abs(first.Turn - last.Turn) < 0.1;
                // The clips dive and leap may end away from rest.
                Assert.True(isSame || isGone || clip.Name is "dive" or "leap", $"{clip}: {part} jumps at the end, from {last} to {first}");
            }
        }
    }

    /// <summary>
    /// Each message must name the offending thing. The last text breaks off in the middle, and
    /// there the name handed to Read is looked for.
    /// </summary>
    [Theory]
    [InlineData("""{ "length": 0 }""", "length")]
    [InlineData("""{ "length": 1, "events": [[2, "late"]] }""", "event")]
    [InlineData("""{ "length": 1, "parts": { "head": { "turn": [[0, 1], [0.5, 2, "OutWrong"]] } } }""", "head: there is no easing \"OutWrong\"")]
    [InlineData("""{ "length": 1, "parts": { "head": { "turn": [[0.5, 1], [0.2, 2]] } } }""", "0.2")]
    [InlineData("""{ "length": 1, "parts": { "head": { "jump": [[0, 1]] } } }""", "jump")]
    [InlineData("""{ "length": 1, "parts": { "head": { "turn": [[0]] } } }""", "head")]
    [InlineData("""{ "length": 1, "parts": { "head": { "turn": { "swing": 3, "rounds": 0 } } } }""", "head")]
    [InlineData("""{ "length": """, "broken")]
    public void ABrokenClipIsRefusedWithItsPlaceAndReason(string inText, string inReason) =>
        Assert.Contains(inReason, Assert.Throws<InvalidDataException>(() => ClipReader.Read("broken", inText)).Message);
}
