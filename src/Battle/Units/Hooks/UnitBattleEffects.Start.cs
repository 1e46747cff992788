/*
 * Applies what each modifier changes on a unit as a fight begins. OnBattleStart calls Start once
 * per active modifier, and their order counts, because some cases add flat amounts while others
 * scale the value reached so far. v and w are the first two values of the modifier, and each case
 * reads them its own way. A type without a case, or whose condition fails, changes no stat here
 * but may still act in a later hook.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitBattleEffects
{
    /// <summary>Role tags of the unit sheet.</summary>
    private const int SHOOTER = 1, GUNNER = 2, HELPER = 3, MAGE = 4;

    private void Start(UnitBattleEffect inEffect)
    {
        int v = inEffect.V(0), w = inEffect.V(1);
        // A timed modifier waits a full period before it first acts; one without a period gets 0,
        // which OnUpdate never looks at.
        inEffect.CoolTime = PeriodOf(inEffect) ?? 0;
        switch (inEffect.Type)
        {
            case eBattleEffectType.CRITICAL_AMPLIFICATION:
                ScaleAttack(-v);
                // Keyed by type, so a second modifier of this type adds nothing more here.
                Stat.criProbAddValues.TryAdd($"battle_effect_{inEffect.Type}", w);
                break;
            case eBattleEffectType.HEALTH_POWER or eBattleEffectType.ATTACK_INCREASE_OVERTIME or eBattleEffectType.DEATH_BUFF:
                ScaleAttack(-v);
                break;
            case eBattleEffectType.HP_INCREASE_HEAL_DECREASE:
                ScaleHp(v);
                Stat.healWeightAddValues.TryAdd(inEffect.Name, ShareOf(w));
                break;
            case eBattleEffectType.HP_DECREASE_AND_INCREASE when IsMyth:
                // Cut by a share first, then raised by the flat w. The other way round, w would be
                // cut too.
                ScaleHp(-v);
                RaiseHpAndFill(w);
                break;
            case eBattleEffectType.FIXED_RANGE:
                // Given in hundredths: 350 is a range of 3.5.
                Stat.attackRange = v / 100f;
                break;
            case eBattleEffectType.ATTACK_MAXMANA_INCREASE:
                ScaleAttack(v);
                Stat.spValue += w;
                break;
            case eBattleEffectType.ATTACK_DECREASE_SPEED_INCREASE:
                ScaleAttack(-v);
                ScaleAttackSpeed(inEffect, w);
                break;
            case eBattleEffectType.RANGE_LIMIT_SPEED_INCREASE:
                // Range and maximum both go back to the original, which drops whatever was gained
                // before.
                Stat.attackRange = Stat.attackRangeMax = Stat.attackRangeOrigin;
                Stat.moveSpeed = Stat.MoveSpeed + Stat.moveSpeedOrigin * ShareOf(v);
                break;
            case eBattleEffectType.SPEED_DECREASE_MANA_GAIN or eBattleEffectType.SKILL_SPEED:
                ScaleAttackSpeed(inEffect, v);
                break;
            case eBattleEffectType.RANGER_HP_BUFF:
                // Either tag is enough for the loss v; all other units gain w.
                ScaleHp(IsOfType(SHOOTER) || IsOfType(GUNNER) ? -v : w);
                break;
            case eBattleEffectType.MAGE_DAMAGEUP_MANA_LIMIT:
                // Minimum, maximum and value are set alike, which leaves no span between the
                // bounds.
                Stat.spValueMin = Stat.spValueMax = Stat.spValue = w;
                break;
            case eBattleEffectType.RANGE_DECREASE_HP_INCREASE when IsOfType(HELPER) || IsOfType(MAGE):
                Stat.attackRange = Stat.AttackRange * (1 - ShareOf(v));
                // The original is raised as well, so later shares of hpOriginValue take w into
                // account.
                Stat.hpOriginValue += w;
                RaiseHpAndFill(w);
                break;
            case eBattleEffectType.HP_DECREASE_REGEN:
                ScaleHp(-v);
                break;
            case eBattleEffectType.HP_DECREASE_DODGE:
                ScaleHp(-v);
                Stat.dodgeProb = w;
                break;
            case eBattleEffectType.MYTH_NERF_OTHERS_BUFF:
                ScaleAttack(IsMyth ? -v : w);
                ScaleHp(IsMyth ? -v : w);
                break;
            case eBattleEffectType.ALL_STAT_UP:
                ScaleAttack(v);
                RaiseHp(Ratio.Of(Stat.HpValue, v));
                ScaleAttackSpeed(inEffect, v);
                break;
            case eBattleEffectType.WAVE_HP_ATK_UP:
                // The count outlives the fight, since only Init clears it; this fight is already
                // included.
                int fights = staticBattleEffectDic[inEffect.Type] = staticBattleEffectDic.GetValueOrDefault(inEffect.Type) + 1;
                // The share is taken once and multiplied: in the third fight 100 attack with a
                // tenth becomes 130, not 133.
                Stat.attackValue += fights * Ratio.Of(Stat.attackValue, v);
                RaiseHp(fights * Ratio.Of(Stat.HpValue, v));
                break;
            case eBattleEffectType.CRI_PROB_SWITCH_DAMAGE:
                Stat.criProbWeight = 0.5f;
                Stat.criValue *= v;
                break;
            case eBattleEffectType.NUM_MERIT_DEATH_PENALTY:
                // One share for each spawned unit, counted at this moment: 4 units and 5% of 1000
                // make 200.
                RaiseHp(Battle.Unit.SpawnedPlayerUnits.Count * Ratio.Of(Stat.hpOriginValue, v));
                break;
        }
    }

    private bool IsMyth => Owner.UnitGrade >= UnitBase.MYTH_GRADE;

    private bool IsOfType(int inType) => Owner.InfoData.UnitType.Contains(inType);

    /// <summary>
    /// Works on the current value: minus a fifth and then plus a fifth turns 100 into 80 and then
    /// 96.
    /// </summary>
    private void ScaleAttack(int inRatio) => Stat.attackValue = Ratio.Of(Stat.attackValue, Ratio.ONE + inRatio);

    private void ScaleHp(int inRatio)
    {
        Stat.hpValue = Ratio.Of(Stat.HpValue, Ratio.ONE + inRatio);
        // Fills the unit up to its new health, so using this in the middle of a fight would also
        // heal it.
        Stat.currentHp = Stat.HpValue;
    }

    private void ScaleAttackSpeed(UnitBattleEffect inEffect, int inRatio) => AddAttackSpeed(inEffect.Name, Stat.AtkSpdValue * ShareOf(inRatio));
}
