/*
 * Aims at the nearest target that is not yet poisoned and shoots poison whose damage is a share of
 * that target's HpValue.
 */
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Kinds;

/// <summary>The rot cap: poisons one after another, the nearest first.</summary>
public sealed class Unit_201023 : MonsterUnitBase
{
    protected override void AttackDefault()
    {
        var near = FindEnemies().GetTargetsFromAcendingDistance(WorldPosition);
        // When all are poisoned already, the former main target stays.
        MainTarget = near.Find(static target => !target.TargetUnit.ActiveDebuffDic.ContainsKey(eDebuffType.POISON)) ?? MainTarget;
        if (Target is not { } target) return;
        if (Skill(1)?.SkillValues is { } values)
        {
            // Built after the target is chosen, because the damage depends on it.
            var poison = new UnitDebuffData(UnitId) { Attacker = this, PoisonDamage = values.ShareOf(target.statData.HpValue, 1), IsImmunable = false };
            poison.SetActiveSec(values.Measure(0));
            poison.SetCoolTime(1);
            attackDamageData.DebuffEffectDic[eDebuffType.POISON] = poison;
        }
        Shoot("projectile_201023");
    }
}
