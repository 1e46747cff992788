/*
 * Turns lost health into attack and speed, and kills into lasting stats. Wounds and healing both
 * lead to CalculateBuffFromCurrentHp, which corrects attackValue by the change since preLossRate,
 * the loss already paid for. RefreshStat sets that rate back to 0, while killCount lasts until
 * Init. OnDamaged also catches a deadly blow once per StartAnew and starts RageModeCount, during
 * which hits are turned into misses.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The dented boar: the more it has lost, the harder and faster it strikes. What should have killed it only sets its mane on fire.</summary>
public sealed class Unit_105205 : MythUnitBase
{
    private int killCount;
    private bool rageAble, isRage;
    private float preLossRate;

    public override void Init()
    {
        base.Init();
        killCount = 0;
    }

    public override void BattleReset()
    {
        base.BattleReset();
        RefreshStat();
    }

    /// <summary>What it lost counts again from its next wound on.</summary>
    public override void RefreshStat()
    {
        base.RefreshStat();
        // A refresh leaves out the bonus for lost health, so the rate it was paid for must go too;
        // else the next wound would take off a bonus that is no longer there.
        preLossRate = 0;
        if (Skill(12)?.SkillValues is not { } dent) return;
        statData.hpValue += dent.ShareOf(statData.HpOriginValue, 1) * killCount;
        statData.attackValue += dent.ShareOf(statData.AttackOriginValue, 1) * killCount;
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (Skill(12)?.SkillValues is not { } dent) return;
        killCount++;
        // The step is a share of the original values, so it stays the same with each kill and does
        // not grow on itself.
        Grow(dent.ShareOf(statData.HpOriginValue, 1));
        statData.attackValue += dent.ShareOf(statData.AttackOriginValue, 1);
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (rageAble && Skill(11)?.SkillValues is { } mane && HoldsOut(inDamageValue, mane[0]))
        {
            // Spent before the rage begins, so a second deadly blow is not caught again until
            // StartAnew. The base never sees this hit, and so no health is taken for it.
            rageAble = false;
            StartUnitCoroutine("RageCount", RageModeCount(mane.Measure(1)));
            return false;
        }
        if (isRage) inDamageType = eDamageType.MISS;
        bool isHit = base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        if (inDamageType != eDamageType.MISS) CalculateBuffFromCurrentHp();
        return isHit;
    }

    public override void OnHealed(int inHealValue)
    {
        base.OnHealed(inHealValue);
        CalculateBuffFromCurrentHp();
    }

    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        base.OnDealDamage(inDamageType, inDamage);
        // A share that comes to 0, or no skill at all, heals nothing. The healing goes through
        // OnHealed, so it also takes back some of the fury.
        if (Skill(99)?.SkillValues.ShareOf(inDamage, 0) is > 0 and var snack) OnHealed(snack);
    }

    protected override void StartAnew()
    {
        base.StartAnew();
        rageAble = true;
        // A rage still burning must not be carried over into the new start, neither its misses nor
        // its look.
        SetRageMode(false);
    }

    protected override void AttackDefault() => HitOrReach("Effect_105205");

    private void SetRageMode(bool isOn)
    {
        isRage = isOn;
        UpdateMaterial(isOn, MaterialType.Rage);
    }

    private IEnumerable<Step> RageModeCount(float inSeconds)
    {
        SetRageMode(true);
        yield return Step.Seconds(inSeconds);
        SetRageMode(false);
    }

    private void CalculateBuffFromCurrentHp()
    {
        if (Skill(98)?.SkillValues is not { } fury) return;
        float loss = 1 - statData.CurrentHp / (float)statData.HpValue;
        float attack = fury.Measure(0) * statData.AttackOriginValue;
        // With attack at 100, a loss going from 0.25 to 0.4 adds 40 - 25 = 15, and healing back to
        // 0.25 takes the same 15 off. Each part is cut to a whole number by itself, so no rounding
        // error gathers over many wounds.
        statData.attackValue += (int)(loss * attack) - (int)(preLossRate * attack);
        // Assigned under a key and not added, so the speed needs no difference to the last loss.
        statData.atkSpdAddValues[$"{UnitId}"] = loss * fury.Measure(1) * statData.AtkSpdOrigin;
        preLossRate = loss;
    }
}
