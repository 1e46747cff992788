namespace Fair.Game.Battle.Effects;

/// <summary>An area that strikes while it lasts, as often as its hit says, at even distances, at most once a frame.</summary>
public class FieldEffectHitBase(FieldEffectRow inRow) : FieldEffectBase(inRow)
{
    private readonly UnitDamageData ownDamageData = new(false);

    private UnitBase? targetUnit;
    private int damageCount;
    private int damagedCount;

    /// <summary>The hit as it falls on each: once, and on nobody near.</summary>
    protected UnitDamageData? damageData { get; private set; }

    /// <summary>Whom it strikes; without a side, everybody.</summary>
    protected eUnitSide targetSide { get; private set; }

    protected float damagedRange { get; private set; }

    public override void Init()
    {
        base.Init();
        (targetSide, targetUnit, damageData) = (eUnitSide.NONE, null, null);
        damageCount = damagedCount = 0;
        damagedRange = 0;
    }

    public virtual void SetField(float inDurationSec, UnitDamageData inDamageData, eUnitSide inSide)
    {
        targetSide = inSide;
        damageData = ownDamageData;
        damageData.Copy(inDamageData);
        SetField(inDurationSec);
    }

    /// <summary>Against the attacker's enemies.</summary>
    public void SetField(float inDurationSec, UnitDamageData inDamageData) =>
        SetField(inDurationSec, inDamageData, inDamageData.AttackerUnit?.OtherSide ?? eUnitSide.NONE);

    /// <summary>This one is hit wherever it goes.</summary>
    public void SetField(float inDurationSec, UnitDamageData inDamageData, UnitBase inTarget)
    {
        targetUnit = inTarget;
        SetField(inDurationSec, inDamageData, inTarget.UnitSide);
    }

    protected override void SetEffect()
    {
        if (damageData != null)
        {
            (damagedRange, damageCount, damagedCount) = (damageData.DamageRange, damageData.DamageCount, 0);
            (damageData.DamageCount, damageData.DamageRange) = (1, 0);
        }
        base.SetEffect();
    }

    protected override void Burn()
    {
        if (IsTickDue()) Strike();
    }

    /// <summary>Says so once for each hit.</summary>
    protected bool IsTickDue()
    {
        if (damagedCount >= damageCount || leftSec > duractionSec - duractionSec / damageCount * damagedCount) return false;
        damagedCount++;
        return true;
    }

    protected virtual void Strike()
    {
        if (targetUnit is { isInBattle: true }) OnActionTargets(targetUnit);
        if (damagedRange > 0) StrikeAround();
    }

    /// <summary>Everybody within its range, the nearest first.</summary>
    protected void StrikeAround()
    {
        foreach (var target in Battle.Unit.FindTargets(WorldPosition, targetSide).GetTargetsInDistance(damagedRange, WorldPosition))
            OnActionTargets(target.TargetUnit);
    }

    protected virtual void OnActionTargets(UnitBase inTarget)
    {
        damageData?.Go(inTarget);
        if (Row.HitOnBody is { } visual) inTarget.PlayUnitBodyEffect(1, visual);
    }
}
