/*
 * Takes the blow through the base first, then answers a plain one with a skill hit worth a share
 * of its own HpValue.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The thistle: whoever strikes it with a plain blow pricks himself.</summary>
public sealed class Unit_201017 : MonsterUnitBase
{
    private const string THORNS = "Effect_201017";

    public override void OnDamaged(UnitDamageData inDamageData)
    {
        base.OnDamaged(inDamageData);
        // Skill and SP blows, and damage without an attacker, go unanswered.
        if (inDamageData is not { isSkill: false, isSpAttackIdx: <= 0, AttackerUnit: { } attacker } || Skill(1) is not { } thorns) return;
        attacker.PlayUnitBodyEffect(1, THORNS);
        SkillHit(thorns.SkillValues.ShareOf(statData.HpValue, 0)).Go(attacker);
    }

    protected override void AttackDefault()
    {
        Battle.Scene.PlaySFX("ingame_mob_cactus1_attack");
        Hit(THORNS);
    }
}
