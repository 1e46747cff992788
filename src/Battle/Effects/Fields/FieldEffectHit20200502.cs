namespace Fair.Game.Battle.Effects;

/// <summary>The bone shepherd's curse: whom it kills rises on his side.</summary>
public sealed class FieldEffectHit20200502(FieldEffectRow inRow) : FieldEffectHitBase(inRow)
{
    protected override void OnActionTargets(UnitBase inTarget)
    {
        if (!inTarget.isInBattle) return;
        var (attacker, spawnId, place) = (damageData?.AttackerUnit, inTarget.spawnId, inTarget.WorldPosition);
        base.OnActionTargets(inTarget);
        if (!inTarget.isInBattle) (attacker as IRaisesSkeletons)?.SpawnSkeleton(spawnId, place);
    }
}
