/*
 * Pushes a unit to its destination at constant speed, without a tween: each update adds a step to
 * its position.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A push along a line. The unit can be hit and stunned on the way.</summary>
internal sealed class ForceMoveAction(UnitBase inOwner) : ForceActionBase(inOwner, eForceActionType.ForcedMove)
{
    private Vector2 speed;

    public override bool TargetAble => true;

    protected override CrowdControlAbleType WhileApplied => CrowdControlAbleType.Able;

    protected override void OnActivate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        var way = inDestination - Owner.WorldPosition;
        // No time means no division: the unit is placed at once and the next update ends the
        // action.
        speed = inSeconds > 0 ? way / inSeconds : Vector2.Zero;
        if (inSeconds <= 0) Owner.WorldPosition = inDestination;
    }

    /// <summary>
    /// The base class cuts the last step to the time left, so 2 units in 0.5 seconds never become
    /// more.
    /// </summary>
    protected override void OnUpdateAction(float inSeconds) => Owner.WorldPosition += speed * inSeconds;
}
