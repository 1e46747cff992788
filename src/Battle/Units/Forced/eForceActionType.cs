namespace Fair.Game.Battle.Units;

/// <summary>What can take a unit out of its own hands. A higher one interrupts a lower one.</summary>
public enum eForceActionType
{
    None,
    ForcedMove,
    ForceJump,
    ForceDive,
    ForceTeleport,
}
