/*
 * Renders a Recipe to a Tape by recursion: Play lays out the repeats, PlayOnce renders one of them
 * as a tone or as a group, and a group calls Play for its layers. The Handling passed down gathers
 * pitch, slowness and size on the way. Noise waves, breath and loose repeats draw from one Noise,
 * so changing the order or number of draws alters what sounds later. A returned tape belongs to
 * the caller, who disposes of it.
 */
namespace Fair.Engine;

/// <summary>Plays recipes onto tape. One synth makes one clip or one piece: its noise runs on from sound to sound.</summary>
internal sealed class Synth
{
    /// <summary>
    /// In seconds, 4.8 samples; it keeps the divisors in Shape above zero when attack or release is
    /// 0.
    /// </summary>
    private const double SHORTEST = 1e-4;

    /// <summary>Noise and voices come out of their filters as loud as this, however narrow those are.</summary>
    private const double EVEN_LOUDNESS = 0.35;

    public Noise Noise { get; } = new();

    /// <summary>A recipe with all its repeats.</summary>
    public Tape Play(Recipe inRecipe, in Handling inHow)
    {
        var how = new Handling(inHow.Up + inRecipe.Up, inHow.Slow * inRecipe.Slow, inHow.Size * inRecipe.Size, inHow.Hold);
        var plan = inRecipe.Repeats;
        var whole = new Tape();
        double at = 0, every = plan.Every;
        for (int i = 0; i < plan.Tune.Length; i++)
        {
            double late = 0, aside = 0, louder = 0;
            if (plan.Loose is { } loose) (late, aside, louder) = (loose[0] * Noise.Next(), loose[1] * Noise.Next(), loose[2] * Noise.Next());
            using var once = PlayOnce(inRecipe, how with { Up = how.Up + plan.Tune[i] + i * plan.ThenUp + aside });
            // The looseness shifts this repeat alone, since "at" is left as it was, and Max keeps
            // it from starting before the tape does.
            whole.Add(once, Tape.SamplesIn(Math.Max(0, at + late) * how.Slow), inRecipe.Gain * Math.Pow(plan.ThenGain, i) * (1 + louder));
            at += every;
            // With Every 1 and ThenEvery 0.5 the repeats start at 0, 1, 1.5 and 1.75, before Slow.
            every *= plan.ThenEvery;
        }
        return whole;
    }

    private Tape PlayOnce(Recipe inRecipe, in Handling inHow)
    {
        var tape = inRecipe.Tone is { } tone ? PlayTone(tone, inRecipe.Filter, inHow) : PlayLayers(inRecipe, inHow);
        Spaces.Apply(inRecipe.Space, tape, inHow.Slow);
        return tape;
    }

    private Tape PlayLayers(Recipe inRecipe, in Handling inHow)
    {
        var sum = new Tape();
        foreach (var layer in inRecipe.Layers)
        {
            using var played = Play(layer, inHow);
            // A layer's At is applied here, by its group, and stretched by the group's Slow but
            // not by the layer's own.
            sum.Add(played, Tape.SamplesIn(layer.At * inHow.Slow));
        }
        Filters.Apply(inRecipe.Filter, sum, inHow);
        return sum;
    }

