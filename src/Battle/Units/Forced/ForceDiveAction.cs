/*
 * Drops a unit from a point in the sky onto its destination with a tween, while the base class
 * counts the time and ends the action. The tween and the countdown run side by side, so Pause has
 * to halt the tween itself.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A dive out of the sky. Nothing can stop it.</summary>
internal sealed class ForceDiveAction(UnitBase inOwner) : ForceActionBase(inOwner, eForceActionType.ForceDive)
{
    private static readonly Vector2 skyPos = new(-5, 8);

    private Tween? diveTween;
    private Vector2 destPos;

    protected override CrowdControlAbleType WhileApplied => CrowdControlAbleType.NoneAble;

    protected override bool IsFlying => true;

    public override void Pause(bool isPause)
    {
        if (isPause) diveTween?.Pause();
        else diveTween?.Resume();
    }

    protected override void OnActivate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        Owner.Body.Play(inAnimationName);
        destPos = inDestination;
        // The unit is put into the sky at once: a dive to (2, 1) starts at (-3, 9).
        Owner.WorldPosition = inDestination + skyPos;
        Owner.UpdateLookAtAttackDir(inDestination.X);
        diveTween = Owner.MoveTo(inDestination, inSeconds, Ease.InQuad).OnGameTime();
    }

    /// <summary>
    /// The countdown may end before the tween's last step, so the exact place is set here.
    /// </summary>
    protected override void OnComplete() => Owner.WorldPosition = destPos;

    protected override void OnEnd() => diveTween?.Stop();
}
