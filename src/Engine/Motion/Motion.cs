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

    /// <summary>The scale from which a popup or a cell grows as it arrives. The pixels made for its full size serve from here on; below, all in it would be painted twice.</summary>
    public const float NearlyGrown = 0.88f;
}
