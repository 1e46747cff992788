/*
 * Carries a unit along an arc to its destination, or some way past it, by a tween. The base class
 * ends the jump when the time is up or IsThere reports the unit close enough. The easing holds it
 * still for the first 15% of the time.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A jump in an arc, over everybody but never off the meadow.</summary>
internal sealed class ForceJumpAction(UnitBase inOwner) : ForceActionBase(inOwner, eForceActionType.ForceJump)
{
    private const float HEIGHT = 0.6f;
    private const float OVERSHOOT_PER_SIZE = 1.2f;
    private const float NEAR_ENOUGH = 0.1f;

    /// <summary>A short crouch, then off and softly down.</summary>
    private static readonly Ease jump = new(time => time < 0.15f ? 0 : Ease.InOutSine.At((time - 0.15f) / 0.85f));

    private Tween? jumpTween;
    private Vector2 destPos;

    protected override CrowdControlAbleType WhileApplied => CrowdControlAbleType.Wait;

    protected override bool IsFlying => true;

    /// <summary>
    /// Measured to the overshot point, so a jump shorter than 0.1 ends at its first update.
    /// </summary>
    protected override bool IsThere => Vector2.Distance(Owner.WorldPosition, destPos) < NEAR_ENOUGH;

    public override void Pause(bool isPause)
    {
        if (isPause) jumpTween?.Pause();
        else jumpTween?.Resume();
    }

    protected override void OnActivate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        Owner.Body.Play(inAnimationName);
        var from = Owner.WorldPosition;
        // Size 0.5 and overshoot 1 land 0.6 beyond the destination. That can lead outside again,
        // hence the second Meadow.Inside.
        destPos = Meadow.Inside(inDestination + Direction.Between(from, inDestination) * (Owner.UnitAreaSize * OVERSHOOT_PER_SIZE * inOvershoot));
        // Midway and 0.6 higher: from (0, 0) to (4, 0) the top is (2, 0.6).
        var top = (from + destPos) / 2 + new Vector2(0, HEIGHT);
        jumpTween = Owner.MoveAlong([top, destPos], inSeconds, jump).OnGameTime();
    }

    protected override void OnComplete() => Owner.WorldPosition = destPos;

    protected override void OnEnd() => jumpTween?.Stop();
}
