namespace Fair.Game.Battle.Units;

/// <summary>What a unit loses and gets back, and who is credited with its end.</summary>
/// <param name="inHear">Told of the death of everybody whom the unit has hit.</param>
internal sealed class UnitHealth(UnitBase inUnit, Action<UnitBase> inHear)
{
    /// <summary>Of its health; less does not colour it.</summary>
    private const float SEEN_HEALING = 0.1f;

    /// <summary>Whom it has hit and who are still alive.</summary>
    private readonly List<UnitBase> involvedTargetSpawnIdList = [];

    private int killMeUnitSpawnId;

    public Dictionary<string, Func<int, int>> OnDamageFuncDic { get; } = [];

    public Action<UnitBase>? ResurrectionCallback { get; set; }

    private static BattleManager Battle => BattleManager.Instance;

    private UnitStat Stat => inUnit.statData;

    /// <summary>Nobody has beaten it yet.</summary>
    public void StartAnew() => killMeUnitSpawnId = 0;

    public void Reset()
    {
        OnDamageFuncDic.Clear();
        ResurrectionCallback = null;
        involvedTargetSpawnIdList.Clear();
    }

    /// <summary>False when the blow missed, or there was nobody to take it.</summary>
    public bool Take(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (!inUnit.activeSimulation || !inUnit.isInBattle) return false;
        if (Battle.Well512.Next(0, Ratio.ONE) < Stat.dodgeProb || inDamageType == eDamageType.MISS)
        {
            inUnit.Numbers.ShowDamageText(eDamageType.MISS, inDamageValue);
            return false;
        }
        int damage = inDamageValue;
        if (!inFixedDamage) damage -= Ratio.Share(damage, Stat.DefWeight);
        if (inAttacker is { isInBattle: true } && Stat.dmgRefWeight > 0)
            inAttacker.OnDamaged(null, eDamageType.NORMAL, Ratio.Share(damage, Stat.dmgRefWeight), false);
        if (damage >= 1) inUnit.Numbers.ShowDamageText(inDamageType, damage);
        int absorbed = (int)Math.Min(damage, (long)Stat.shieldValue + Stat.CurrentHp);
        foreach (var take in OnDamageFuncDic.Values.ToArray()) damage -= take(absorbed);
        if (!inUnit.isInBattle) return true; // what the blow set off has killed it already
        Count(inAttacker, absorbed);
        damage = SpendShieldAndHp(damage);
        Execute();
        if (Stat.CurrentHp < 1) Die(inAttacker);
        else Survive();
        Battle.Unit.UpdateTotalHp(inUnit.UnitSide);
        inAttacker?.OnDealDamage(inDamageType, damage);
        return true;
    }

    public void Heal(int inHealValue)
    {
        int heal = Math.Max(0, Ratio.Share(inHealValue, Stat.HealWeight));
        inUnit.Numbers.ShowHealText(heal);
        if (heal >= Stat.HpValue * SEEN_HEALING) inUnit.Body.ShowHealing();
        inUnit.bodyEffectController.ActivateEffect(eBodyEffectType.HEALING, 1);
        if (Stat.CurrentHp >= Stat.HpValue) return;
        Stat.currentHp = (int)Math.Min(Stat.HpValue, (long)Stat.CurrentHp + heal);
        inUnit.ShowHpBar(true);
        Battle.Unit.UpdateTotalHp(inUnit.UnitSide);
        Battle.Scene.PlaySFX("ingame_units_heal");
        if (inUnit.UnitSide == eUnitSide.PLAYER) Battle.BattleLog.UpdateAddHealedValue(inUnit.spawnId, heal);
    }

    /// <summary>More health, had at once; it stays until the stats are built anew.</summary>
    public void Grow(int inHp)
    {
        int health = Stat.CurrentHp;
        Stat.hpValue = Stat.HpValue + inHp;
        Stat.currentHp = health + inHp;
        inUnit.ShowHpBar(true);
    }

    /// <summary>A blow that would leave it no more than this share of its health, in 1/10000, leaves it exactly that.</summary>
    public bool HoldsOut(int inDamage, int inShare)
    {
        if (!inUnit.activeSimulation || !inUnit.isInBattle) return false;
        int least = Ratio.Of(Stat.HpValue, inShare);
        if (Stat.CurrentHp - (inDamage - Ratio.Share(inDamage, Stat.DefWeight)) > least) return false;
        StandAt(least);
        return true;
    }

    /// <summary>Its last stand: it has so much left, and its gauges say so.</summary>
    public void StandAt(int inHp)
    {
        Stat.currentHp = inHp;
        inUnit.ShowHpBar(true);
        Battle.Unit.UpdateTotalHp(inUnit.UnitSide);
    }

    /// <summary>All of it is gone, the shield too.</summary>
    public void Fall()
    {
        Stat.currentHp = Stat.shieldValue = 0;
        if (inUnit.isInBattle) inUnit.ChangeState(DeadState.Instance);
    }

    /// <summary>From the first hit on it hears of its target's death.</summary>
    public void Hear(UnitBase inTarget)
    {
        if (involvedTargetSpawnIdList.Contains(inTarget)) return;
        inTarget.DeadCallback -= inHear;
        inTarget.DeadCallback += inHear;
        involvedTargetSpawnIdList.Add(inTarget);
    }

    public void Forget(UnitBase inTarget) => involvedTargetSpawnIdList.Remove(inTarget);

    /// <summary>The dead hear nothing.</summary>
    public void ForgetAll()
    {
        foreach (var target in involvedTargetSpawnIdList) target.DeadCallback -= inHear;
        involvedTargetSpawnIdList.Clear();
    }

    private void Count(UnitBase? inAttacker, int inDamage)
    {
        if (inUnit.UnitSide == eUnitSide.PLAYER) Battle.BattleLog.UpdateAddDamagedValue(inUnit.spawnId, inDamage);
        else if (inAttacker != null)
            Battle.BattleLog.UpdateAddAttackValue((inAttacker as PlayerSummonUnitBase)?.SummonUnitSpawnId ?? inAttacker.spawnId, inDamage);
    }

    /// <summary>Returns what counts as dealt.</summary>
    private int SpendShieldAndHp(int inDamage)
    {
        if (Stat.shieldValue >= inDamage)
        {
            Stat.shieldValue -= inDamage;
            return inDamage;
        }
        int rest = inDamage - Stat.shieldValue;
        Stat.shieldValue = 0;
        Stat.currentHp = Math.Max(0, Stat.CurrentHp - rest);
        return rest;
    }

    /// <summary>A modifier of the run: whoever is nearly done for is done for.</summary>
    private void Execute()
    {
        if (!Battle.BattleEffect.GetBattleEffect(eBattleEffectType.EXECUTION, out var execution)) return;
        if (Stat.CurrentHp > Ratio.Of(Stat.HpValue, execution.TableData.UpgradeValues[0])) return;
        Stat.currentHp = 0;
        inUnit.PlayUnitBodyEffect(1, "Effect_Excution");
    }

    private void Die(UnitBase? inAttacker)
    {
        ResurrectionCallback?.Invoke(inUnit);
        Stat.currentHp = Stat.shieldValue = 0;
        if (inAttacker is { isInBattle: true } && killMeUnitSpawnId == 0)
        {
            killMeUnitSpawnId = inAttacker.spawnId;
            inAttacker.OnKill(inUnit);
        }
        Fall();
    }

    private void Survive()
    {
        if (inUnit.CurrentState == FrozenState.Instance) inUnit.ChangeState(IdleState.Instance);
        inUnit.Body.ShowBlow();
        inUnit.ShowHpBar(true);
    }
}
