namespace Fair.Game.Battle.Kinds;

/// <summary>A wind-up nephew of the kettle hamster. Once it was told how, its sparks leap like the owl's.</summary>
public class Unit_101101 : PlayerSummonUnitBase
{
    private UnitAbilitySet? chainAttackSet;

    public Unit_101101() => Skills[1] = SkillChainAttack;

    protected override UnitAbilitySet? CountedSkill => chainAttackSet;

    public override void Init()
    {
        base.Init();
        chainAttackSet = null;
    }

    public void SetMechaAbility(UnitAbilitySet? inChainAttackSet) => chainAttackSet = inChainAttackSet;

    protected override void AttackDefault() => Hit("Effect_Hit");

    private void SkillChainAttack(int[] inValues)
    {
        if (Target is not { } target) return;
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 1));
        Battle.LaunchBeam("projectile_105201", Muzzle, attackDamageData, Battle.Unit.FindChain(target, inValues[2]));
    }
}
