using System.Buffers;

namespace Fair.Engine;

/// <summary>
/// Sound in the making: a row of samples that grows as more is laid onto it. Thousands of tapes are needed to make the game's sounds,
/// so each is handed back when its sound is copied on.
/// </summary>
internal sealed class Tape : IDisposable
{
    public const int RATE = 48000;

    private double[] samples = [];

    public Tape(int inLength = 0) => Extend(inLength);

    public int Length { get; private set; }

    public Span<double> Samples => samples.AsSpan(0, Length);

    public static int SamplesIn(double inSeconds) => (int)(inSeconds * RATE);

    public void Add(Tape inOther, int inAt, double inGain = 1)
    {
        Extend(inAt + inOther.Length);
        var target = samples.AsSpan(inAt, inOther.Length);
        var added = inOther.Samples;
        for (int i = 0; i < target.Length; i++) target[i] += added[i] * inGain;
    }

    public void Extend(int inLength)
    {
        if (inLength <= Length) return;
        if (inLength > samples.Length)
        {
            double[] longer = ArrayPool<double>.Shared.Rent(inLength);
            Samples.CopyTo(longer);
            ArrayPool<double>.Shared.Return(samples);
            samples = longer;
        }
        samples.AsSpan(Length, inLength - Length).Clear();
        Length = inLength;
    }

    public void Cut(int inLength) => Length = inLength;

    public void Dispose()
    {
        ArrayPool<double>.Shared.Return(samples);
        samples = [];
        Length = 0;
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
        float[] floats = new float[Length];
        for (int i = 0; i < floats.Length; i++) floats[i] = (float)samples[i];
        return floats;
    }
}
