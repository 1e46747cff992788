/*
 * Strikes by way of HitOrReach, and on a full gauge spawns a turtle of its own level beside a
 * random friend and hands it this unit's skills 1 to 4.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The forge beaver: a full gauge calls a gate turtle to the side of some friend.</summary>
public sealed class Unit_105210 : MythUnitBase
{
    private const int GUARD_SKILLS = 4;

    public Unit_105210() => SpSkill = new(1, 1, _ => SkillSummon());

    protected override void AttackDefault()
    {
        if (Target != null && !IsLongArmed) Battle.Scene.PlaySFX($"ingame_units_myth_princess_attack_{Battle.Well512.Next(0, 2) + 1}");
        HitOrReach("Effect_105210_0");
    }

    private void SkillSummon()
    {
        // With no friend found it takes itself, so the turtle still has a place to appear.
        var friend = Battle.Unit.FindTargets(WorldPosition, UnitSide).RandomTarget(WorldPosition)?.TargetUnit ?? this;
        if (Battle.Unit.SpawnConsumablePlayerUnit(UnitIds.TURTLE, unitLevel, friend.WorldPosition + AnyWay() * UnitAreaSize) is not Unit_101102 guard) return;
        guard.SetSummoner(this);
        // Skills this unit lacks are passed over; the others keep their index.
        for (int i = 1; i <= GUARD_SKILLS; i++)
            if (Skill(i) is { } skill) guard.AddAbility(i, skill.SkillValues);
        Battle.Scene.PlaySFX("ingame_units_myth_princess_skill");
        guard.PlayUnitBodyEffect(1, "Effect_105210_5");
    }
}
