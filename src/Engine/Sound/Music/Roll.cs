namespace Fair.Engine;

/// <summary>Minutes of music in the making, and what still rings afterwards. A <see cref="Tape"/> would take twice as much memory.</summary>
internal sealed class Roll(int inLength, int inRinging)
{
    public LongRow<float> Row { get; } = new(inLength + inRinging);

    public Span<float> Samples => Row.Span;

    public void Add(Tape inNote, int inAt, double inGain)
    {
        ReadOnlySpan<double> note = inNote.Samples;
        var target = Samples[Math.Min(inAt, Row.Length)..];
        int count = Math.Min(note.Length, target.Length);
        for (int i = 0; i < count; i++) target[i] += (float)(note[i] * inGain);
    }

    /// <summary>Sends all through something that remembers what it heard before.</summary>
    public void Pass(Func<double, double> inThrough)
    {
        foreach (ref float sample in Samples) sample = (float)inThrough(sample);
    }

    /// <summary>What still rings is heard over the start.</summary>
    public void Close()
    {
        var samples = Samples;
        for (int i = inLength; i < samples.Length; i++) samples[i % inLength] += samples[i];
        Row.Cut(inLength);
    }

    /// <summary>For a piece that ends, with all that rings after it.</summary>
    public Tape ToTape()
    {
        var tape = new Tape(Row.Length);
        var from = Samples;
        var to = tape.Samples;
        for (int i = 0; i < to.Length; i++) to[i] = from[i];
        return tape;
    }
}
