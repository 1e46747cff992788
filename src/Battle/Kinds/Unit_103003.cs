/*
 * Shoots plainly, and has two skills: an arc of damage towards the target, and a burst that a
 * coroutine spreads over time by repeating the plain shot.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The scatter otter: a blast of its horn strikes everybody before it; a fanfare is several shots in a row.</summary>
public sealed class Unit_103003 : PlayerUnitBase
{
    private const float SHOTGUN_DEGREE = 70;
    private const float SCALE_PER_RANGE = 0.4f;
    private const float SHOT_SECONDS = 0.1f;

    public Unit_103003()
    {
        Skills[1] = SkillShotgun;
        Skills[2] = values => StartUnitCoroutine("MultiShot", MultiShot(values[0]));
    }

    protected override void AttackDefault() => Shoot("projectile_103003_0");

    private void SkillShotgun(int[] inValues)
    {
        if (Target is not { } target) return;
        float range = inValues.Measure(1);
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), range);
        // The picture grows with the reach: a value of 250 is a range of 2.5, drawn at scale 1.
        Battle.PlaceArc("Effect_103003_1", Front, range * SCALE_PER_RANGE, 1, attackDamageData, target, SHOTGUN_DEGREE);
    }

    private IEnumerable<Step> MultiShot(int inCount)
    {
        for (int i = 0; i < inCount; i++)
        {
            AttackDefault();
            // Three shots leave at about 0, 0.1 and 0.2 seconds.
            yield return Step.Seconds(SHOT_SECONDS);
        }
    }
}
