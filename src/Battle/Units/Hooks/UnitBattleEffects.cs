/*
 * Keeps the modifiers that act on one unit and lets them work at the hooks of a fight.
 * OnBattleStart rebuilds the list from the run's active modifiers and applies their opening
 * changes through Start; OnUpdate then serves the timed ones, and the attack, kill and death hooks
 * the rest. Each hook walks the list and picks by type, so a new type has to be added to every
 * hook where it should act. Units also reach each other: a death gives stacks or damage to the
 * survivors.
 */
namespace Fair.Game.Battle.Units;

/// <summary>The run's modifiers at work on one unit. Each fight begins with those that rule the run then.</summary>
public sealed partial class UnitBattleEffects(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    private readonly List<UnitBattleEffect> applyBattleEffectList = [];

    /// <summary>How many fights it has begun under a modifier that grows with them.</summary>
    private readonly Dictionary<eBattleEffectType, int> staticBattleEffectDic = [];

    public override void Init()
    {
        applyBattleEffectList.Clear();
        // Only here do the fight counts go back to zero; OnBattleStart leaves them alone so that
        // they can grow.
        staticBattleEffectDic.Clear();
    }

    public override void OnBattleStart()
    {
        applyBattleEffectList.Clear();
        foreach (var active in Battle.BattleEffect.ActiveTotalBattleEffect)
        {
            // New objects for each fight, so stacks and cool times don't carry over.
            var effect = new UnitBattleEffect(active.TableData);
            Start(effect);
            applyBattleEffectList.Add(effect);
        }
    }

    public override void OnUpdate(float inSeconds)
    {
        foreach (var effect in applyBattleEffectList)
        {
            if (PeriodOf(effect) is not { } period) continue;
            // The update that uses up the time doesn't act yet; the next one does. With period 1
            // and steps of 0.4 the time goes 0.6, 0.2, -0.2, and the fourth update acts.
            if (effect.CoolTime > 0)
            {
                effect.CoolTime -= inSeconds;
                continue;
            }
            effect.CoolTime = period;
            ActInTime(effect);
            // If acting took the unit out of battle, its remaining modifiers must not act any
            // more.
            if (!Owner.isInBattle) return;
        }
    }

    public override void EnterAttack(bool isSp, bool isSkill)
    {
        foreach (var effect in applyBattleEffectList)
        {
            switch (effect.Type)
            {
                case eBattleEffectType.MAGE_SKILL_DAMAGEUP when isSp && IsOfType(MAGE):
                    // Each SP attack adds the same amount, as the share is of the original attack,
                    // while the line below raises spValue each time.
                    Stat.attackValue += Ratio.Of(Stat.attackOriginValue, effect.V(0));
                    Stat.spValue += effect.V(1);
                    break;
                // Plain attacks only, and only for units that have SP.
                case eBattleEffectType.SPEED_DECREASE_MANA_GAIN when !isSp && !isSkill && Owner is SkillPointUnitBase:
                    GainSp(effect.V(1));
                    break;
                case eBattleEffectType.SKILL_SPEED when isSp:
                    // V(2) is the strength and V(1) the time in hundredths, so 250 lasts 2.5
                    // seconds.
                    var haste = new UnitBuffData($"battle_effect_{effect.Type}") { Value = ShareOf(effect.V(2)) };
                    haste.SetActiveSec(effect.V(1) / 100f);
                    Owner.OnActiveBuff(eBuffType.ATK_SPD_UP, haste);
                    break;
            }
        }
    }

    public override void OnAttack(UnitDamageData inApplyDamageData)
    {
        foreach (var effect in applyBattleEffectList)
        {
            // Counts the unit's full health, not what is left of it, so wounds don't weaken the
            // hit.
            if (effect.Type == eBattleEffectType.HEALTH_POWER && !inApplyDamageData.isSkill)
                inApplyDamageData.Damage += Ratio.Of(Stat.HpValue, effect.V(1));
            // Takes its share after earlier modifiers in the list have added theirs.
            if (effect.Type == eBattleEffectType.MAGE_DAMAGEUP_MANA_LIMIT && inApplyDamageData.isSpAttackIdx >= 1)
                inApplyDamageData.Damage += Ratio.Of(inApplyDamageData.Damage, effect.V(0));
        }
    }

    public override void OnKill()
    {
        foreach (var effect in applyBattleEffectList)
            if (effect.Type == eBattleEffectType.KILL_GETCOIN_DEATH_LOSSCOIN)
            {
                Battle.Asset.AddCoin(effect.V(0), 1);
                Owner.ShowCoinText(effect.V(0));
            }
    }

    public override void OnEnterDead()
    {
        // Walks a copy, because a list that changes during foreach throws, and the calls below
        // reach into other units.
        foreach (var effect in applyBattleEffectList.ToArray())
        {
            switch (effect.Type)
            {
                case eBattleEffectType.KILL_GETCOIN_DEATH_LOSSCOIN:
                    Battle.Asset.RemoveCoin(effect.V(1));
                    Owner.ShowCoinText(-effect.V(1));
                    break;
                case eBattleEffectType.DEATH_BUFF:
                    // Each survivor looks up its own entry of this type, so the stacks are kept
                    // per unit.
                    foreach (var unit in Survivors()) unit.BattleEffects.AddBattleEffectStack(effect.Type);
                    break;
                case eBattleEffectType.NUM_MERIT_DEATH_PENALTY:
                    // Each loses a share of its own health, with no attacker named. This can fell
                    // further units.
                    foreach (var unit in Survivors()) unit.OnDamaged(null, eDamageType.NORMAL, Ratio.Of(unit.statData.HpValue, effect.V(1)), false);
                    break;
            }
        }
    }

    public void AddBattleEffectStack(eBattleEffectType inBattleEffect)
    {
        // Without such a modifier the unit takes no stack.
        if (applyBattleEffectList.Find(effect => effect.Type == inBattleEffect) is not { } held) return;
        held.StackCount++;
        // Taken from the current attack, so stacks compound: 100 with a tenth becomes 110, then
        // 121.
        if (inBattleEffect == eBattleEffectType.DEATH_BUFF) Stat.attackValue += Ratio.Of(Stat.attackValue, held.V(1));
    }

    /// <summary>One unit bears the health of all, the others have a single point left.</summary>
    public void ShareHp(int inHp) => Stat.currentHp = Stat.hpValue = inHp;

    /// <summary>
    /// Evaluated as the loop goes, so a unit that falls before its turn is passed over.
    /// </summary>
    private static IEnumerable<PlayerUnitBase> Survivors() => Battle.Unit.SpawnedPlayerUnits.Where(unit => unit.isInBattle);

    /// <summary>
    /// Seconds between two actions, or null for a type that time doesn't drive. Start and OnUpdate
    /// both rely on it, so a new timed type needs a line here and a case in ActInTime.
    /// </summary>
    private static float? PeriodOf(UnitBattleEffect inEffect) => inEffect.Type switch
    {
        eBattleEffectType.UPGRADE_AND_STUN => inEffect.V(0) / 100f,
        eBattleEffectType.ATTACK_INCREASE_OVERTIME => 1,
        eBattleEffectType.HP_DECREASE_REGEN => inEffect.V(1) / 100f,
        _ => null,
    };

    private void ActInTime(UnitBattleEffect inEffect)
    {
        switch (inEffect.Type)
        {
            case eBattleEffectType.UPGRADE_AND_STUN:
                RaiseHp(Ratio.Of(Stat.hpOriginValue, inEffect.V(1)));
                // Shares of the original attack and health, so every period adds the same; the
                // case below compounds instead.
                Stat.attackValue += Ratio.Of(Stat.attackOriginValue, inEffect.V(1));
                Owner.ShowHpBar(true);
                // The price of the upgrade: the unit stuns itself, for V(2) hundredths of a
                // second.
                Owner.ChangeState(StunState.Instance, inEffect.V(2) / 100f);
                break;
            case eBattleEffectType.ATTACK_INCREASE_OVERTIME:
                Stat.attackValue += Ratio.Of(Stat.attackValue, inEffect.V(1));
                break;
            case eBattleEffectType.HP_DECREASE_REGEN:
                Owner.OnHealed(Ratio.Of(Stat.HpValue, inEffect.V(2)));
                break;
        }
    }
}
