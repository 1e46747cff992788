/*
 * Runs a monster that calls in others as its SP skill, gains SP from being damaged and heals its
 * side around it in pulses. The constructor hands SkillSummon to the SpSkill, the start of battle
 * launches both kinds of healing, and OnDamaged adds SP before the base class handles the hit.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The old scarecrow: never alone for long, and good to those who stand by him.</summary>
public sealed class Unit_202008 : MonsterSkillPointUnitBase
{
    public Unit_202008() => SpSkill = new SpSkill(1, 2, SkillSummon);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        if (Skill(3)?.SkillValues is { } straw) StartUnitCoroutine("RangeHeal", StartRangeHealing(straw));
        StartAutoHealing(4);
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (Skill(2)?.SkillValues is { } values) AddSp(values[0]);
        return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
    }

    protected override void AttackDefault() => Shoot("projectile_202008");

    /// <summary>
    /// inValues[0] is how many calls to try; ids are drawn from index 1 on, and nothing keeps one
    /// id from coming twice.
    /// </summary>
    private void SkillSummon(int[] inValues)
    {
        Battle.Scene.PlaySFX("ingame_mob_hippo_skill");
        for (int i = 0; i < inValues[0]; i++)
        {
            int friend = inValues[(int)Battle.Well512.Next(1, inValues.Length)];
            // A call that brings nobody ends the whole round, not just this try.
            if (Call(friend, WorldPosition + AnyWay() * UnitAreaSize, "Effect_202008_2") == null) break;
        }
    }

    private IEnumerable<Step> StartRangeHealing(int[] inValues)
    {
        float radius = inValues.Measure(1);
        // Never ends by itself; the first pulse comes at once, before any wait.
        while (true)
        {
            PlayUnitFieldEffect(1, radius, "Effect_202008_3");
            foreach (var friend in Battle.Unit.FindTargets(WorldPosition, UnitSide, [this]).GetTargetsInDistance(radius, WorldPosition))
                friend.TargetUnit.OnHealed(inValues.ShareOf(friend.TargetUnit.statData.HpValue, 2));
            yield return Step.Seconds(inValues.Measure(0));
        }
    }
}
