/*
 * Shapes a tape in place: first the drive, then the resonant bands, then high-pass and low-pass,
 * each only if the filter has it. Apply scales the frequencies by the semitones of the Handling,
 * and those of the bands also by its size. Shares turns a cut-off curve into the factors Pass
 * works with, while Ring runs the bands side by side.
 */
namespace Fair.Engine;

/// <summary>What shapes the colour of a sound.</summary>
internal static class Filters
{
    /// <summary>
    /// Caps cut-offs after the shift: 15000 Hz, 12 semitones up, would be 30000 and becomes 20000.
    /// </summary>
    private const double HIGHEST = 20000;

    public static void Apply(SoundFilter inFilter, Tape inTape, in Handling inHow)
    {
        double shift = Math.Pow(2, inHow.Up / 12);
        if (inFilter.Drive is { } drive)
            foreach (ref double sample in inTape.Samples) sample = Math.Tanh(drive * sample);
        if (inFilter.Bands.Count > 0) Ring(inFilter.Bands, inTape, inHow.Slow, inHow.Size * shift);
        if (inFilter.HighPass == null && inFilter.LowPass == null) return;
        using LongRow<double>? high = Shares(inFilter.HighPass, inTape.Length, inHow.Slow, shift), low = Shares(inFilter.LowPass, inTape.Length, inHow.Slow, shift);
        // One pass is a gentle one-pole filter; the second round doubles its slope.
        for (int round = 0; round < 2; round++)
        {
            if (high != null) Pass(inTape.Samples, high.Span, isHigh: true);
            if (low != null) Pass(inTape.Samples, low.Span, isHigh: false);
        }
    }

    /// <summary>How far a filter of this frequency follows its input in one sample.</summary>
    public static double ShareOf(double inHz) => 1 - Math.Exp(-2 * Math.PI * inHz / Tape.RATE);

    /// <summary>One share for the whole sound, or one for each sample.</summary>
    private static LongRow<double>? Shares(SoundCurve? inHz, int inLength, double inSlow, double inShift)
    {
        if (inHz == null) return null;
        var drawn = inHz.Draw(inHz.IsSteady ? 1 : inLength, inSlow, true);
        double hz = 0, share = 0;
        foreach (ref double sample in drawn.Span)
        {
            // The costly exponential is worked out only where the frequency changes. The starting
            // pair already fits 0 Hz, whose share is 0.
            if (sample != hz) (hz, share) = (sample, ShareOf(Math.Min(inShift * sample, HIGHEST)));
            sample = share;
        }
        return drawn;
    }

    private static void Pass(Span<double> inSamples, ReadOnlySpan<double> inShares, bool isHigh)
    {
        double low = 0;
        bool isSteady = inShares.Length == 1;
        for (int i = 0; i < inSamples.Length; i++)
        {
            low += inShares[isSteady ? 0 : i] * (inSamples[i] - low);
            inSamples[i] = isHigh ? inSamples[i] - low : low;
        }
    }

    private static void Ring(IReadOnlyList<Band> inBands, Tape inTape, double inSlow, double inSize)
    {
        using var copy = new LongRow<double>(inTape.Length);
        var target = inTape.Samples;
        var source = copy.Span;
        // Each band has to hear the unfiltered sound, so the copy is read while the emptied tape
        // collects the sum.
        target.CopyTo(source);
        target.Clear();
        foreach (var (hz, width, gain) in inBands)
        {
            // A wider band has a smaller radius and dies away sooner. The factor 2 * (1 - radius)
            // offsets the build-up at resonance, which would otherwise make narrow bands much
            // louder than wide ones.
            double radius = Math.Exp(-Math.PI * inSize * width / Tape.RATE), loud = 2 * (1 - radius) * gain;
            using var drawn = hz.Draw(hz.IsSteady ? 1 : source.Length, inSlow, true);
            var course = drawn.Span;
            double turnX = 0, turnY = 0, x = 0, y = 0;
            for (int i = 0; i < source.Length; i++)
            {
                // A steady course has one entry, so the turn is set at the first sample and kept.
                if (i < course.Length && (i == 0 || course[i] != course[i - 1]))
                {
                    var (sin, cos) = Math.SinCos(2 * Math.PI * inSize * course[i] / Tape.RATE);
                    (turnX, turnY) = (radius * cos, radius * sin);
                }
                (x, y) = (x * turnX - y * turnY + source[i], x * turnY + y * turnX);
                target[i] += loud * x;
            }
        }
    }
}
