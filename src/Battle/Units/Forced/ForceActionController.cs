/*
 * Decides which one forced action leads a unit's body. One instance of each kind is kept and used
 * again, and CurrentActionBase points to the one in charge. EnforceAction starts it, OnUpdate
 * drives it, and Clear interrupts it. Callbacks are taken only for the current action and are
 * emptied when it ends, so add them after EnforceAction has returned true.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>What leads a unit's body at the moment, if it is not itself.</summary>
public sealed class ForceActionController(UnitBase inOwner)
{
    private readonly ForceActionBase[] actions =
        [new ForceMoveAction(inOwner), new ForceJumpAction(inOwner), new ForceDiveAction(inOwner), new ForceTeleportAction(inOwner)];

    public ForceActionBase? CurrentActionBase { get; private set; }

    public bool IsEnforceActionApply => CurrentActionBase is { isApply: true };

    /// <summary>Refused while a higher kind leads the unit; an equal one begins anew.</summary>
    public bool EnforceAction(eForceActionType inType, string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        // With nothing in charge the comparison with null is false, so any known kind may start. A
        // jump is refused during a dive, but a teleport breaks the dive off.
        if (Find(inType) is not { } next || inType < CurrentActionBase?.ActionType) return false;
        // Must come before Activate: next may be the same instance, whose old tween and callbacks
        // have to be finished first.
        Clear();
        CurrentActionBase = next;
        next.Activate(inAnimationName, Meadow.Inside(inDestination), inSeconds, inOvershoot);
        return true;
    }

    public bool StopAction(eForceActionType inType)
    {
        if (Find(inType) is not { } action || action != CurrentActionBase) return false;
        Clear();
        return true;
    }

    public bool AddCompleteAction(eForceActionType inType, Action inCallback)
    {
        if (Find(inType) is not { } action || action != CurrentActionBase) return false;
        // Removing before adding keeps the same callback from running twice.
        action.CompleteAction -= inCallback;
        action.CompleteAction += inCallback;
        return true;
    }

    public bool AddFinalAction(eForceActionType inType, Action inCallback)
    {
        if (Find(inType) is not { } action || action != CurrentActionBase) return false;
        action.FinalAction -= inCallback;
        action.FinalAction += inCallback;
        return true;
    }

    /// <summary>Gives the unit back to itself.</summary>
    public void Clear()
    {
        var action = CurrentActionBase;
        // Emptied before StopAction, because that runs the final callbacks, and one that calls
        // Clear again must find nothing to stop.
        CurrentActionBase = null;
        if (action is { isApply: true }) action.StopAction();
    }

    public void OnUpdate(bool isPause, float inSeconds)
    {
        if (CurrentActionBase is not { } action) return;
        // Passed on in both states, since tweens have to be halted and resumed apart from the
        // countdown in UpdateAction.
        action.Pause(isPause);
        if (isPause) return;
        // Leaving battle counts as an interruption: only the final callbacks run, not the complete
        // ones.
        if (!inOwner.isInBattle) Clear();
        else if (action.isApply) action.UpdateAction(inSeconds);
        else CurrentActionBase = null;
    }

    private ForceActionBase? Find(eForceActionType inType)
    {
        var found = Array.Find(actions, action => action.ActionType == inType);
        if (found == null) Log.Error($"{inType}이 EnforceActionBaseDic에 초기화되지 않았습니다.");
        return found;
    }
}
