namespace Fair.Engine;

/// <summary>The last touch: every clip as loud as its kind wants it, without a click at its ends.</summary>
internal static class Mastering
{
    private const double BASS = 250;
    private const double RUMBLE = 20;
    private const double SILENT = 0.0005;
    private const int LAST_FADE = 240;
    private const int HALF_WINDOW = 1200;

    public static double Power(ReadOnlySpan<double> inSamples)
    {
        double sum = 0;
        foreach (double sample in inSamples) sum += sample * sample;
        return sum / Math.Max(inSamples.Length, 1);
    }

    /// <summary>Decibels of the loudest 50 ms, without the deep bass that small speakers and ears leave out.</summary>
    public static double Loudness(Tape inTape)
    {
        var cut = new BassCut(BASS);
        double loudest = 0, last = 0;
        for (int start = 0; start < inTape.Length; start += HALF_WINDOW)
        {
            double half = 0;
            foreach (double sample in inTape.Samples.Slice(start, Math.Min(HALF_WINDOW, inTape.Length - start)))
            {
                double heard = cut.Next(sample);
                half += heard * heard;
            }
            loudest = Math.Max(loudest, last + half);
            last = half;
        }
        return 10 * Math.Log10(Math.Max(loudest / (2 * HALF_WINDOW), 1e-12));
    }

    public static void FinishClip(Tape inTape, double inLevel, double inCap, double? inLoop)
    {
        var cut = new BassCut(RUMBLE);
        foreach (ref double sample in inTape.Samples) sample = cut.Next(sample);
        if (inLoop is { } seconds) CloseLoop(inTape, Tape.SamplesIn(seconds));
        else EndSoftly(inTape);
        double peak = inTape.Peak();
        if (!(peak > 0 && double.IsFinite(peak))) throw new InvalidDataException("nothing is to be heard.");
        inTape.Amplify(Math.Min(Gain(inLevel - Loudness(inTape)), inCap / peak));
    }

    /// <summary>A piece that starts again is one long loop, levelled as a whole.</summary>
    public static void FinishLoopedPiece(Roll inPiece, double inLevel)
    {
        inPiece.Pass(new BassCut(RUMBLE).Next);
        inPiece.Close();
        var cut = new BassCut(BASS);
        double sum = 0;
        foreach (float sample in inPiece.Samples)
        {
            double heard = cut.Next(sample);
            sum += heard * heard;
        }
        double gain = Gain(inLevel) / Math.Sqrt(sum / inPiece.Samples.Length);
        foreach (ref float sample in inPiece.Samples) sample = (float)(gain * sample);
    }

    public static double Gain(double inDecibels) => Math.Pow(10, inDecibels / 20);

    /// <summary>What still sounds beyond the loop's length is added to its start, so that no seam is heard.</summary>
    private static void CloseLoop(Tape inTape, int inLength)
    {
        inTape.Extend(inLength);
        var samples = inTape.Samples;
        for (int i = inLength; i < samples.Length; i++) samples[i % inLength] += samples[i];
        inTape.Cut(inLength);
    }

    private static void EndSoftly(Tape inTape)
    {
        double silence = SILENT * inTape.Peak();
        var samples = inTape.Samples;
        int length = samples.Length;
        while (length > 0 && Math.Abs(samples[length - 1]) <= silence) length--;
        inTape.Cut(length);
        int fade = Math.Min(LAST_FADE, length);
        for (int i = 0; i < fade; i++) samples[length - 1 - i] *= (double)i / Math.Max(fade - 1, 1);
    }
}
