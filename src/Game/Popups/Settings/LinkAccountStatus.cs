namespace Fair.Game.Popups;

/// <summary>Which of two saved games the player keeps.</summary>
public enum LinkAccountStatus
{
    NONE = 0,
    LINK_PREVIOUS = 1,
    OVERWRITE_CURRENT = 2,
}
