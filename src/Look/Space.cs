namespace Fair.Game.Look;

/// <summary>Distances, so that everything stands on one grid.</summary>
public static class Space
{
    public const float S = 8;

    /// <summary>Between two things.</summary>
    public const float M = 12;

    /// <summary>From the edge of the screen, and between groups.</summary>
    public const float L = 24;

    /// <summary>Inside a large panel.</summary>
    public const float Xl = 36;

    /// <summary>The smallest thing a finger should have to hit.</summary>
    public const float Touch = 96;
}
