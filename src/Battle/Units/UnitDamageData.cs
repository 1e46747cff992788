namespace Fair.Game.Battle.Units;

/// <summary>
/// A hit on its way from an attacker to its targets. <c>Init</c>, <c>Ready</c>, the settings, <c>SetUnitDamage</c> or <c>SetDamage</c>, then
/// <c>Go</c>, at once or from a projectile. Each delivery works on a copy, so that nothing that happens on the way changes the hit itself.
/// </summary>
/// <param name="isApply">A hit as it stands: the attacker's effects leave it alone, which keeps extra shots from bringing extra shots.</param>
public sealed class UnitDamageData(bool isApply)
{
    private bool isApply = isApply;

    public UnitBase? AttackerUnit { get; set; }

    public UnitBase? TargetUnit { get; set; }

    /// <summary>Defence does nothing against it.</summary>
    public bool isFixedDamage;

    public bool isSkill;

    /// <summary>For an SP skill its skill index, else 0.</summary>
    public int isSpAttackIdx;

    public bool isEnableCri;

    public eDamageType DamageType { get; set; }

    public int Damage { get; set; }

    /// <summary>Added after all weights.</summary>
    public int FixedDamage { get; set; }

    public float DamageWeight
    {
        get => Math.Max(0, field);
        set;
    } = 1;

    /// <summary>In 1/10000.</summary>
    public int CriProb { get; set; }

    public float CriDmgWeight { get; set; }

    /// <summary>How often an area strikes with it over its life.</summary>
    public int DamageCount { get; set; }

    /// <summary>Everybody on the target's side within this distance is hit too.</summary>
    public float DamageRange { get; set; }

    public eUnitStatusType ApplyStatusType { get; set; }

    public float ApplyStatusSec { get; set; }

    /// <summary>Patterns: each unit that is hit gets entries of its own.</summary>
    public Dictionary<eDebuffType, UnitDebuffData> DebuffEffectDic { get; private set; } = [];

    /// <summary>The hit as it left the attacker: those near the target get it afresh.</summary>
    internal UnitDamageData? Sent { get; private set; }

    /// <summary>What it comes to before defence.</summary>
    public int ApplyDamage
    {
        get
        {
            float weight = DamageType == eDamageType.CRITICAL ? DamageWeight * CriDmgWeight : DamageWeight;
            return (int)Math.Clamp((long)FixedDamage + Ratio.Share(Damage, weight), 0, int.MaxValue);
        }
    }

    public void Init()
    {
        AttackerUnit = TargetUnit = null;
        isFixedDamage = isSkill = isEnableCri = false;
        isSpAttackIdx = Damage = FixedDamage = CriProb = DamageCount = 0;
        DamageType = eDamageType.NORMAL;
        DamageWeight = 1;
        CriDmgWeight = DamageRange = ApplyStatusSec = 0;
        ApplyStatusType = eUnitStatusType.NONE;
        DebuffEffectDic = [];
    }

    public void Ready(UnitBase? inAttackerUnit, bool inSkill)
    {
        AttackerUnit = inAttackerUnit;
        TargetUnit = null;
        FixedDamage = 0;
        CriProb = inAttackerUnit?.statData.CriProbValue ?? 0;
        isSkill = inSkill;
        isEnableCri = !inSkill;
    }

    /// <summary>The attacker's own attack.</summary>
    public void SetUnitDamage(int inDamageCount = 1, float inDamageRange = 0) =>
        SetDamage(AttackerUnit?.statData.AttackValue ?? Damage, inDamageCount, inDamageRange);

    public void SetUnitDamage(float inDamageRange) => SetUnitDamage(1, inDamageRange);

    public void SetDamage(int inDamage, int inCount = 1, float inRange = 0)
    {
        RollCritical();
        Damage = inDamage;
        DamageCount = inCount;
        DamageRange = inRange;
    }

    public void SetDamage(int inDamage, float inRange) => SetDamage(inDamage, 1, inRange);

    /// <summary>So much in all, struck in equal parts.</summary>
    public void SetTotalDamage(int inTotal, int inCount, float inRange = 0) => SetDamage(inCount > 0 ? inTotal / inCount : 0, inCount, inRange);

    /// <summary>Whoever is hit is stunned.</summary>
    public void Stun(float inSeconds) => (ApplyStatusType, ApplyStatusSec) = (eUnitStatusType.STUN, inSeconds);

    /// <summary>Whoever is hit takes this damage each second, immune or not.</summary>
    /// <param name="inId">Its source; the same source again only renews the time.</param>
    public void Poison(int inId, int inDamage, float inSeconds)
    {
        var poison = new UnitDebuffData(inId) { Attacker = AttackerUnit, PoisonDamage = inDamage, IsImmunable = false };
        poison.SetActiveSec(inSeconds);
        poison.SetCoolTime(1);
        DebuffEffectDic[eDebuffType.POISON] = poison;
    }

    /// <summary>A hit that is critical twice strikes as much harder.</summary>
    public void MakeCritical()
    {
        DamageType = eDamageType.CRITICAL;
        CriDmgWeight += AttackerUnit?.statData.CriValue ?? 0;
    }

    public void Copy(UnitDamageData inCopyData)
    {
        isApply = inCopyData.isApply;
        AttackerUnit = inCopyData.AttackerUnit;
        TargetUnit = inCopyData.TargetUnit;
        isFixedDamage = inCopyData.isFixedDamage;
        isSkill = inCopyData.isSkill;
        isSpAttackIdx = inCopyData.isSpAttackIdx;
        isEnableCri = inCopyData.isEnableCri;
        DamageType = inCopyData.DamageType;
        Damage = inCopyData.Damage;
        FixedDamage = inCopyData.FixedDamage;
        DamageWeight = inCopyData.DamageWeight;
        CriProb = inCopyData.CriProb;
        CriDmgWeight = inCopyData.CriDmgWeight;
        DamageCount = inCopyData.DamageCount;
        DamageRange = inCopyData.DamageRange;
        ApplyStatusType = inCopyData.ApplyStatusType;
        ApplyStatusSec = inCopyData.ApplyStatusSec;
        DebuffEffectDic = new(inCopyData.DebuffEffectDic);
    }

    /// <summary>Strikes the target, and with a range everybody near it.</summary>
    public void Go(UnitBase inTarget)
    {
        TargetUnit = inTarget;
        var hit = Duplicate();
        if (DamageRange > 0) hit.Sent = Duplicate();
        if (AttackerUnit is { } attacker)
        {
            if (!isApply) attacker.OnAttackFromEffect(hit);
            attacker.RegistInvolveTarget(inTarget);
        }
        inTarget.OnDamaged(hit);
    }

    internal UnitDamageData Duplicate()
    {
        var copy = new UnitDamageData(isApply);
        copy.Copy(this);
        return copy;
    }

    /// <summary>One roll for all targets.</summary>
    private void RollCritical()
    {
        if (isEnableCri && BattleManager.Instance.Well512.Next(0, Ratio.ONE) < CriProb) MakeCritical();
    }
}
