namespace Fair.Game.Battle.Kinds;

/// <summary>The great drum: its big beat sweeps everybody away from it.</summary>
public sealed class Unit_202002 : MonsterSkillPointUnitBase
{
    public Unit_202002() => SpSkill = new SpSkill(1, 1, values =>
    {
        attackDamageData.DamageWeight = values.Share(0);
        PlayUnitFieldEffect(1, statData.AttackRange, "Effect_202002");
        HitAround(null, isPushing: true);
        Battle.Scene.PlaySFX("ingame_mob_queenslime_skill");
    });

    protected override void AttackDefault() => Shoot("projectile_202002");
}
