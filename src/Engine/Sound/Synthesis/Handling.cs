namespace Fair.Engine;

/// <summary>What the recipes around a sound say about it: semitones, pace, size of the body, and the seconds a note is held.</summary>
internal readonly record struct Handling(double Up, double Slow, double Size, double? Hold)
{
    public static Handling Plain { get; } = new(0, 1, 1, null);
}
