/*
 * Adds reverberation one sample at a time: a softened copy of the input feeds four combs side by
 * side, whose sum runs through two all-passes and is mixed onto the dry sample. State carries over
 * between calls, so a Room serves one sound, its samples in order.
 */
namespace Fair.Engine;

/// <summary>The walls around a sound: what goes in comes out with its reverberation.</summary>
internal sealed class Room(double inShare, double inSeconds)
{
    private const double SOFTNESS = 3500;

    private readonly Comb a = MakeComb(1427, inSeconds), b = MakeComb(1781, inSeconds), c = MakeComb(1973, inSeconds), d = MakeComb(2099, inSeconds);
    private readonly AllPass first = new(241), second = new(83);
    private readonly double follow = Filters.ShareOf(SOFTNESS);
    private double soft;

    public double Next(double inSample)
    {
        soft += follow * (inSample - soft);
        return inSample + 0.25 * inShare * second.Next(first.Next(a.Next(soft) + b.Next(soft) + c.Next(soft) + d.Next(soft)));
    }

    /// <summary>
    /// The factor multiplied over inSeconds of passes comes to 0.001, or -60 dB: delay 1427 and 1 s
    /// give about 0.814.
    /// </summary>
    private static Comb MakeComb(int inDelay, double inSeconds) => new(inDelay, Math.Pow(10, -3 * inDelay / (inSeconds * Tape.RATE)));

    /// <summary>Smears a sound without colouring it.</summary>
    private sealed class AllPass(int inDelay)
    {
        private readonly double[] past = new double[inDelay];
        private int at;

        public double Next(double inSample)
        {
            // The slot still holds what was stored inDelay calls ago, so it must be read before it
            // is overwritten.
            double now = past[at] - 0.5 * inSample;
            past[at] = inSample + 0.5 * now;
            if (++at == past.Length) at = 0;
            return now;
        }
    }
}
