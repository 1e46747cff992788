namespace Fair.Engine;

/// <summary>How a sound is made: a tone, or a group of further recipes, with its repeats and what is done to the whole.</summary>
internal sealed record Recipe
{
    public double At { get; init; }

    public double Gain { get; init; }

    /// <summary>Semitones for everything inside.</summary>
    public double Up { get; init; }

    /// <summary>Stretches every time inside.</summary>
    public double Slow { get; init; }

    /// <summary>The body of a voice: it moves the bands alone.</summary>
    public double Size { get; init; }

    public required RepeatPlan Repeats { get; init; }

    /// <summary>A recipe has either a tone or layers.</summary>
    public SoundTone? Tone { get; init; }

    public IReadOnlyList<Recipe> Layers { get; init; } = [];

    public required SoundFilter Filter { get; init; }

    public required SoundSpace Space { get; init; }
}

/// <summary>The semitones of each repeat, the seconds between them, and how each differs from the one before.</summary>
internal sealed record RepeatPlan(double[] Tune, double Every, double ThenUp, double ThenGain, double ThenEvery, double[]? Loose);

/// <summary>What is done to a tone before its envelope, and to a group's sum.</summary>
internal sealed record SoundFilter(double? Drive, IReadOnlyList<Band> Bands, SoundCurve? HighPass, SoundCurve? LowPass);

/// <summary>A ringing filter, as a throat or a box has several.</summary>
internal readonly record struct Band(SoundCurve Hz, double Width, double Gain);

/// <summary>What comes last: a course of loudness, a tremble, an echo and the room around it.</summary>
internal sealed record SoundSpace(SoundCurve? Amp, double[]? Tremolo, double[]? Echo, double[]? Room);