    private Tape PlayTone(SoundTone inTone, SoundFilter inFilter, in Handling inHow)
    {
        // Higher notes ring shorter: two octaves above C4, 2^(-24 / 24) halves the time.
        double pitch = inTone.Pitch + inHow.Up, ring = inHow.Slow * Math.Pow(2, (60 - pitch) / 24);
        var partials = inTone.Partials.Select(partial => partial with { Seconds = partial.Seconds * ring }).ToArray();
        double attack = inTone.Envelope[0] * inHow.Slow, decay = inTone.Envelope[1] * inHow.Slow, release = inTone.Envelope[3] * inHow.Slow;
        double natural = partials.Length > 0 ? partials.Max(partial => partial.Seconds) : (inTone.Envelope[0] + inTone.Envelope[1]) * inHow.Slow;
        double? held = partials.Length > 0 && !inTone.IsDamped ? null : inHow.Hold;
        // The tone's own length comes first, then Hold, which Slow does not stretch here, then the
        // natural end. Undamped tones with partials pass over Hold.
        double length = inTone.Length * inHow.Slow ?? held ?? natural;

        var tape = new Tape(Tape.SamplesIn(length + release));
        using var row = PitchesOf(inTone, pitch, tape.Length, inHow.Slow);
        var pitches = row.Span;
        if (inTone.Twin is { } apart)
        {
            Waves.Add(inTone, partials, tape.Samples, pitches, -apart / 2, inHow.Slow, 0.5, Noise);
            Waves.Add(inTone, partials, tape.Samples, pitches, apart / 2, inHow.Slow, 0.5, Noise);
        }
        else
        {
            Waves.Add(inTone, partials, tape.Samples, pitches, 0, inHow.Slow, 1, Noise);
        }
        if (inTone.Breath != 0)
            foreach (ref double sample in tape.Samples) sample += inTone.Breath * Noise.Next();
        Filters.Apply(inFilter, tape, inHow);
        // Measured after the filters and before Shape, so the envelope does not count toward the
        // loudness. The 1e-12 keeps the gain finite when the power is 0.
        if (inTone.Wave == eWave.Noise || inFilter.Bands.Count > 0) tape.Amplify(EVEN_LOUDNESS / Math.Sqrt(Mastering.Power(tape.Samples) + 1e-12));
        Shape(tape.Samples, attack, decay, inTone.Envelope[2], length, release);
        return tape;
    }

    /// <summary>One pitch for the whole tone, or one for each sample.</summary>
    private static LongRow<double> PitchesOf(SoundTone inTone, double inPitch, int inLength, double inSlow)
    {
        // A row of one tells Waves.Add that the pitch stands still, which lets it take the cheaper
        // path for partials.
        bool isSteady = inTone.Bend == null && inTone.Vibrato == null;
        var row = inTone.Bend?.Draw(inLength, inSlow) ?? new LongRow<double>(isSteady ? 1 : inLength);
        var pitches = row.Span;
        foreach (ref double pitch in pitches) pitch += inPitch;
        if (inTone.Vibrato is not [var hz, var depth, var start]) return row;
        for (int i = 0; i < pitches.Length; i++)
        {
            double time = (double)i / Tape.RATE;
            // The swing grows from nothing to full depth in the 0.15 s after start.
            pitches[i] += depth * Math.Clamp((time - start) / 0.15, 0, 1) * Math.Sin(2 * Math.PI * hz * time);
        }
        return row;
    }

    private static void Shape(Span<double> inSamples, double inAttack, double inDecay, double inSustain, double inLength, double inRelease)
    {
        double rise = Math.Max(inAttack, SHORTEST) * Tape.RATE, end = inLength * Tape.RATE, release = Math.Max(inRelease, SHORTEST) * Tape.RATE;
        for (int i = 0; i < rise && i < inSamples.Length; i++) inSamples[i] *= i / rise;
        if (inDecay > 0)
        {
            // Decay begins at the next whole sample past the attack, and the power makes up for
            // the distance: an attack of 96.5 samples starts at 97 with half a sample's fading.
            int start = Math.Min((int)(inAttack * Tape.RATE) + 1, inSamples.Length);
            double fading = Waves.Fading(inDecay), fall = Math.Pow(fading, start - inAttack * Tape.RATE);
            foreach (ref double sample in inSamples[start..])
            {
                sample *= inSustain + (1 - inSustain) * fall;
                fall *= fading;
            }
        }
        for (int i = Math.Min((int)end, inSamples.Length); i < inSamples.Length; i++)
        {
            // Squared, so halfway through the release a quarter is left. The clamp holds 1 for a
            // sample just before a fractional end.
            double left = Math.Clamp(1 - (i - end) / release, 0, 1);
            inSamples[i] *= left * left;
        }
    }
}
