namespace Fair.Game.Battle.Units;

/// <summary>What becomes of a stun that comes during a forced action.</summary>
public enum CrowdControlAbleType
{
    Able,
    NoneAble,

    /// <summary>It waits until the action is complete.</summary>
    Wait,
}
