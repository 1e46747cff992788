namespace Fair.Engine;

/// <summary>The bare waves, before breath, filters and envelope.</summary>
internal static class Waves
{
    /// <summary>Partials that start above this share of the rate are left out: nobody hears them, and they would fold back.</summary>
    private const double HIGHEST = 0.4;

    /// <summary>Adds the wave of a tone at half strength when a twin sounds with it.</summary>
    /// <param name="inPitches">The pitch at every sample, or one for all.</param>
    public static void Add(SoundTone inTone, IReadOnlyList<Partial> inPartials, Span<double> inTarget, double[] inPitches, double inAside, double inSlow, double inGain, Noise inNoise)
    {
        if (inTone.Wave == eWave.Noise)
        {
            foreach (ref double sample in inTarget) sample += inGain * inNoise.Next();
            return;
        }
        bool isSteady = inPitches.Length == 1;
        if (inPartials.Count > 0 && isSteady)
        {
            AddSteadyPartials(inPartials, inTarget, StepOf(inPitches[0] + inAside), inGain);
            return;
        }
        double phase = 0, step = 0;
        var steps = new double[inTarget.Length];
        var phases = new double[inTarget.Length];
        for (int i = 0; i < steps.Length; i++)
        {
            if (i < inPitches.Length) step = StepOf(inPitches[i] + inAside);
            (steps[i], phases[i]) = (step, phase);
            phase += step;
        }
        if (inPartials.Count > 0) AddPartials(inPartials, inTarget, phases, steps, inGain);
        else if (inTone.Wave == eWave.Sine) AddSine(inTone.Modulation, inTarget, phases, inSlow, inGain);
        else
            for (int i = 0; i < steps.Length; i++) inTarget[i] += inGain * Edged(inTone, phases[i], steps[i]);
    }

    /// <summary>The factor that lets something fade by 60 dB in so many seconds, for one sample.</summary>
    public static double Fading(double inSeconds) => Math.Pow(10, -3 / (inSeconds * Tape.Rate));

    private static double StepOf(double inPitch) => Pitches.Hz(inPitch) / Tape.Rate;

    /// <summary>A partial whose pitch stands still is an arrow that turns and shrinks: much cheaper than a sine for every sample.</summary>
    private static void AddSteadyPartials(IReadOnlyList<Partial> inPartials, Span<double> inTarget, double inStep, double inGain)
    {
        foreach (var (ratio, gain, seconds) in inPartials)
        {
            if (ratio * inStep >= HIGHEST) continue;
            var (sin, cos) = Math.SinCos(2 * Math.PI * ratio * inStep);
            double fading = Fading(seconds), turnX = fading * cos, turnY = fading * sin;
            double x = gain * inGain, y = 0;
            foreach (ref double sample in inTarget)
            {
                sample += y;
                (x, y) = (x * turnX - y * turnY, x * turnY + y * turnX);
            }
        }
    }

    private static void AddPartials(IReadOnlyList<Partial> inPartials, Span<double> inTarget, double[] inPhases, double[] inSteps, double inGain)
    {
        if (inSteps.Length == 0) return;
        foreach (var (ratio, gain, seconds) in inPartials)
        {
            if (ratio * inSteps[0] >= HIGHEST) continue;
            double loud = gain * inGain, fading = Fading(seconds);
            for (int i = 0; i < inTarget.Length; i++, loud *= fading) inTarget[i] += loud * Math.Sin(2 * Math.PI * ratio * inPhases[i]);
        }
    }

    private static void AddSine(double[]? inModulation, Span<double> inTarget, double[] inPhases, double inSlow, double inGain)
    {
        if (inModulation is not [var ratio, var depth, var seconds]) (ratio, depth, seconds) = (1, 0, 1);
        double fading = Fading(seconds * inSlow);
        for (int i = 0; i < inTarget.Length; i++, depth *= fading)
        {
            double shaken = depth == 0 ? 0 : depth * Math.Sin(2 * Math.PI * ratio * inPhases[i]);
            inTarget[i] += inGain * Math.Sin(2 * Math.PI * inPhases[i] + shaken);
        }
    }

    private static double Edged(SoundTone inTone, double inPhase, double inStep) => inTone.Wave switch
    {
        eWave.Tri => 1 - 4 * Math.Abs(Fraction(inPhase + 0.25) - 0.5),
        eWave.Saw => Saw(inPhase, inStep),
        _ => Saw(inPhase, inStep) - Saw(inPhase + inTone.Width, inStep),
    };

    /// <summary>Its jump is rounded over two samples, or it would whistle.</summary>
    private static double Saw(double inPhase, double inStep)
    {
        double p = Fraction(inPhase);
        double after = 1 - Math.Min(p / inStep, 1), before = Math.Max((p - 1) / inStep + 1, 0);
        return 2 * p - 1 + after * after - before * before;
    }

    private static double Fraction(double inPhase) => inPhase - Math.Floor(inPhase);
}
