namespace Fair.Game.Battle.Control;

/// <summary>How a new unit comes into view.</summary>
public enum eArrival
{
    /// <summary>It is there.</summary>
    None = 0,

    /// <summary>As a light that flies to its stone.</summary>
    Flight = 1,

    /// <summary>In a ring on the ground.</summary>
    Warp = 2,
}
