/*
 * Heals in two ways, both scaled by HealWeight. AreaHeal sits in Skills[1] and heals friends in
 * range at once, by a share of her attack. TargetHeal runs on a full gauge, picks one patient and
 * puts a lasting heal on it, and with Skill(4) a defence buff of the same length.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The woolly nurse: every few throws she heals everybody around, and with a full gauge wraps up whoever misses most.</summary>
public sealed class Unit_105208 : MythUnitBase
{
    public Unit_105208()
    {
        SpSkill = new(1, 2, TargetHeal);
        Skills[1] = AreaHeal;
    }

    protected override UnitAbilitySet? CountedSkill => Skill(2);

    /// <summary>
    /// 1 without Skill(3); a share of 0.25 makes it 1.25, so an attack of 200 at a share of 0.5
    /// heals 125 in AreaHeal.
    /// </summary>
    private float HealWeight => 1 + (Skill(3)?.SkillValues.Share(0) ?? 0);

    protected override void AttackDefault() => Shoot("projectile_105208");

    /// <summary>Her attacks set nothing off: cards, items and artifacts wait for those who fight.</summary>
    protected override void EnterAttackFromEffect(bool isSp, bool isSkill) { }

    private void AreaHeal(int[] inValues)
    {
        Battle.Scene.PlaySFX("ingame_units_myth_danny_skill_2");
        int heal = Ratio.Share(statData.AttackValue, inValues.Share(1) * HealWeight);
        float range = inValues.Measure(2);
        PlayUnitFieldEffect(1, range, "Effect_105208");
        foreach (var friend in Battle.Unit.FindTargets(WorldPosition, UnitSide).GetTargetsInDistance(range, WorldPosition)) friend.TargetUnit.OnHealed(heal);
        Announce(CountedSkill!);
    }

    private void TargetHeal(int[] inValues)
    {
        // Sorted by missing points and not by share, with the last one taken: 300 missing of 1000
        // goes before 90 missing of 100. If nobody is hurt, somebody at full health is still
        // chosen.
        var patient = Battle.Unit.SpawnedPlayerUnits.Where(unit => unit.isInBattle && unit.statData.CurrentHp > 0)
            .OrderBy(unit => unit.statData.HpValue - unit.statData.CurrentHp).LastOrDefault();
        if (patient == null) return;
        Battle.Scene.PlaySFX("ingame_units_myth_danny_skill");
        patient.PlayUnitBodyEffect(1, "Effect_105208_1");
        float seconds = inValues.Measure(0);
        var wool = BuffOf(SpSkillData!, seconds);
        wool.SetCoolTime(1);
        // Divided by one more than the seconds to make room for that first portion: a share of 0.4
        // over 4 seconds is 5 portions of 0.08, so the whole stays 0.4.
        wool.Value = Ratio.Share(patient.statData.HpValue, inValues.Share(1) * HealWeight / (seconds + 1)); // one portion at once
        patient.OnActiveBuff(eBuffType.DURATION_HEALING, wool);
        if (Skill(4) is not { } bandage) return;
        var firm = BuffOf(bandage, seconds);
        firm.Value = bandage.SkillValues.Share(0);
        patient.OnActiveBuff(eBuffType.DEF_WEIGHT, firm);
        Announce(bandage);
    }
}
