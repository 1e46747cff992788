using System.Numerics;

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
        Buffs.Forget();
        Debuffs.Forget();
        Health.StartAnew();
        HpBar.Init();
        spBar.Init();
        spBar.IsActive = false;
        Mind.Machine.Reset();
        ResetSimulation();
        Numbers.ClearAll();
        bodyEffectController.Init();
        ForceActionController.Clear();
        Body.ResetMaterial();
        IsSeen = true;
        Aside = Vector2.Zero;
    }

    public virtual void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        spawnId = inSpawnId;
        unitLevel = inUnitLevel;
        activeSimulation = false;
        circleCollider.IsActive = Battle.Scene.IsSimulatePhase;
        ChangeState(SpawnState.Instance);
    }

    /// <summary>The wave begins; it still has to march in.</summary>
    public virtual void SetStartBattle()
    {
        Body.ResetMaterial();
        UpdateShadow(true);
        Numbers.Clear();
        Mind.Machine.Reset();
        Health.StartAnew();
        bodyEffectController.ActivateEffect(eBodyEffectType.SMOKE);
    }

    /// <summary>It has arrived, and fights.</summary>
    public virtual void StartBattleSimulation()
    {
        activeSimulation = true;
        circleCollider.IsActive = true;
        ShowHpBar(true);
        ChangeState(IdleState.Instance);
        ClearUnitCoroutine();
        StartUnitCoroutine("StartUnitUpdater", StartUnitUpdater());
    }

    public virtual void BattleEnd()
    {
        circleCollider.IsActive = false;
        Body.SetSpeed(1);
        ForceActionController.Clear();
        Buffs.Reset();
        Debuffs.Reset();
        ResetSimulation();
        Numbers.Clear();
        Body.ResetMaterial();
        bodyEffectController.ResetAllEffect();
        if (isInBattle) ChangeState(IdleState.Instance);
    }

    /// <summary>Back on its stone for the next wave, the fallen too.</summary>
    public virtual void BattleReset()
    {
        IsActive = IsSeen = true;
        Aside = Vector2.Zero;
        LookAhead();
        UpdateShadow(false);
        ForceActionController.Clear();
        Buffs.Reset();
        Debuffs.Reset();
        ResetSimulation();
        Numbers.Clear();
        ShowHpBar(false);
        Body.ResetMaterial();
        bodyEffectController.ResetAllEffect();
        bodyEffectController.DeActivateEffect(eBodyEffectType.SMOKE);
        ChangeState(IdleState.Instance);
        Surface();
    }

    public virtual void Dispose()
    {
        StopMoving();
        Buffs.Forget();
        Debuffs.Forget();
        Body.Free();
        HpBar.Init();
        Mind.Machine.Reset();
        ForceActionController.Clear();
        ResetSimulation();
        bodyEffectController.ResetAllEffect();
    }

    /// <summary>Stats built anew in the middle of a fight take over what still works.</summary>
    protected void KeepEffects()
    {
        Buffs.Keep();
        Debuffs.Keep();
    }

    /// <summary>What no phase takes along from the one before.</summary>
    private void ResetSimulation()
    {
        activeSimulation = false;
        unitAnimatorSpeed = 1;
        DeadCallback = null;
        SkillAction = null;
        Mind.Reset();
        Health.Reset();
        ClearUnitCoroutine();
        attackDamageData.Init();
        Body.ResetColor();
        Surface(); // a burrow or a flight may have been cut short
    }
}
