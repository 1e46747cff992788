/*
 * Compares synthesised clips with the sample values listed in heard.csv. Heard turns the rows of
 * that table into one case for each clip and length, and the test then makes the clip from the
 * JSON recipes beside it and checks the listed places.
 */
using System.Globalization;

namespace Fair.Engine.Tests;

/// <summary>What is heard was worked out by a second synthesiser, written apart from this one.</summary>
public class SynthesisTests
{
    /// <summary>
    /// Has to stand above library: static fields are set in the order written, and Read needs the
    /// folder.
    /// </summary>
    private static readonly string folder = Path.Combine(AppContext.BaseDirectory, "Sound", "Band");
    private static readonly SoundLibrary library = new(Read("sounds.json"), Read("music.json"));

    public static TheoryData<string, int, (int Sample, float Value)[]> Heard =>
    [
        .. Read("heard.csv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(line => line.Split(','))
            .GroupBy(cells => (Clip: cells[0], Length: cells[1]))
            .Select(clip => (clip.Key.Clip, int.Parse(clip.Key.Length, CultureInfo.InvariantCulture), clip.Select(ReadSample).ToArray())),
    ];

    [Theory]
    [MemberData(nameof(Heard))]
    public void EveryWaySoundsAsDescribed(string inClip, int inLength, (int Sample, float Value)[] inHeard)
    {
        float[] samples = library.Find(inClip)!.HearOriginal();
        Assert.Equal(inLength, samples.Length);
        foreach (var (sample, value) in inHeard) Assert.Equal(value, samples[sample], 1e-6f);
    }

    /// <summary>
    /// The invariant culture reads the decimal point alike under any regional setting.
    /// </summary>
    private static (int, float) ReadSample(string[] inCells) =>
        (int.Parse(inCells[2], CultureInfo.InvariantCulture), float.Parse(inCells[3], CultureInfo.InvariantCulture));

    private static string Read(string inFile) => File.ReadAllText(Path.Combine(folder, inFile));
}
