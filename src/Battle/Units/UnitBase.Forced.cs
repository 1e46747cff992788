using System.Numerics;

namespace Fair.Game.Battle.Units;

// What takes it out of its own hands.
public abstract partial class UnitBase
{
    /// <summary>Another unit pushes or throws this one. An immune one stands firm.</summary>
    public bool EnforceAction(eForceActionType inType, string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot = 0) =>
        !CheckApplyBuff(eBuffType.IMMUNED) && ForceAction(inType, inAnimationName, inDestination, inSeconds, inOvershoot);

    /// <summary>It jumps, dives or vanishes by itself.</summary>
    /// <param name="inOvershoot">How many times its own width a jump goes on behind its goal.</param>
    public bool ForceAction(eForceActionType inType, string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot = 0)
    {
        if (!activeSimulation || !isInBattle) return false;
        if (!ForceActionController.EnforceAction(inType, inAnimationName, inDestination, inSeconds, inOvershoot)) return false;
        if (CurrentState != StunState.Instance && CurrentState != FrozenState.Instance) ChangeState(IdleState.Instance);
        return true;
    }

    /// <summary>Does something when the present action is complete, or whatever way it ends. False if that is not the present one.</summary>
    public bool AddEnforceActionEvent(eForceActionType inType, bool isCompleteAction, Action inEvent)
    {
        if (!activeSimulation || !isInBattle) return false;
        return isCompleteAction ? ForceActionController.AddCompleteAction(inType, inEvent) : ForceActionController.AddFinalAction(inType, inEvent);
    }
}
