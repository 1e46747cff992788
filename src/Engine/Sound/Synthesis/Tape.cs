namespace Fair.Engine;

/// <summary>Sound in the making: a row of samples that grows as more is laid onto it.</summary>
internal sealed class Tape(int inLength = 0)
{
    public const int Rate = 48000;

    private double[] samples = new double[inLength];

    public int Length { get; private set; } = inLength;

    public Span<double> Samples => samples.AsSpan(0, Length);

    public static int SamplesIn(double inSeconds) => (int)(inSeconds * Rate);

    public void Add(Tape inOther, int inAt, double inGain = 1)
    {
        Extend(inAt + inOther.Length);
        AddWithin(inOther, inAt, inGain);
    }

    /// <summary>Adds what fits and lets the tape keep its length.</summary>
    public void AddWithin(Tape inOther, int inAt, double inGain)
    {
        var target = samples.AsSpan(inAt, Math.Min(inOther.Length, Length - inAt));
        var added = inOther.Samples[..target.Length];
        for (int i = 0; i < target.Length; i++) target[i] += added[i] * inGain;
    }

    public void Extend(int inLength)
    {
        if (inLength <= Length) return;
        if (inLength > samples.Length) Array.Resize(ref samples, Math.Max(inLength, 2 * Length));
        Length = inLength;
    }

    public void Cut(int inLength)
    {
        samples.AsSpan(inLength, Length - inLength).Clear();
        Length = inLength;
    }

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

    public float[] ToFloats()
    {
        var floats = new float[Length];
        for (int i = 0; i < floats.Length; i++) floats[i] = (float)samples[i];
        return floats;
    }
}
