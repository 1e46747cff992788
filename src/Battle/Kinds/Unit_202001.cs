/*
 * The SP skill sets healShare and starts a coroutine that keeps the glow for the skill's time.
 * Meanwhile OnDamaged heals before it passes the blow to the base. Both the end of the time and
 * death go through EndShine, which clears share and glow together.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Kinds;

/// <summary>The empty armour: while it shines, every blow it takes heals it first.</summary>
public sealed class Unit_202001 : MonsterSkillPointUnitBase
{
    private static readonly SKColor shine = SKColor.Parse("#C6F1FF");

    /// <summary>
    /// Also the switch: 0 means that it doesn't shine and blows don't heal.
    /// </summary>
    private int healShare;

    public Unit_202001() => SpSkill = new SpSkill(2, 2, values =>
    {
        healShare = values[1];
        StartUnitCoroutine("HealByDamaged", DamageHealingCount(values.Measure(0)));
    });

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        healShare = 0;
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        // The amount depends on HpValue, not on the strength of the blow.
        if (healShare > 0) OnHealed(Rules.Ratio.Of(statData.HpValue, healShare));
        return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
    }

    protected override void AttackDefault() => Hit("Effect_MonsterHit");

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        EndShine();
    }

    private IEnumerable<Step> DamageHealingCount(float inSeconds)
    {
        unitGO.Glow = shine;
        yield return Step.Seconds(inSeconds);
        EndShine();
    }

    private void EndShine() => (healShare, unitGO.Glow) = (0, null);
}
