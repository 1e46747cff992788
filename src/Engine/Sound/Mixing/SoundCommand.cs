namespace Fair.Engine;

/// <summary>What the game tells the mixer.</summary>
internal readonly record struct SoundCommand(eSoundAct Act, int Player)
{
    public eSoundKind Kind { get; init; }

    public SoundClip? Clip { get; init; }

    public bool IsLoop { get; init; }

    /// <summary>A loudness.</summary>
    public float Value { get; init; }

    /// <summary>The loudness of this one play, whatever its player's.</summary>
    public float Gain { get; init; }

    public float Speed { get; init; }
}

internal enum eSoundAct
{
    Start,
    Stop,
    SetPlayerVolume,
    SetVolume,
    SetPaused,
}
