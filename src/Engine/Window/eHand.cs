namespace Fair.Engine;

/// <summary>What the player points with. The game follows one at a time.</summary>
public enum eHand
{
    Mouse,
    Finger,
}
