/*
 * Keeps one escape per fight in passiveTrigger, which SetStartBattle arms. When HoldsOut agrees,
 * OnDamaged runs SkillDig in place of the blow: the crawler moves beside the farthest enemy and
 * bites.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The root crawler: once a fight, when it nearly falls, it digs away and comes up beside whoever feels safest.</summary>
public sealed class Unit_201021 : MonsterUnitBase
{
    private const string BITE = "Effect_201021", EARTH = "Effect_201021_1";

    private bool passiveTrigger;

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        passiveTrigger = true;
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (!passiveTrigger || Skill(1)?.SkillValues is not { } values || !HoldsOut(inDamageValue, values[0]))
            return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        // Cleared before the dig, so that a blow struck in answer to the bite cannot start a
        // second one.
        passiveTrigger = false;
        SkillDig(values);
        // The base isn't called on this path, so the blow does nothing and is reported as not
        // landed.
        return false;
    }

    protected override void OnEnterAttack()
    {
        base.OnEnterAttack();
        Battle.Scene.PlaySFX("ingame_mob_dudu_attack_1");
    }

    protected override void AttackDefault() => Bite(statData.AttackValue);

    private void SkillDig(int[] inValues)
    {
        // With no far enemy found, the present target is kept.
        if (FindEnemies().FarTarget(WorldPosition) is { } far) MainTarget = far;
        if (Target is not { } target) return;
        PlayUnitFieldEffect(1, 1, EARTH);
        WorldPosition = target.WorldPosition + AnyWay() * UnitAreaSize;
        PlayUnitFieldEffect(1, 1, EARTH);
        Bite(inValues.ShareOf(statData.AttackValue, 1));
    }

    private void Bite(int inDamage)
    {
        Battle.Scene.PlaySFX("ingame_mob_dudu_attack_2");
        Hit(BITE, inDamage);
    }
}
