namespace Fair.Game.Battle.Effects;

/// <summary>The dragon's breath, which leaves embers where it ends, whether it hits or not.</summary>
public sealed class Projectile10510601(ProjectileRow inRow) : DirectProjectile(inRow)
{
    private UnitDamageData? emberDamageData;

    public override void Init()
    {
        base.Init();
        emberDamageData = null;
    }

    /// <summary>Between <c>Init</c> and the launch. The embers glow for a second with each hit they hold.</summary>
    public void SetEmberDamage(UnitDamageData inDamageData) => emberDamageData = inDamageData.Duplicate();

    protected override void OnComplete()
    {
        var (ember, place) = (emberDamageData, WorldPosition);
        base.OnComplete();
        if (ember != null) Battle.PlaceArea("HitEffect_105106_01", place, ember.DamageRange, ember.DamageCount, ember);
    }
}
