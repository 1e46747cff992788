/*
 * Leaves the unit where it stands while the time runs, and moves it only on completion. An
 * interrupted teleport therefore doesn't move it at all.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>Gone, and after a while there.</summary>
internal sealed class ForceTeleportAction(UnitBase inOwner) : ForceActionBase(inOwner, eForceActionType.ForceTeleport)
{
    private Vector2 teleportPos;

    protected override CrowdControlAbleType WhileApplied => CrowdControlAbleType.Wait;

    protected override void OnActivate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        Owner.Body.Play(inAnimationName);
        teleportPos = inDestination;
    }

    protected override void OnComplete() => Owner.WorldPosition = teleportPos;
}
