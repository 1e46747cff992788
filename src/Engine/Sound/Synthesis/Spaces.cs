namespace Fair.Engine;

/// <summary>Loudness over time, tremble, echo and room.</summary>
internal static class Spaces
{
    private const double FADED = 0.02;
    private const double ROOM_SOFTNESS = 3500;

    public static void Apply(SoundSpace inSpace, Tape inTape, double inSlow)
    {
        if (inSpace.Amp is { } amp)
        {
            var course = amp.Draw(inTape.Length, inSlow);
            for (int i = 0; i < course.Length; i++) inTape.Samples[i] *= course[i];
        }
        if (inSpace.Tremolo is [var hz, var depth])
        {
            var samples = inTape.Samples;
            for (int i = 0; i < samples.Length; i++) samples[i] *= 1 - depth * (0.5 - 0.5 * Math.Cos(2 * Math.PI * hz * i / Tape.Rate));
        }
        if (inSpace.Echo is [var seconds, var again, var share]) AddEcho(inTape, seconds, again, share);
        if (inSpace.Room is [var mix, var length]) AddRoom(inTape, mix, length);
    }

    public static void AddRoom(Tape inTape, double inShare, double inSeconds)
    {
        int dry = inTape.Length;
        inTape.Extend(dry + Tape.SamplesIn(inSeconds));
        double Again(int inDelay) => Math.Pow(10, -3 * inDelay / (inSeconds * Tape.Rate));
        Comb a = new(1427, Again(1427)), b = new(1781, Again(1781)), c = new(1973, Again(1973)), d = new(2099, Again(2099));
        AllPass first = new(241), second = new(83);
        double follow = Filters.ShareOf(ROOM_SOFTNESS), soft = 0;
        var samples = inTape.Samples;
        for (int i = 0; i < samples.Length; i++)
        {
            soft = i < dry ? soft + follow * (samples[i] - soft) : 0;
            samples[i] += 0.25 * inShare * second.Next(first.Next(a.Next(soft) + b.Next(soft) + c.Next(soft) + d.Next(soft)));
        }
    }

    private static void AddEcho(Tape inTape, double inSeconds, double inAgain, double inShare)
    {
        int delay = Tape.SamplesIn(inSeconds);
        int turns = 1 + (int)Math.Ceiling(Math.Log(FADED) / Math.Log(Math.Max(inAgain, 0.001)));
        inTape.Extend(inTape.Length + delay * turns);
        var line = new Comb(delay, inAgain);
        foreach (ref double sample in inTape.Samples) sample += inShare * line.Past(sample);
    }

    /// <summary>A delay that feeds itself.</summary>
    private sealed class Comb(int inDelay, double inAgain)
    {
        private readonly double[] past = new double[inDelay];
        private int at;

        public double Next(double inSample)
        {
            double now = inSample + inAgain * past[at];
            Keep(now);
            return now;
        }

        /// <summary>What comes back now; the sample itself is heard a delay later.</summary>
        public double Past(double inSample)
        {
            double back = past[at];
            Keep(inSample + inAgain * back);
            return back;
        }

        private void Keep(double inSample)
        {
            past[at] = inSample;
            if (++at == past.Length) at = 0;
        }
    }

    /// <summary>Smears a sound without colouring it.</summary>
    private sealed class AllPass(int inDelay)
    {
        private readonly double[] past = new double[inDelay];
        private int at;

        public double Next(double inSample)
        {
            double now = past[at] - 0.5 * inSample;
            past[at] = inSample + 0.5 * now;
            if (++at == past.Length) at = 0;
            return now;
        }
    }
}
