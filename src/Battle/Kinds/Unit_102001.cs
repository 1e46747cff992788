namespace Fair.Game.Battle.Kinds;

/// <summary>The reed archer: every few shots, arrows rain on her target and whoever stands near it.</summary>
public sealed class Unit_102001 : PlayerUnitBase
{
    public Unit_102001() => Skills[1] = SkillArrowRain;

    protected override UnitAbilitySet? CountedSkill => Skill(1);

    protected override void AttackDefault() => Shoot("projectile_102001");

    private void SkillArrowRain(int[] inValues)
    {
        if (Target is not { } target) return;
        float range = inValues.Measure(2);
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 1), range);
        Battle.PlaceArea("HitEffect_102001", target.WorldPosition, range, 1, attackDamageData, target.UnitSide);
    }
}
