/*
 * Turns note names into semitone numbers and those into hertz, with 69 as 440 Hz.
 */
namespace Fair.Engine;

/// <summary>Notes by name and number: C4 is 60, a semitone is 1.</summary>
internal static class Pitches
{
    /// <summary>
    /// A letter's index is its semitone above C, so "Bb3" reads as 12 * (3 + 1) + 11 - 1 = 58.
    /// </summary>
    private const string TONES = "C D EF G A B";

    public static double Hz(double inPitch) => 440 * Math.Pow(2, (inPitch - 69) / 12);

    public static bool TryRead(string inName, out int outPitch)
    {
        outPitch = 0;
        if (inName.Length < 2 || inName[0] == ' ' || TONES.IndexOf(inName[0]) is not (>= 0 and var tone)) return false;
        int shift = inName[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (!int.TryParse(inName.AsSpan(shift == 0 ? 1 : 2), out int octave)) return false;
        outPitch = 12 * (octave + 1) + tone + shift;
        return true;
    }
}
