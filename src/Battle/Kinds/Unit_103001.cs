namespace Fair.Game.Battle.Kinds;

/// <summary>The thunder owl: every few blows a spark leaps from monster to monster, and at times a hoot stuns all around.</summary>
public sealed class Unit_103001 : PlayerUnitBase
{
    public Unit_103001()
    {
        Skills[1] = SkillChainAttack;
        Skills[2] = SkillShockWave;
    }

    protected override UnitAbilitySet? CountedSkill => Skill(1);

    protected override void AttackDefault() => Hit("Effect_Hit");

    private void SkillChainAttack(int[] inValues)
    {
        if (Target is not { } target) return;
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 2));
        Battle.LaunchBeam("projectile_103001", Muzzle, attackDamageData, Battle.Unit.FindChain(target, inValues[1]));
    }

    private void SkillShockWave(int[] inValues)
    {
        attackDamageData.SetUnitDamage(inValues.Share(2)); // the only reach, with the duck's bombs, that is written in 1/10000
        attackDamageData.Stun(inValues.Measure(1));
        attackDamageData.DamageWeight = inValues.Share(0);
        Battle.PlaceArea("HitEffect_103001_01", WorldPosition, statData.AttackRange, 1, attackDamageData);
    }
}
