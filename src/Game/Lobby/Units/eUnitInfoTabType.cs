namespace Fair.Game.Lobby;

/// <summary>What can be read about a unit.</summary>
public enum eUnitInfoTabType
{
    STAT,
    ABILITY,
    RECIPE,
}
