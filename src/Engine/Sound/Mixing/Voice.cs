namespace Fair.Engine;

/// <summary>One clip that is sounding.</summary>
internal struct Voice
{
    /// <summary>A sound that comes later than this after its moment is better left out.</summary>
    private const float MOST_PATIENCE = 0.5f;

    private Recording? sound;
    private double position;
    private float waited;

    public SoundClip? Clip;
    public eSoundKind Kind;
    public int Player;
    public bool IsLoop;
    public bool IsEnding;
    public double Speed;
    public Glide Volume;
    public float Gain;

    public readonly bool IsSounding => sound != null;

    /// <summary>Its place is free for another.</summary>
    public void Leave()
    {
        sound?.LetGo();
        this = default;
    }

    /// <summary>False when its samples are not made yet.</summary>
    public bool IsReady()
    {
        if (sound != null) return true;
        if (Clip!.Recording is { } made && made.TryHold())
        {
            sound = made;
            return true;
        }
        waited += Mixer.STEP_SECONDS;
        if (!IsLoop && Kind == eSoundKind.Effect && waited > MOST_PATIENCE) Leave();
        return false;
    }

    /// <summary>Adds itself to the mix while its loudness moves evenly from one value to another, and falls silent at its end.</summary>
    public void AddTo(Span<float> inMix, float inFrom, float inTo)
    {
        ReadOnlySpan<short> samples = sound!.Samples;
        float loud = inFrom * sound.Step, change = (inTo - inFrom) * sound.Step / inMix.Length;
        for (int done = 0; done < inMix.Length;)
        {
            if (position >= samples.Length)
            {
                if (!IsLoop || samples.Length == 0)
                {
                    Leave();
                    return;
                }
                position %= samples.Length;
            }
            int last = samples.Length - 1, count = (int)Math.Min(inMix.Length - done, Math.Ceiling((last - position) / Speed));
            if (count > 0)
            {
                AddWithin(inMix.Slice(done, count), samples, loud, change);
            }
            else
            {
                count = 1;
                float next = IsLoop ? samples[0] : 0;
                inMix[done] += loud * (samples[last] + (next - samples[last]) * (float)(position - last));
                position += Speed;
            }
            loud += count * change;
            done += count;
        }
    }

    /// <summary>The stretch in which every sample has a next one: nearly all of the mixer's work is done here.</summary>
    private void AddWithin(Span<float> inMix, ReadOnlySpan<short> inSamples, float inLoud, float inChange)
    {
        int start = (int)position;
        double from = position - start;
        position += inMix.Length * Speed;
        if (from == 0 && Speed == 1)
        {
            var straight = inSamples.Slice(start, inMix.Length);
            for (int i = 0; i < inMix.Length; i++) inMix[i] += (inLoud + inChange * i) * straight[i];
            return;
        }
        float place = (float)from, speed = (float)Speed;
        var stretch = inSamples[start..];
        for (int i = 0; i < inMix.Length; i++)
        {
            float exact = place + speed * i;
            int at = Math.Min((int)exact, stretch.Length - 2);
            inMix[i] += (inLoud + inChange * i) * (stretch[at] + (stretch[at + 1] - stretch[at]) * (exact - at));
        }
    }
}
