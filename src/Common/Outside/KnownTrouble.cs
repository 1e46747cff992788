namespace Fair.Game.Common;

/// <summary>A failure that the player can do something about.</summary>
/// <param name="inWords">What is wrong, in the player's language.</param>
public sealed class KnownTrouble(string inWords, Exception? inCause = null) : Exception(inWords, inCause)
{
    /// <summary>What the player presses to have it done, where that is more than another try.</summary>
    public string? Yes { get; init; }
}
