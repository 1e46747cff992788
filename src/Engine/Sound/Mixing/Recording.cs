namespace Fair.Engine;

/// <summary>
/// A finished sound as it is kept: in 16 bits, of which its loudest sample takes all. That is half the memory, and what is lost lies
/// a hundred decibels below. It goes as soon as neither its clip nor a voice holds it any more.
/// </summary>
internal sealed class Recording
{
    private readonly LongRow<short> samples;
    private int holders = 1;

    /// <summary>Whoever makes it holds it.</summary>
    public Recording(ReadOnlySpan<float> inSound)
    {
        float peak = 0;
        foreach (float sample in inSound) peak = Math.Max(peak, Math.Abs(sample));
        Step = peak / short.MaxValue;
        samples = new LongRow<short>(inSound.Length);
        var kept = samples.Span;
        for (int i = 0; i < kept.Length; i++) kept[i] = (short)MathF.Round(inSound[i] / Step);
    }

    public ReadOnlySpan<short> Samples => samples.Span;

    /// <summary>How loud a sample of 1 is.</summary>
    public float Step { get; }

    /// <summary>False when everybody has let go of it already.</summary>
    public bool TryHold()
    {
        int now = holders;
        while (now > 0)
        {
            int before = Interlocked.CompareExchange(ref holders, now + 1, now);
            if (before == now) return true;
            now = before;
        }
        return false;
    }

    public void LetGo()
    {
        if (Interlocked.Decrement(ref holders) == 0) samples.Dispose();
    }
}
