namespace Fair.Engine;

/// <summary>How long the interface takes for things, in seconds.</summary>
public static class Motion
{
    /// <summary>A button going down.</summary>
    public const float Instant = 0.06f;

    /// <summary>Leaving, fading, dimming.</summary>
    public const float Quick = 0.14f;

    /// <summary>Arriving: a popup, a unit on its stone.</summary>
    public const float Normal = 0.24f;

    /// <summary>Flying across the screen.</summary>
    public const float Slow = 0.42f;
}
