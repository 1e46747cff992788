/*
 * Carries a unit through its states as the state machine calls Enter, Update and Exit. Idle is the
 * hub: it picks a target, waits out attackCoolTime and sends the unit to Move or Attack, while
 * spawning, attacks, stuns and freezes lead back to it. MainTarget and attackCoolTime outlive a
 * change of state and so link one state to the next. Dead changes to no other state here; it
 * clears up and switches the unit off.
 */
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Effects;
using Fair.Tables;

namespace Fair.Game.Battle.Units;

// What a unit does by itself: find somebody, walk up, strike, be stunned, die. Kinds change it through the hooks only.
public abstract partial class UnitBase
{
    private const float WALK_CLIP_PER_SPEED = 2;
    private const float UNITS_PER_MOVE_SPEED = 1.5f;

    /// <summary>Called by <see cref="OnEnterAttack"/>: plays an attack, whose events strike, at <see cref="unitAnimatorSpeed"/>.</summary>
    protected void ForceEnterAttack(string inAnimationName)
    {
        if (!isInBattle) return;
        // Without a target the comparison is null == false, which is false, so the attack goes
        // ahead; only a target that can no longer be chosen stops it.
        if (MainTarget?.TargetUnit.IsTargetAble() == false)
        {
            LoseTarget();
            return;
        }
        // A clip that already runs is left to finish instead of starting over.
        if (unitAnimator.State == inAnimationName) return;
        attackCoolTime = 1;
        PlayAgain(inAnimationName, unitAnimatorSpeed);
    }

    void IStatMachineOnly.EnterSpawn() => Play(ANIMATION_NAME_SPAWN);

    void IStatMachineOnly.UpdateSpawn()
    {
        if (isClipDone) ChangeState(UnitStates.Idle);
    }

    void IStatMachineOnly.ExitSpawn() { }

    void IStatMachineOnly.EnterIdle()
    {
        // An enforced action keeps its own clip: neither the idle clip nor the idle hook may
        // interrupt it.
        if (ForceActionController.IsEnforceActionApply) return;
        Play(ANIMATION_NAME_IDLE);
        UpdateIdleFromEffect();
    }

    void IStatMachineOnly.UpdateIdle()
    {
        if (ForceActionController.IsEnforceActionApply || attackCoolTime > 0) return;
        if (MainTarget is not { } target)
        {
            // The search takes up this update; distance and next state are settled in the
            // following one.
            MainTarget = Battle.Unit.FindTargets(WorldPosition, OtherSide).GetTarget(this);
            return;
        }
        if (!target.TargetUnit.IsTargetAble())
        {
            MainTarget = null;
            return;
        }
        target.UpdateDistance(WorldPosition);
        UpdateLookAtMoveDir(target.TargetUnit.WorldPosition.X);
        ChangeState(target.Distance <= statData.AttackRange ? UnitStates.Attack : UnitStates.Move);
    }

    void IStatMachineOnly.ExitIdle() { }

    /// <summary>
    /// With a MoveSpeed of 1.5 the clip plays at 3 and the unit covers 2.25 units a second. The
    /// clip speed is set on entry, whereas UpdateMove reads MoveSpeed afresh for each step.
    /// </summary>
    void IStatMachineOnly.EnterMove() => Play(ANIMATION_NAME_MOVE, WALK_CLIP_PER_SPEED * statData.MoveSpeed);

    void IStatMachineOnly.UpdateMove()
    {
        if (MainTarget is not { } target || !target.TargetUnit.IsTargetAble())
        {
            LoseTarget();
            return;
        }
        var goal = target.TargetUnit.WorldPosition;
        target.UpdateDistance(WorldPosition);
        // The target's radius counts as reach: with a range of 2 and a radius of 0.4 the walk ends
        // at 2.4.
        if (target.Distance <= statData.AttackRange + target.TargetUnit.UnitAreaSize)
        {
            UpdateLookAtAttackDir(goal.X);
            ChangeState(UnitStates.Attack);
            return;
        }
        WorldPosition += Direction.Between(WorldPosition, goal) * (Clock.Delta * statData.MoveSpeed * UNITS_PER_MOVE_SPEED);
        UpdateLookAtMoveDir(goal.X);
    }

