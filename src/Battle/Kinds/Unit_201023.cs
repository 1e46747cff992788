/*
 * Turns before each shot to the nearest enemy without POISON, or keeps its MainTarget when none is
 * left.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The rot cap: poisons one after another, the nearest first.</summary>
public sealed class Unit_201023 : MonsterUnitBase
{
    protected override void AttackDefault()
    {
        var near = FindEnemies().GetTargetsFromAcendingDistance(WorldPosition);
        MainTarget = near.Find(static target => !target.TargetUnit.ActiveDebuffDic.ContainsKey(eDebuffType.POISON)) ?? MainTarget;
        if (Target is not { } target) return;
        // Sized by the target's HpValue, so the target must be settled first.
        if (Skill(1)?.SkillValues is { } spores) attackDamageData.Poison(UnitId, spores.ShareOf(target.statData.HpValue, 1), spores.Measure(0));
        Shoot("projectile_201023");
    }
}
