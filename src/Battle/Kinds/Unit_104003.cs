/*
 * Fights with a plain blow, an arc as its SP skill and a stunning wave all around. The wave has
 * two ways in: as skill 1, and from OnDamaged with the values of skill 11, which must therefore
 * stand in the same order.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The booming bear: its drum shakes everybody around, also when somebody hits it, and a full gauge is a roll of thunder ahead.</summary>
public sealed class Unit_104003 : SkillPointUnitBase
{
    private const float FIRE_GUN_DEGREE = 70;
    private const float SCALE_PER_RANGE = 0.5f;

    public Unit_104003()
    {
        SpSkill = new(2, 2, SkillFireGun);
        Skills[1] = SkillShockWave;
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        bool isHit = base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        // Asked after the base has dealt with the blow, so a bear that is no longer active does
        // not answer. A SkillProb of 0 never passes, as no roll is below 0.
        if (activeSimulation && Skill(11) is { } echo && Battle.Chance.Range(0, 100) < echo.SkillProb) SkillShockWave(echo.SkillValues);
        return isHit;
    }

    protected override void AttackDefault() => Hit("Effect_Hit");

    private void SkillFireGun(int[] inValues)
    {
        if (Target is not { } target) return;
        float range = inValues.Measure(2);
        attackDamageData.SetTotalDamage(inValues.ShareOf(statData.AttackValue, 0), inValues[1], range);
        Battle.PlaceArc("HitEffect_104003_02", Front, range * SCALE_PER_RANGE, 1, attackDamageData, target, FIRE_GUN_DEGREE);
    }

    /// <summary>
    /// Values of 5000, 150 and 200 give half the damage weight, a stun of 1.5 and a reach of 2.
    /// </summary>
    private void SkillShockWave(int[] inValues)
    {
        float range = inValues.Measure(2);
        attackDamageData.SetUnitDamage(range);
        attackDamageData.Stun(inValues.Measure(1));
        attackDamageData.DamageWeight = inValues.Share(0);
        Battle.PlaceArea("HitEffect_104003_01", WorldPosition, range, 1, attackDamageData, OtherSide);
    }
}
