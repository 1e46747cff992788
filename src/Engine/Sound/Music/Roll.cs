namespace Fair.Engine;

/// <summary>
/// Minutes of music in the making. It holds each sample as it will be played, where a <see cref="Tape"/> would take sixty megabytes more.
/// What still rings when the piece starts again lies apart, so that the piece itself need not be copied.
/// </summary>
internal sealed class Roll(int inLength, int inRinging)
{
    private readonly float[] ringing = new float[inRinging];

    public float[] Samples { get; } = new float[inLength];

    public void Add(Tape inNote, int inAt, double inGain)
    {
        int within = Math.Clamp(Samples.Length - inAt, 0, inNote.Length);
        Add(inNote.Samples[..within], Samples.AsSpan(Math.Min(inAt, Samples.Length)), inGain);
        Add(inNote.Samples[within..], ringing.AsSpan(Math.Max(inAt - Samples.Length, 0)), inGain);
    }

    /// <summary>Sends all through something that remembers what it heard before.</summary>
    public void Pass(Func<double, double> inThrough)
    {
        foreach (ref float sample in Samples.AsSpan()) sample = (float)inThrough(sample);
        foreach (ref float sample in ringing.AsSpan()) sample = (float)inThrough(sample);
    }

    /// <summary>What still rings is heard over the start.</summary>
    public void Close()
    {
        for (int i = 0; i < ringing.Length; i++) Samples[i % Samples.Length] += ringing[i];
    }

    /// <summary>For a piece that ends, with all that rings after it.</summary>
    public Tape ToTape()
    {
        var tape = new Tape(Samples.Length + ringing.Length);
        for (int i = 0; i < tape.Length; i++) tape.Samples[i] = i < Samples.Length ? Samples[i] : ringing[i - Samples.Length];
        return tape;
    }

    private static void Add(ReadOnlySpan<double> inNote, Span<float> inTo, double inGain)
    {
        int count = Math.Min(inNote.Length, inTo.Length);
        for (int i = 0; i < count; i++) inTo[i] += (float)(inNote[i] * inGain);
    }
}
