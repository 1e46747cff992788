using Fair.Game.Battle.Effects;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    /// <summary>Whom it has hit and who are still alive: it hears of their deaths.</summary>
    private readonly List<UnitBase> involvedTargetSpawnIdList = [];

    private int killMeUnitSpawnId;

    /// <summary>A hit arrives: its damage, its debuffs, those who stand near, and what it does to the will.</summary>
    public virtual void OnDamaged(UnitDamageData inDamageData)
    {
        OnDamaged(inDamageData.AttackerUnit, inDamageData.DamageType, inDamageData.ApplyDamage, inDamageData.isFixedDamage);
        foreach (var (type, debuff) in inDamageData.DebuffEffectDic) OnActiveDebuff(type, debuff);
        Splash(inDamageData);
        if (isInBattle) SetCrowdControl(inDamageData);
    }

    /// <summary>Plain damage. False when it missed, or there was nobody to take it.</summary>
    public virtual bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (!activeSimulation || !isInBattle) return false;
        if (Battle.Well512.Next(0, Ratio.One) < statData.dodgeProb || inDamageType == eDamageType.MISS)
        {
            ShowDamageText(eDamageType.MISS, inDamageValue);
            return false;
        }
        int damage = inDamageValue;
        if (!inFixedDamage) damage -= Ratio.Share(damage, statData.DefWeight);
        if (inAttacker is { isInBattle: true } && statData.dmgRefWeight > 0)
            inAttacker.OnDamaged(null, eDamageType.NORMAL, Ratio.Share(damage, statData.dmgRefWeight), false);
        if (damage >= 1) ShowDamageText(inDamageType, damage);
        int absorbed = (int)Math.Min(damage, (long)statData.shieldValue + statData.CurrentHp);
        foreach (var take in OnDamageFuncDic.Values.ToArray()) damage -= take(absorbed);
        if (!isInBattle) return true; // what the blow set off has killed it already
        Count(inAttacker, absorbed);
        damage = SpendShieldAndHp(damage);
        Execute();
        if (statData.CurrentHp < 1) Die(inAttacker);
        else Survive();
        Battle.Unit.UpdateTotalHp(UnitSide);
        inAttacker?.OnDealDamage(inDamageType, damage);
        return true;
    }

    public virtual void OnHealed(int inHealValue)
    {
        if (!isInBattle) return;
        int heal = Math.Max(0, Ratio.Share(inHealValue, statData.HealWeight));
        ShowHealText(heal);
        StartUnitCoroutine("StartHealedEffect", StartHealedEffect());
        bodyEffectController.ActivateEffect(eBodyEffectType.HEALING, 1);
        if (statData.CurrentHp >= statData.HpValue) return;
        statData.currentHp = (int)Math.Min(statData.HpValue, (long)statData.CurrentHp + heal);
        ShowHpBar(true);
        Battle.Unit.UpdateTotalHp(UnitSide);
        Battle.Scene.PlaySFX("ingame_units_heal");
        if (UnitSide == eUnitSide.PLAYER) Battle.BattleLog.UpdateAddHealedValue(spawnId, heal);
    }

    public void AddShield(int inShieldValue)
    {
        if (!isInBattle) return;
        statData.shieldValue += inShieldValue;
        ShowHpBar(true);
    }

    /// <summary>From its first hit on, an attacker hears of its target's death.</summary>
    public void RegistInvolveTarget(UnitBase? inTargetUnit)
    {
        if (inTargetUnit is not { isInBattle: true } target || involvedTargetSpawnIdList.Contains(target)) return;
        target.DeadCallback -= OnInvolvedKill;
        target.DeadCallback += OnInvolvedKill;
        involvedTargetSpawnIdList.Add(target);
    }

    /// <summary>It struck the last blow.</summary>
    public virtual void OnKill(UnitBase inKilledUnit) { }

    /// <summary>It dealt damage: what the health lost, or the shield when that took it all.</summary>
    public virtual void OnDealDamage(eDamageType inDamageType, int inDamage) { }

    /// <summary>A hit is about to arrive, and may still be changed.</summary>
    public virtual void OnAttackFromEffect(UnitDamageData inApplyDamageData) { }

    /// <summary>Kinds that have an SP gauge call it when their attack strikes.</summary>
    protected virtual void EnterAttackFromEffect(bool isSp, bool isSkill) { }

    protected virtual void UpdateIdleFromEffect() { }

    /// <summary>Somebody it had hit has died.</summary>
    protected virtual void OnInvolvedKill(UnitBase inKilledUnit) => involvedTargetSpawnIdList.Remove(inKilledUnit);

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
        if (inDamageData.ApplyStatusType == eUnitStatusType.FROZEN) ChangeState(UnitStates.Frozen, inDamageData.ApplyStatusSec);
        if (inDamageData.ApplyStatusType == eUnitStatusType.STUN) ChangeState(UnitStates.Stun, inDamageData.ApplyStatusSec);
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

    private void Count(UnitBase? inAttacker, int inDamage)
    {
        if (UnitSide == eUnitSide.PLAYER) Battle.BattleLog.UpdateAddDamagedValue(spawnId, inDamage);
        else if (inAttacker != null)
            Battle.BattleLog.UpdateAddAttackValue((inAttacker as PlayerSummonUnitBase)?.SummonUnitSpawnId ?? inAttacker.spawnId, inDamage);
    }

    /// <summary>Returns what counts as dealt.</summary>
    private int SpendShieldAndHp(int inDamage)
    {
        if (statData.shieldValue >= inDamage)
        {
            statData.shieldValue -= inDamage;
            return inDamage;
        }
        int rest = inDamage - statData.shieldValue;
        statData.shieldValue = 0;
        statData.currentHp = Math.Max(0, statData.CurrentHp - rest);
        return rest;
    }

    /// <summary>A modifier of the run: whoever is nearly done for is done for.</summary>
    private void Execute()
    {
        if (!Battle.BattleEffect.GetBattleEffect(eBattleEffectType.EXECUTION, out var execution)) return;
        if (statData.CurrentHp > Ratio.Of(statData.HpValue, execution.TableData.UpgradeValues[0])) return;
        statData.currentHp = 0;
        PlayUnitBodyEffect(1, "Effect_Excution");
    }

    private void Die(UnitBase? inAttacker)
    {
        ResurrectionCallback?.Invoke(this);
        statData.currentHp = statData.shieldValue = 0;
        if (inAttacker is { isInBattle: true } && killMeUnitSpawnId == 0)
        {
            killMeUnitSpawnId = inAttacker.spawnId;
            inAttacker.OnKill(this);
        }
        if (isInBattle) ChangeState(UnitStates.Dead);
    }

    /// <summary>Dies without anybody's doing.</summary>
    protected void FallDown()
    {
        statData.currentHp = statData.shieldValue = 0;
        if (isInBattle) ChangeState(UnitStates.Dead);
    }

    private void Survive()
    {
        if (CurrentState == UnitStates.Frozen) ChangeState(UnitStates.Idle);
        ShowBlow();
        ShowHpBar(true);
    }
}
