/*
 * Runs a monster with three gifts besides its SP skill: a dodge bonus, a shield pulse for its side
 * and one refusal to take a hit. StartBattleSimulation arms skill03Ready and starts the pulse.
 * OnDamaged spends the flag and starts the healing that follows, while the SP skill leaves a
 * damaging area under the target.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The total eclipse: shades its side, darkens the ground, and once a fight a last sliver of light keeps it from going out.</summary>
public sealed class Unit_202010 : MonsterSkillPointUnitBase
{
    private bool skill03Ready;

    public Unit_202010() => SpSkill = new SpSkill(1, 1, SkillTargetDeal);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        skill03Ready = true;
        if (Skill(2)?.SkillValues is { } glare) statData.dodgeProb += glare[0];
        if (Skill(4)?.SkillValues is { } cloak) StartUnitCoroutine("ShieldBuff", StartShieldBuff(cloak));
        StartAutoHealing(5);
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        // The flag is tested first, so once it is spent every hit goes the usual way. The same
        // holds when skill 3 has no values or HoldsOut declines.
        if (!skill03Ready || Skill(3)?.SkillValues is not { } sliver || !HoldsOut(inDamageValue, sliver[0]))
            return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        skill03Ready = false;
        StartUnitCoroutine("StartLastHeal", StartLastHealing(sliver));
        // The base class never sees this hit, so it costs no health here.
        return false;
    }

    protected override void AttackDefault() => Shoot("projectile_202010");

    private void SkillTargetDeal(int[] inValues)
    {
        Battle.Scene.PlaySFX("ingame_mob_eagle_skill_1");
        if (Target is not { } target) return;
        float seconds = inValues.Measure(0);
        int total = inValues.ShareOf(statData.AttackValue, 1);
        float radius = inValues.Measure(2);
        // The total is spread over the seconds and rounded up: 100 over 3 seconds makes 34 each.
        attackDamageData.SetDamage((int)MathF.Ceiling(total / seconds), (int)seconds, radius);
        Battle.PlaceArea("HitEffect_2020100", target.WorldPosition, radius, seconds, attackDamageData);
    }

    private static IEnumerable<Step> StartShieldBuff(int[] inValues)
    {
        while (true)
        {
            // Monsters() is asked anew in each round, so those who joined since the last one are
            // shielded too.
            foreach (var unit in Monsters().Where(static unit => unit.isInBattle))
            {
                unit.PlayUnitBodyEffect(1, "Effect_202010_1");
                unit.AddShield(inValues.ShareOf(unit.statData.HpValue, 1));
            }
            yield return Step.Seconds(inValues.Measure(0));
        }
    }

    /// <summary>About once a second.</summary>
    private IEnumerable<Step> StartLastHealing(int[] inValues)
    {
        // Starting at 1 delays the first heal by a second. With frames of 0.25 and a span of 3,
        // heals come when 2 and 1 seconds are left, and the loop ends before a third.
        float next = 1;
        for (float left = inValues.Measure(1); left > 0; left -= Clock.Delta)
        {
            if (next <= 0)
            {
                OnHealed(inValues.ShareOf(statData.HpValue, 2));
                next = 1;
            }
            next -= Clock.Delta;
            yield return Step.NextFrame;
        }
    }
}
