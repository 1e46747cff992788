namespace Fair.Engine;

/// <summary>
/// Sound in the making: a row of samples that grows as more is laid onto it. Thousands of tapes are needed to make the game's sounds,
/// so each is disposed of when its sound is copied on.
/// </summary>
internal sealed class Tape(int inLength = 0) : IDisposable
{
    public const int RATE = 48000;

    private readonly LongRow<double> row = new(inLength);

    public int Length => row.Length;

    public Span<double> Samples => row.Span;

    public static int SamplesIn(double inSeconds) => (int)(inSeconds * RATE);

    public void Add(Tape inOther, int inAt, double inGain = 1)
    {
        Extend(inAt + inOther.Length);
        var target = Samples.Slice(inAt, inOther.Length);
        var added = inOther.Samples;
        for (int i = 0; i < target.Length; i++) target[i] += added[i] * inGain;
    }

    public void Extend(int inLength) => row.Extend(inLength);

    public void Cut(int inLength) => row.Cut(inLength);

    public void Dispose() => row.Dispose();

    public void Amplify(double inGain)
    {
        foreach (ref double sample in Samples) sample *= inGain;
    }

    public double Peak()
    {
        double peak = 0;
        foreach (double sample in Samples) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    public LongRow<float> ToFloats()
    {
        var floats = new LongRow<float>(Length);
        var from = Samples;
        var to = floats.Span;
        for (int i = 0; i < to.Length; i++) to[i] = (float)from[i];
        return floats;
    }
}
