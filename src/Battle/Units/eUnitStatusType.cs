namespace Fair.Game.Battle.Units;

/// <summary>What a hit does to the will of its target.</summary>
public enum eUnitStatusType
{
    NONE,
    STUN,
    FROZEN,
}
