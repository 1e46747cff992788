namespace Fair.Engine;

/// <summary>One wave with its pitch and its course of loudness. Times are in seconds, pitches in semitones with C4 at 60.</summary>
internal sealed record SoundTone
{
    public required eWave Wave { get; init; }

    public double Pitch { get; init; }

    public SoundCurve? Bend { get; init; }

    /// <summary>Swings a second, semitones, start.</summary>
    public double[]? Vibrato { get; init; }

    /// <summary>Semitones between two waves that sound together.</summary>
    public double? Twin { get; init; }

    public double Breath { get; init; }

    /// <summary>Attack, decay, sustain, release.</summary>
    public required double[] Envelope { get; init; }

    public double? Length { get; init; }

    /// <summary>The ratio of a second wave that shakes the first, how much, and how soon that fades.</summary>
    public double[]? Modulation { get; init; }

    public double Width { get; init; }

    /// <summary>What a struck or plucked thing rings with; empty for other waves.</summary>
    public IReadOnlyList<Partial> Partials { get; init; } = [];

    /// <summary>A struck thing rings out, whatever the length of its note, unless it is damped.</summary>
    public bool IsDamped { get; init; }
}

internal readonly record struct Partial(double Ratio, double Gain, double Seconds);
