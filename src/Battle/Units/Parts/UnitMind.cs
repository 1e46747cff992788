/*
 * Drives one unit through its states: the machine calls the Enter, Update and Exit methods here,
 * and these change state through the unit. Idle is the hub, where the unit waits for its cooldown,
 * finds a target and goes on to walk or attack; attack, stun and frost lead back to it. MainTarget
 * and AttackCoolTime outlive the single state and link one attack to the next. What differs
 * between kinds of units is left to the hooks of IUnitKind.
 */
namespace Fair.Game.Battle.Units;

/// <summary>What a unit does by itself: find somebody, walk up, strike, be stunned, die.</summary>
internal sealed class UnitMind : IStatMachineOnly
{
    private const float WALK_CLIP_PER_SPEED = 2;
    private const float UNITS_PER_MOVE_SPEED = 1.5f;
    private const float COOLING_PER_ATTACK_SPEED = 0.6f;

    private readonly UnitBase unit;
    /// <summary>
    /// The same object as unit, seen through the hooks its kind fills in.
    /// </summary>
    private readonly IUnitKind kind;
    /// <summary>
    /// The state methods take no argument, so Update leaves the seconds here before it runs the
    /// machine.
    /// </summary>
    private float delta;

    public UnitMind(UnitBase inUnit)
    {
        (unit, kind) = (inUnit, inUnit);
        Machine = new(this);
    }

    public UnitStateMachine<IStatMachineOnly> Machine { get; }

    public FindTargetData? MainTarget { get; set; }

    public float AttackCoolTime { get; set; }

    private static BattleManager Battle => BattleManager.Instance;

    private UnitBody Body => unit.Body;

    private UnitStat Stat => unit.statData;

    /// <summary>
    /// False without a target, since null is not equal to false. UpdateMove therefore tests for
    /// null itself.
    /// </summary>
    private bool IsTargetLost => MainTarget?.TargetUnit.IsTargetAble() == false;

    public void Reset() => (MainTarget, AttackCoolTime) = (null, 0);

    public void Update(float inSeconds)
    {
        delta = inSeconds;
        Machine.Update();
        // The cooldown starts at 1 and loses 0.6 a second at attack speed 1, which makes about
        // 1.67 seconds, or 0.83 at speed 2. It may fall below zero; only above zero does it hold
        // the unit back.
        AttackCoolTime -= inSeconds * Stat.AtkSpdValue * COOLING_PER_ATTACK_SPEED;
    }

    /// <summary>Its arrival is over, and no fight has begun.</summary>
    public void Breathe()
    {
        if (Body.Animator.State == UnitBase.ANIMATION_NAME_SPAWN && Body.IsClipDone) Body.PlayAgain(UnitBase.ANIMATION_NAME_IDLE);
    }

    /// <summary>Plays an attack, whose events strike.</summary>
    public void Attack(string inClip, float inSpeed)
    {
        if (!unit.isInBattle) return;
        if (IsTargetLost)
        {
            LoseTarget();
            return;
        }
        // The clip is already playing: starting it again would put off its events and renew the
        // cooldown.
        if (Body.Animator.State == inClip) return;
        AttackCoolTime = 1;
        Body.PlayAgain(inClip, inSpeed);
    }

    /// <summary>Its blow has nobody to fall on: it may look for somebody else at once.</summary>
    public void GiveUpAttack()
    {
        AttackCoolTime = 0;
        unit.ChangeState(IdleState.Instance);
    }

    void IStatMachineOnly.EnterSpawn() => Body.Play(UnitBase.ANIMATION_NAME_SPAWN);

    void IStatMachineOnly.UpdateSpawn()
    {
        if (Body.IsClipDone) unit.ChangeState(IdleState.Instance);
    }

    void IStatMachineOnly.ExitSpawn() { }

    void IStatMachineOnly.EnterIdle()
    {
        // While a forced action applies, its clip must not be replaced by the idle one.
        if (unit.ForceActionController.IsEnforceActionApply) return;
        Body.Play(UnitBase.ANIMATION_NAME_IDLE);
        kind.EnterIdle();
    }

    void IStatMachineOnly.UpdateIdle()
    {
        if (unit.ForceActionController.IsEnforceActionApply || AttackCoolTime > 0) return;
        if (MainTarget is not { } target)
        {
            // Finding takes this update; the distance is looked at in a later one. If nobody is
            // found, the search is repeated.
            MainTarget = Battle.Unit.FindTargets(unit.WorldPosition, unit.OtherSide).GetTarget(unit);
            return;
        }
        if (!target.TargetUnit.IsTargetAble())
        {
            MainTarget = null;
            return;
        }
        target.UpdateDistance(unit.WorldPosition);
        unit.UpdateLookAtMoveDir(target.TargetUnit.WorldPosition.X);
        // Only the range counts here, while UpdateMove adds the target's size. With range 1.5,
        // size 0.5 and distance 1.8 the unit enters Move and attacks on its first update there,
        // without a step.
        unit.ChangeState(target.Distance <= Stat.AttackRange ? AttackState.Instance : MoveState.Instance);
    }

