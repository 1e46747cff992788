/*
 * Strikes the units inside an arc that opens towards a target. SetField fixes the direction and
 * the angle and then starts the effect through the base class, whose ticks call Strike. The effect
 * must stand in its place before SetField, because the direction is measured from there.
 */
using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Strikes those before it, within an angle.</summary>
public sealed class FieldEffectArcHitBase(FieldEffectRow inRow) : FieldEffectHitBase(inRow)
{
    private Vector2 direction;
    private float degree;

    public override void Init()
    {
        base.Init();
        (direction, degree) = (Vector2.Zero, 0);
    }

    /// <summary>Towards the target, and so many degrees wide in all.</summary>
    public void SetField(float inDurationSec, UnitDamageData inDamageData, UnitBase inTarget, float inDegree)
    {
        // Direction and angle are stored before the base SetField starts the effect. They are not
        // measured again, so the arc does not follow a target that walks on.
        direction = Direction.Between(WorldPosition, inTarget.WorldPosition);
        degree = inDegree;
        LookAt(inTarget.WorldPosition);
        SetField(inDurationSec, inDamageData, inTarget);
    }

    protected override void Strike()
    {
        // The base Strike is not called, so the target has no hit of its own: it is struck only if
        // it stands in the arc. Its side still decides who is looked for.
        var targets = Battle.Unit.FindTargets(WorldPosition, targetSide);
        foreach (var target in targets.GetTargetsInArc(damagedRange, direction, degree, WorldPosition)) OnActionTargets(target.TargetUnit);
    }
}
