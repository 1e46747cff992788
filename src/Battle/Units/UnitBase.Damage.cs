namespace Fair.Game.Battle.Units;

// What others do to it, and what it hears of what it did to others.
public abstract partial class UnitBase
{
    public IReadOnlyDictionary<eDebuffType, List<UnitDebuffData>> ActiveDebuffDic => Debuffs.All;

    /// <summary>A hit arrives: its damage, its debuffs, those who stand near, and what it does to the will.</summary>
    public virtual void OnDamaged(UnitDamageData inDamageData)
    {
        OnDamaged(inDamageData.AttackerUnit, inDamageData.DamageType, inDamageData.ApplyDamage, inDamageData.isFixedDamage);
        foreach (var (type, debuff) in inDamageData.DebuffEffectDic) OnActiveDebuff(type, debuff);
        Splash(inDamageData);
        if (isInBattle) SetCrowdControl(inDamageData);
    }

    /// <summary>Plain damage. False when it missed, or there was nobody to take it.</summary>
    public virtual bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage) =>
        Health.Take(inAttacker, inDamageType, inDamageValue, inFixedDamage);

    public virtual void OnHealed(int inHealValue)
    {
        if (isInBattle) Health.Heal(inHealValue);
    }

    public void AddShield(int inShieldValue)
    {
        if (!isInBattle) return;
        statData.shieldValue += inShieldValue;
        ShowHpBar(true);
    }

    public void OnActiveBuff(eBuffType inActiveBuff, UnitBuffData inBuffData)
    {
        if (isInBattle) Buffs.Add(inActiveBuff, inBuffData);
    }

    /// <summary>After an immunity nothing bad sticks to the unit until the wave ends.</summary>
    public void OnActiveDebuff(eDebuffType inActiveDebuff, UnitDebuffData inDebuffData)
    {
        if (isInBattle && !Buffs.HadAny(eBuffType.IMMUNED)) Debuffs.Add(inActiveDebuff, inDebuffData);
    }

    public bool CheckApplyBuff(eBuffType inType) => Buffs.Has(inType);

    public void ResetDebuff() => Debuffs.Reset();

    /// <summary>From its first hit on, an attacker hears of its target's death.</summary>
    public void RegistInvolveTarget(UnitBase? inTargetUnit)
    {
        if (inTargetUnit is { isInBattle: true } target) Health.Hear(target);
    }

    /// <summary>It struck the last blow.</summary>
    public virtual void OnKill(UnitBase inKilledUnit) =>
        DebugUtil.Log($"[UnitBase.Simulate] OnKill () Killer SpawnId : {inKilledUnit.spawnId}");

    /// <summary>It dealt damage: what the health lost, or the shield when that took it all.</summary>
    public virtual void OnDealDamage(eDamageType inDamageType, int inDamage) { }

    /// <summary>A hit is about to arrive, and may still be changed.</summary>
    public virtual void OnAttackFromEffect(UnitDamageData inApplyDamageData) { }

    /// <summary>Kinds that have an SP gauge call it when their attack strikes.</summary>
    protected virtual void EnterAttackFromEffect(bool isSp, bool isSkill) { }

    /// <summary>Somebody it had hit has died.</summary>
    protected virtual void OnInvolvedKill(UnitBase inKilledUnit) => Health.Forget(inKilledUnit);

    /// <summary>Stuns or freezes, as the hit says. False when it holds against that, or will only feel it later.</summary>
    protected virtual bool SetCrowdControl(UnitDamageData inDamageData)
    {
        if (inDamageData.ApplyStatusType == eUnitStatusType.NONE || CheckApplyBuff(eBuffType.IMMUNED)) return false;
        if (ForceActionController is { IsEnforceActionApply: true, CurrentActionBase: { } action })
        {
            if (action.CrowdControlAbleType == CrowdControlAbleType.NoneAble) return false;
            if (action.CrowdControlAbleType == CrowdControlAbleType.Wait)
            {
                var later = inDamageData.Duplicate();
                AddEnforceActionEvent(action.ActionType, true, () =>
                {
                    if (isInBattle) SetCrowdControl(later);
                });
                return false;
            }
        }
        if (inDamageData.ApplyStatusType == eUnitStatusType.FROZEN) ChangeState(FrozenState.Instance, inDamageData.ApplyStatusSec);
        if (inDamageData.ApplyStatusType == eUnitStatusType.STUN) ChangeState(StunState.Instance, inDamageData.ApplyStatusSec);
        return true;
    }

    private void Splash(UnitDamageData inDamageData)
    {
        if (inDamageData is not { DamageRange: > 0, Sent: { } sent }) return;
        var near = Battle.Unit.FindTargets(WorldPosition, UnitSide).GetTargetsInDistance(inDamageData.DamageRange, WorldPosition);
        sent.DamageRange = 0;
        foreach (var target in near)
            if (target.TargetUnit != this) sent.Go(target.TargetUnit);
    }
}
