namespace Fair.Engine;

/// <summary>The bare waves, before breath, filters and envelope.</summary>
internal static class Waves
{
    /// <summary>Partials that start above this share of the rate are left out: nobody hears them, and they would fold back.</summary>
    private const double HIGHEST = 0.4;

    /// <summary>A sine as a struck thing that never fades.</summary>
    private static readonly Partial[] plain = [new(1, 1, double.PositiveInfinity)];

    /// <param name="inPitches">The pitch at every sample, or one for all.</param>
    /// <param name="inAside">Semitones beside it, for a twin.</param>
    public static void Add(
        SoundTone inTone, IReadOnlyList<Partial> inPartials, Span<double> inTarget,
        ReadOnlySpan<double> inPitches, double inAside, double inSlow, double inGain, Noise inNoise)
    {
        if (inTone.Wave == eWave.Noise)
        {
            foreach (ref double sample in inTarget) sample += inGain * inNoise.Next();
            return;
        }
        if (inTarget.IsEmpty) return;
        double step = StepOf(inPitches[0] + inAside), phase = 0;
        bool isSteady = inPitches.Length == 1, isPlain = inTone.Wave == eWave.Sine && inTone.Modulation == null;
        Partial[] partials = isPlain ? plain : [.. inPartials.Where(partial => partial.Ratio * step < HIGHEST)];
        if (isSteady && (isPlain || inPartials.Count > 0))
        {
            foreach (var partial in partials) AddSteady(partial, inTarget, step, inGain);
            return;
        }
        var (ratio, depth, seconds) = inTone.Modulation is [var shaken, var much, var fades] ? (shaken, much, fades) : (1, 0, 1);
        double fading = Fading(seconds * inSlow);
        double[] louds = [.. partials.Select(partial => partial.Gain)], fadings = [.. partials.Select(partial => Fading(partial.Seconds))];
        for (int i = 0; i < inTarget.Length; i++, phase += step, depth *= fading)
        {
            if (!isSteady && i > 0 && inPitches[i] != inPitches[i - 1]) step = StepOf(inPitches[i] + inAside);
            inTarget[i] += inGain * inTone.Wave switch
            {
                eWave.Tri => 1 - 4 * Math.Abs(Fraction(phase + 0.25) - 0.5),
                eWave.Saw => Saw(phase, step),
                eWave.Square => Saw(phase, step) - Saw(phase + inTone.Width, step),
                eWave.Sine when !isPlain => Math.Sin(2 * Math.PI * phase + depth * Math.Sin(2 * Math.PI * ratio * phase)),
                _ => Ring(partials, louds, fadings, phase),
            };
        }
    }

    /// <summary>The factor that lets something fade by 60 dB in so many seconds, for one sample.</summary>
    public static double Fading(double inSeconds) => Math.Pow(10, -3 / (inSeconds * Tape.RATE));

    private static double StepOf(double inPitch) => Pitches.Hz(inPitch) / Tape.RATE;

    /// <summary>A partial whose pitch stands still is an arrow that turns and shrinks: much cheaper than a sine for every sample.</summary>
    private static void AddSteady(in Partial inPartial, Span<double> inTarget, double inStep, double inGain)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * inPartial.Ratio * inStep);
        double fading = Fading(inPartial.Seconds), turnX = fading * cos, turnY = fading * sin;
        double x = inPartial.Gain * inGain, y = 0;
        foreach (ref double sample in inTarget)
        {
            sample += y;
            (x, y) = (x * turnX - y * turnY, x * turnY + y * turnX);
        }
    }

    private static double Ring(Partial[] inPartials, double[] inLouds, double[] inFadings, double inPhase)
    {
        double sum = 0;
        for (int i = 0; i < inPartials.Length; i++)
        {
            sum += inLouds[i] * Math.Sin(2 * Math.PI * inPartials[i].Ratio * inPhase);
            inLouds[i] *= inFadings[i];
        }
        return sum;
    }

    /// <summary>Its jump is rounded over two samples, or it would whistle.</summary>
    private static double Saw(double inPhase, double inStep)
    {
        double p = Fraction(inPhase);
        double after = 1 - Math.Min(p / inStep, 1), before = Math.Max((p - 1) / inStep + 1, 0);
        return 2 * p - 1 + after * after - before * before;
    }

    private static double Fraction(double inPhase) => inPhase - Math.Floor(inPhase);
}
