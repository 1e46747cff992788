/*
 * Steers a projectile in a straight line, turning it towards a live target on each frame; a shot
 * at a place keeps its first heading.
 */
using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Flies straight, and after its target. It stops up to one step short.</summary>
public class DirectProjectile(ProjectileRow inRow) : ProjectileBase(inRow)
{
    private Vector2 moveDir;

    public override void SetTarget(UnitBase inTarget)
    {
        base.SetTarget(inTarget);
        Aim(inTarget.WorldPosition);
    }

    public override void SetTarget(Vector2 inTargetPos, eUnitSide inSide)
    {
        base.SetTarget(inTargetPos, inSide);
        Aim(inTargetPos);
    }

    protected override void Fly(float inDelta)
    {
        if (mainTarget is { } target) Aim(target.WorldPosition);
        float step = Row.Speed * inDelta;
        WorldPosition += moveDir * step;
        // The step is also the tolerance. With a step of 0.2 and 0.5 to go, it moves to 0.3, then
        // to 0.1, and completes there.
        if (Vector2.Distance(WorldPosition, targetPos) < step) OnComplete();
    }

    private void Aim(Vector2 inAt)
    {
        targetPos = inAt;
        moveDir = Direction.Between(WorldPosition, inAt);
        if (moveDir != Vector2.Zero) Rotation = MathF.Atan2(moveDir.Y, moveDir.X) * (180 / MathF.PI);
    }
}
