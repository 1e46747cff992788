namespace Fair.Game.Lobby;

/// <summary>What a recruit can bring, as the server numbers it.</summary>
public enum ePickUpKind
{
    UNIT = 0,
    GOLD = 1,
    CASH = 2,
    MYTH_STONE = 3,
    NONE = 255,
}
