namespace Fair.Game.Battle.Units;

/// <summary>
/// A unit's stats: what the sheets give, and what the fight has made of it. Effects write the small fields as they like;
/// the properties keep within bounds. Contributions stand under the name of their source, so each source counts once.
/// </summary>
public sealed class UnitStat : IUnitState
{
    public int attackOriginValue, attackValue;
    public float attackRangeOrigin, attackRangeMax, attackRange;
    public float atkSpdMax = 30, atkSpdOrigin;
    public float criProbWeight = 1;
    public int criProbOriginValue;
    public float criOriginValue, criValue;
    public float moveSpeedOrigin, moveSpeed;
    public float defWeight, dmgRefWeight;
    public int dodgeProb;
    public float healWeightOrigin = 1;
    public int hpOriginValue = 1, hpValue = 1;
    public int spValueMin, spValueMax = 100, spValue;
    public int currentHp, currentSp, shieldValue;

    public readonly Dictionary<string, float> atkSpdAddValues = [];
    public readonly Dictionary<string, int> criProbAddValues = [];
    public readonly Dictionary<string, float> healWeightAddValues = [];

    /// <summary>What both sides have in common: attack and health by level, and everything else as if nothing had happened yet.</summary>
    public void SetOrigin(int inLevel, int inAttack, float inAttackPerLevel, int inHp, float inHpPerLevel)
    {
        attackValue = attackOriginValue = UnitGrowth.ValueAt(inLevel, inAttack, inAttackPerLevel);
        hpValue = hpOriginValue = UnitGrowth.ValueAt(inLevel, inHp, inHpPerLevel);
        atkSpdMax = 30;
        defWeight = dmgRefWeight = 0;
        dodgeProb = shieldValue = 0;
        healWeightOrigin = criProbWeight = 1;
        (spValueMin, spValueMax) = (0, 100);
        atkSpdAddValues.Clear();
        criProbAddValues.Clear();
        healWeightAddValues.Clear();
    }

    public int AttackOriginValue => attackOriginValue;

    public int AttackValue => attackValue;

    public float AttackRangeOrigin => attackRangeOrigin;

    public float AttackRange
    {
        get => Math.Min(attackRange, attackRangeMax);
        set => attackRange = value;
    }

    public float AtkSpdOrigin => atkSpdOrigin;

    public float AtkSpdValue
    {
        get
        {
            float speed = atkSpdOrigin;
            foreach (var (_, value) in atkSpdAddValues) speed += value;
            return speed < 0.1f ? 0.1f : Math.Min(speed, atkSpdMax);
        }
    }

    /// <summary>In 1/10000; from 10000 on every hit that may be critical is.</summary>
    public int CriProbValue
    {
        get
        {
            int points = criProbOriginValue;
            foreach (var (_, value) in criProbAddValues) points += value;
            return Ratio.Share(points, criProbWeight);
        }
    }

    public float CriValue => criValue;

    public float MoveSpeedOrigin => moveSpeedOrigin;

    public float MoveSpeed
    {
        get => Math.Clamp(moveSpeed, 0.1f, 30);
        set => moveSpeed = value;
    }

    /// <summary>The share of a hit that it keeps off.</summary>
    public float DefWeight
    {
        get => Math.Clamp(defWeight, 0, 0.99f);
        set => defWeight = value;
    }

    /// <summary>The share of a hit that it sends back.</summary>
    public float DmgRefWeight => dmgRefWeight;

    public int DodgeProb => dodgeProb;

    public float HealWeight
    {
        get
        {
            float weight = healWeightOrigin;
            foreach (var (_, value) in healWeightAddValues) weight += value;
            return weight;
        }
    }

    public int HpOriginValue => hpOriginValue;

    /// <summary>The most health it can have.</summary>
    public int HpValue
    {
        get => Math.Max(hpValue, 1);
        set => hpValue = value;
    }

    public int CurrentHp
    {
        get => Math.Clamp(currentHp, 0, HpValue);
        set => currentHp = value;
    }

    /// <summary>Skill points that its SP skill costs. 0 for units without one.</summary>
    public int SpValue
    {
        get => Math.Max(spValueMin, Math.Min(spValue, spValueMax));
        set => spValue = value;
    }

    /// <summary>Below 0 the gauge is locked.</summary>
    public int CurrentSp => currentSp;

    public int ShieldValue => shieldValue;
}
