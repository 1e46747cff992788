namespace Fair.Game.Events;

/// <summary>How a step of the lucky track stands to the player.</summary>
public enum eStepState
{
    /// <summary>It needs more points.</summary>
    Far,

    /// <summary>The points suffice, but earlier steps come first.</summary>
    Reached,

    /// <summary>It can be claimed by itself.</summary>
    Next,

    Claimed,
}
