/*
 * Fires plain shots and, on a full gauge, loads a mushroom poison into attackDamageData and shoots
 * it at the nearest enemy who doesn't carry that debuff yet.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The spore majesty: a full gauge infects somebody who never was, and whoever falls infects others.</summary>
public sealed class Unit_105209 : MythUnitBase
{
    public Unit_105209() => SpSkill = new(1, 1, SkillPoison);

    protected override void AttackDefault() => Shoot("projectile_105209_0");

    private void SkillPoison(int[] inValues)
    {
        var healthy = Battle.Unit.FindTargets(WorldPosition, OtherSide).GetTargetsFromAcendingDistance(WorldPosition)
            .Find(target => !target.TargetUnit.ActiveDebuffDic.ContainsKey(eDebuffType.POISON_MUSHROOM));
        // When everybody found is infected already, healthy is null and the shot goes to the
        // current Target instead; with neither, nothing is fired.
        if ((healthy?.TargetUnit ?? Target) is not { } target) return;
        // Skills 91 to 93 tune the poison: without them it has one stack, no bomb and no share of
        // health.
        var spores = new UnitDebuffData(UnitId)
        {
            Attacker = this,
            IsImmunable = false,
            PoisonDamage = inValues.ShareOf(statData.AttackValue, 2),
            PoisonStack = Skill(91)?.SkillValues[0] ?? 1,
            PoisonBomb = Skill(92)?.SkillValues[0] ?? 0,
            PoisonHp = Skill(93)?.SkillValues.Share(0) ?? 0,
        };
        spores.SetActiveSec(inValues.Measure(0));
        spores.SetCoolTime(inValues.Measure(1));
        attackDamageData.DebuffEffectDic[eDebuffType.POISON_MUSHROOM] = spores;
        Shoot("projectile_105209_1", statData.AttackValue, target);
        Battle.Scene.PlaySFX("ingame_units_myth_mushking_skill_attack");
    }
}