    void IStatMachineOnly.ExitIdle() { }

    /// <summary>
    /// The clip's speed is set on entry only, whereas the steps follow MoveSpeed at each update.
    /// </summary>
    void IStatMachineOnly.EnterMove() => Body.Play(UnitBase.ANIMATION_NAME_MOVE, WALK_CLIP_PER_SPEED * Stat.MoveSpeed);

    void IStatMachineOnly.UpdateMove()
    {
        if (MainTarget is not { } target || !target.TargetUnit.IsTargetAble())
        {
            LoseTarget();
            return;
        }
        var goal = target.TargetUnit.WorldPosition;
        target.UpdateDistance(unit.WorldPosition);
        if (target.Distance <= Stat.AttackRange + target.TargetUnit.UnitAreaSize)
        {
            unit.UpdateLookAtAttackDir(goal.X);
            unit.ChangeState(AttackState.Instance);
            return;
        }
        // Scaled by time, so the pace does not depend on the frame rate: 0.02 seconds at speed 2
        // give a factor of 0.06.
        unit.WorldPosition += Direction.Between(unit.WorldPosition, goal) * (delta * Stat.MoveSpeed * UNITS_PER_MOVE_SPEED);
        unit.UpdateLookAtMoveDir(goal.X);
    }

    void IStatMachineOnly.ExitMove() { }

    void IStatMachineOnly.EnterAttack()
    {
        if (IsTargetLost)
        {
            LoseTarget();
            return;
        }
        // Counts from the start of the attack, so the cooldown already runs during the clip.
        AttackCoolTime = 1;
        kind.EnterAttack();
    }

    void IStatMachineOnly.UpdateAttack()
    {
        if (!Body.IsClipDone) return;
        // The test for at least 1 leaves out units without SP, for whom 0 >= 0 would cancel every
        // cooldown.
        if (Stat.spValue >= 1 && Stat.currentSp >= Stat.spValue) AttackCoolTime = 0; // the SP skill follows at once
        unit.ChangeState(IdleState.Instance);
    }

    void IStatMachineOnly.ExitAttack() => kind.ExitAttack();

    void IStatMachineOnly.EnterStun()
    {
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.ALL_STUN_IMMUNITY, out _))
        {
            // Left before clip, effect and sound have started.
            unit.ChangeState(IdleState.Instance);
            return;
        }
        Body.Play(UnitBase.ANIMATION_NAME_STUN);
        unit.bodyEffectController.ActivateEffect(eBodyEffectType.STUN);
        Battle.Scene.PlaySFX("ingame_units_stun");
    }

    void IStatMachineOnly.UpdateStun() => WaitForItsEnd();

    void IStatMachineOnly.ExitStun() => unit.bodyEffectController.DeActivateEffect(eBodyEffectType.STUN);

    void IStatMachineOnly.EnterFrozen()
    {
        // Stops the clip where it is. ExitFrozen sets the speed to 1, not to what it was before.
        Body.SetSpeed(0);
        unit.bodyEffectController.ActivateEffect(eBodyEffectType.FROZEN);
    }

    void IStatMachineOnly.UpdateFrozen() => WaitForItsEnd();

    void IStatMachineOnly.ExitFrozen()
    {
        Body.SetSpeed(1);
        unit.bodyEffectController.DeActivateEffect(eBodyEffectType.FROZEN);
    }

    void IStatMachineOnly.EnterDead()
    {
        Body.PlayAgain(UnitBase.ANIMATION_NAME_DEAD);
        kind.EnterDead();
    }

    void IStatMachineOnly.UpdateDead()
    {
        // The body stays on the field until its death clip is done.
        if (Body.IsClipDone) kind.LeaveField();
    }

    void IStatMachineOnly.ExitDead() { }

    private void LoseTarget()
    {
        // The cooldown is kept, unlike in GiveUpAttack, so losing a target does not bring the next
        // attack forward.
        MainTarget = null;
        unit.ChangeState(IdleState.Instance);
    }

    private void WaitForItsEnd()
    {
        // StateDuration has to be set by whoever brings the state about. It is tested before it is
        // reduced: 0.05 with steps of 0.02 ends on the fourth update.
        if (Machine.StateDuration <= 0) unit.ChangeState(IdleState.Instance);
        else Machine.StateDuration -= delta;
    }
}