    void IStatMachineOnly.ExitMove() { }

    void IStatMachineOnly.EnterAttack()
    {
        // Tested before the cooldown starts, so a target lost at this point does not delay the
        // search for another.
        if (MainTarget?.TargetUnit.IsTargetAble() == false)
        {
            LoseTarget();
            return;
        }
        attackCoolTime = 1;
        OnEnterAttack();
    }

    void IStatMachineOnly.UpdateAttack()
    {
        if (!isClipDone) return;
        if (statData.spValue >= 1 && statData.currentSp >= statData.spValue) attackCoolTime = 0; // the SP skill follows at once
        ChangeState(UnitStates.Idle);
    }

    void IStatMachineOnly.ExitAttack() => OnExitAttack();

    void IStatMachineOnly.EnterStun()
    {
        // The immunity is looked up on entry, so a stun that is already running is not ended here.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.ALL_STUN_IMMUNITY, out _))
        {
            ChangeState(UnitStates.Idle);
            return;
        }
        Play(ANIMATION_NAME_STUN);
        bodyEffectController.ActivateEffect(eBodyEffectType.STUN);
        Battle.Scene.PlaySFX("ingame_units_stun");
    }

    void IStatMachineOnly.UpdateStun() => WaitForItsEnd();

    void IStatMachineOnly.ExitStun() => bodyEffectController.DeActivateEffect(eBodyEffectType.STUN);

    void IStatMachineOnly.EnterFrozen()
    {
        // Plays no clip: speed 0 holds the unit in the pose it had, and ExitFrozen must set the
        // speed again or it would leave the animator halted.
        SetAnimatorSpeed(0);
        bodyEffectController.ActivateEffect(eBodyEffectType.FROZEN);
    }

    void IStatMachineOnly.UpdateFrozen() => WaitForItsEnd();

    void IStatMachineOnly.ExitFrozen()
    {
        SetAnimatorSpeed(1);
        bodyEffectController.DeActivateEffect(eBodyEffectType.FROZEN);
    }

    void IStatMachineOnly.EnterDead()
    {
        PlayAgain(ANIMATION_NAME_DEAD);
        OnEnterDeadFromDebuff();
        // Unsubscribe before the list is cleared, since it tells whose DeadCallback still holds
        // this unit; otherwise their later deaths would still call OnInvolvedKill.
        foreach (var target in involvedTargetSpawnIdList) target.DeadCallback -= OnInvolvedKill;
        involvedTargetSpawnIdList.Clear();
        ShowHpBar(false);
        shadowTrans.IsActive = spBar.IsActive = false;
        SkillAction = null;
        attackDamageData.Init();
        ClearUnitCoroutine();
        ResetBuff();
        ResetDebuff();
        ForceActionController.Clear();
        bodyEffectController.ResetAllEffect();
        bodyEffectController.DeActivateEffect(eBodyEffectType.SMOKE);
        ResetColor();
        OnEnterDead();
        // Listeners come last and find buffs, debuffs and the prepared hit already cleared.
        DeadCallback?.Invoke(this);
    }

    void IStatMachineOnly.UpdateDead()
    {
        // The body stays visible until the death clip is done; isInBattle is already false
        // meanwhile, so nobody can target it.
        if (!isClipDone) return;
        activeSimulation = false;
        IsActive = false;
    }

    void IStatMachineOnly.ExitDead() { }

    private void LoseTarget()
    {
        MainTarget = null;
        ChangeState(UnitStates.Idle);
    }

    private void WaitForItsEnd()
    {
        // Tests before it subtracts, so the state ends one update after the time is used up: 0.05
        // s at 0.02 s a frame leaves on the fourth update.
        if (stateMachine.StateDuration <= 0) ChangeState(UnitStates.Idle);
        else stateMachine.StateDuration -= Clock.Delta;
    }
}
