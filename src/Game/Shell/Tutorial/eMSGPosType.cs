namespace Fair.Game.Shell;

/// <summary>Where the words of a tutorial stand.</summary>
public enum eMSGPosType
{
    TOP = 0,
    CENTER = 1,
    BOTTOM = 2,
    FLOOR = 3,
}
