using System.Numerics;
using Fair.Game.Battle.Effects;

namespace Fair.Game.Battle.Units;

// Taken from the pool: Init, SetUnit. Each wave: BattleReset, SetStartBattle, StartBattleSimulation, BattleEnd. Back to the pool: Dispose.
public abstract partial class UnitBase
{
    /// <summary>Forgets its former life.</summary>
    public virtual void Init()
    {
        spawnId = 0;
        unitLevel = 1;
        statData = new UnitStat();
        StopMoving();
        activeBuffDic.Clear();
        activeDebuffDic.Clear();
        killMeUnitSpawnId = 0;
        HpBar.Init();
        spBar.Init();
        spBar.IsActive = false;
        stateMachine.Reset();
        ResetSimulation();
        ClearTexts();
        spChargeEffectQueue.Clear();
        bodyEffectController.Init();
        ForceActionController.Clear();
        ResetMaterial();
        IsSeen = true;
        Aside = Vector2.Zero;
    }

    public virtual void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        spawnId = inSpawnId;
        unitLevel = inUnitLevel;
        activeSimulation = false;
        circleCollider.IsActive = Battle.Scene.IsSimulatePhase;
        ChangeState(UnitStates.Spawn);
    }

    /// <summary>The wave begins; it still has to march in.</summary>
    public virtual void SetStartBattle()
    {
        ResetMaterial();
        UpdateShadow(true);
        ClearTexts();
        stateMachine.Reset();
        killMeUnitSpawnId = 0;
        bodyEffectController.ActivateEffect(eBodyEffectType.SMOKE);
    }

    /// <summary>It has arrived, and fights.</summary>
    public virtual void StartBattleSimulation()
    {
        activeSimulation = true;
        circleCollider.IsActive = true;
        ShowHpBar(true);
        ChangeState(UnitStates.Idle);
        ClearUnitCoroutine();
        StartUnitCoroutine("StartUnitUpdater", StartUnitUpdater());
    }

    public virtual void BattleEnd()
    {
        circleCollider.IsActive = false;
        SetAnimatorSpeed(1);
        ForceActionController.Clear();
        ResetBuff();
        ResetDebuff();
        ResetSimulation();
        ClearTexts();
        ResetMaterial();
        bodyEffectController.ResetAllEffect();
        if (isInBattle) ChangeState(UnitStates.Idle);
    }

    /// <summary>Back on its stone for the next wave, the fallen too.</summary>
    public virtual void BattleReset()
    {
        IsActive = IsSeen = true;
        Aside = Vector2.Zero;
        LookAhead();
        UpdateShadow(false);
        ForceActionController.Clear();
        ResetBuff();
        ResetDebuff();
        ResetSimulation();
        ClearTexts();
        ShowHpBar(false);
        ResetMaterial();
        bodyEffectController.ResetAllEffect();
        bodyEffectController.DeActivateEffect(eBodyEffectType.SMOKE);
        ChangeState(UnitStates.Idle);
    }

    public virtual void Dispose()
    {
        StopMoving();
        activeBuffDic.Clear();
        activeDebuffDic.Clear();
        FreeAnimator();
        HpBar.Init();
        stateMachine.Reset();
        ForceActionController.Clear();
        ResetSimulation();
        bodyEffectController.ResetAllEffect();
    }

    /// <summary>In the fight the colours of the grades step back a little.</summary>
    public virtual void UpdateShadow(bool isCommon) =>
        (shadowTrans.Grade, shadowTrans.Alpha) = (UnitSide == eUnitSide.PLAYER ? UnitGrade : 0, isCommon ? 0.9f : 1);

    /// <summary>What no phase takes along from the one before.</summary>
    private void ResetSimulation()
    {
        activeSimulation = false;
        attackCoolTime = 0;
        unitAnimatorSpeed = 1;
        MainTarget = null;
        DeadCallback = null;
        ResurrectionCallback = null;
        SkillAction = null;
        OnDamageFuncDic.Clear();
        involvedTargetSpawnIdList.Clear();
        ClearUnitCoroutine();
        attackDamageData.Init();
        ResetColor();
        shadowTrans.IsActive = unitGO.IsShadowShown = true; // a burrow or a flight may have been cut short
    }
}
