namespace Fair.Game.Battle.Effects;

/// <summary>
/// A meteor: it takes from everybody, friend or foe, the same share of their whole health. The damage it is given is that share in 1/10000.
/// </summary>
public sealed class FieldEffectHitBE20032(FieldEffectRow inRow) : FieldEffectHitBase(inRow)
{
    private int damageWeight;

    public override void SetField(float inDurationSec, UnitDamageData inDamageData, eUnitSide inSide)
    {
        damageWeight = inDamageData.Damage;
        base.SetField(inDurationSec, inDamageData, eUnitSide.NONE);
    }

    protected override void OnActionTargets(UnitBase inTarget)
    {
        if (damageData != null) damageData.Damage = Ratio.Of(inTarget.statData.HpValue, damageWeight);
        base.OnActionTargets(inTarget);
    }
}
