using System.Numerics;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const float CLIP_END = 0.99f;
    private const float USUAL_RADIUS = 0.4f;

    /// <summary>The clip's speed before the pause, while there is one.</summary>
    private float? heldSpeed;

    /// <summary>Its picture, whose clips say when a blow falls.</summary>
    public Figure unitGO { get; private set; } = null!;

    protected Animator unitAnimator => unitGO.Animator;

    private bool isClipDone => unitAnimator.NormalizedTime >= CLIP_END;

    /// <summary>Once, when it is built: what it looks like and how much room it takes.</summary>
    internal void Dress(Figure inFigure, float inRadius)
    {
        unitGO = inFigure;
        circleCollider.Radius = shadowTrans.Radius = inRadius;
        float chest = 0.01f + 1.1f * inRadius;
        dirTargetTrans.Position = new Vector2(-inRadius, chest);
        bodyEffectController.Scale = new Vector2(0.5f + inRadius / (2 * USUAL_RADIUS));
        bodyEffectController.Position = new Vector2(0, 0.45f) * bodyEffectController.Scale;
        dirContainer.Add(new Upright { inFigure });
        unitAnimator.EventFired += HearAnimation;
    }

    /// <summary>A clip tells something: a blow, or an event of the kind's own, which its override hears first.</summary>
    protected virtual void OnAnimatorListener(string inAnimationName)
    {
        int attackId = inAnimationName switch
        {
            ANIMATION_NAME_ATTACK_01 => 0,
            ANIMATION_NAME_SKILL_01 => 1,
            ANIMATION_NAME_SKILL_02 => 2,
            ANIMATION_NAME_SKILL_03 => 3,
            _ => -1,
        };
        if (attackId >= 0 && MainTarget?.TargetUnit.IsTargetAble() == true)
        {
            OnAttack(attackId);
            return;
        }
        attackCoolTime = 0;
        ChangeState(UnitStates.Idle);
    }

    /// <summary>What the clip of its death tells. There are no blows any more.</summary>
    protected virtual void OnDeadAnimatorListener(string inAnimationName) { }

    /// <summary>Goes on if the clip plays already.</summary>
    protected void Play(string inState, float inSpeed = 1)
    {
        if (unitAnimator.State != inState) PlayAgain(inState, inSpeed);
    }

    protected void PlayAgain(string inState, float inSpeed = 1)
    {
        SetAnimatorSpeed(inSpeed);
        unitAnimator.Play(inState);
    }

    /// <summary>In a pause it takes effect when that ends.</summary>
    private void SetAnimatorSpeed(float inSpeed)
    {
        if (heldSpeed != null) heldSpeed = inSpeed;
        else unitAnimator.Speed = inSpeed;
    }

    /// <summary>Back in the pool no pause holds it any longer.</summary>
    private void FreeAnimator()
    {
        heldSpeed = null;
        unitAnimator.Speed = 1;
    }

    private void HoldAnimator(bool inHold)
    {
        if (inHold == (heldSpeed != null)) return;
        (float speed, heldSpeed) = inHold ? (0, unitAnimator.Speed) : (heldSpeed!.Value, (float?)null);
        unitAnimator.Speed = speed;
    }

    /// <summary>Those who fell, were stunned or froze in the middle of a blow do not strike.</summary>
    private void HearAnimation(string inAnimationName)
    {
        if (!isInBattle)
        {
            if (Battle.Scene.IsSimulatePhase) OnDeadAnimatorListener(inAnimationName); // nothing strikes into the result
        }
        else if (CurrentState != UnitStates.Stun && CurrentState != UnitStates.Frozen) OnAnimatorListener(inAnimationName);
    }

    /// <summary>Before the fight nobody leads it on from its arrival.</summary>
    private void BreatheAfterSpawn()
    {
        if (CurrentState == UnitStates.Spawn && unitAnimator.State == ANIMATION_NAME_SPAWN && isClipDone) PlayAgain(ANIMATION_NAME_IDLE);
    }
}
