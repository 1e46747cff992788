/*
 * Shoots a dart whose poison takes a share of the unit's attack value.
 */
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Kinds;

/// <summary>The puff newt: its darts are poisoned.</summary>
public sealed class Unit_101006 : PlayerUnitBase
{
    protected override void AttackDefault()
    {
        if (Skill(1)?.SkillValues is { } dart)
        {
            var poison = new UnitDebuffData(spawnId)
            {
                Attacker = this, PoisonDamage = dart.ShareOf(statData.AttackValue, 1), IsImmunable = false,
            };
            poison.SetActiveSec(dart.Measure(0));
            poison.SetCoolTime(1);
            // The entry is replaced on each attack, so the poison uses the attack value of that
            // moment.
            attackDamageData.DebuffEffectDic[eDebuffType.POISON] = poison;
        }
        Shoot("projectile_101006");
    }
}
