/*
 * Hands the dodge buff to her side and starts her healing when the battle starts; the SP skill
 * hands out attack speed. OnDamaged reads the base's answer, and a false one sets off skill 3.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The moon moth: her dust lets her whole side dodge, her wings drive it on, and a blow that misses her makes her angry.</summary>
public sealed class Unit_202006 : MonsterSkillPointUnitBase
{
    public Unit_202006() => SpSkill = new SpSkill(1, 1, SkillAtkSpdUp);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        if (Skill(2) is { } dust) HandOut(eBuffType.DODGE_PROB_UP, dust, inValue: dust.SkillValues[0]);
        StartAutoHealing(4);
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        // Leaves before the base call, so this false isn't taken for a miss and doesn't make her
        // angry.
        if (!activeSimulation || !isInBattle) return false;
        bool isHit = base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        if (isHit || Skill(3)?.SkillValues is not { } anger) return isHit;
        // Set, not added: if the share makes 150 of 100, a second miss leaves it at 150.
        statData.attackValue = anger.ShareOf(statData.AttackOriginValue, 0);
        bodyEffectController.ActivateEffect(eBodyEffectType.ATK_UP, 1);
        return false;
    }

    protected override void AttackDefault()
    {
        if (Target == null) return;
        Battle.Scene.PlaySFX("ingame_mob_cat_attack");
        Hit("Effect_202006_0");
    }

    private void SkillAtkSpdUp(int[] inValues)
    {
        HandOut(eBuffType.ATK_SPD_UP, Skill(1)!, inValues[0], inValues.Share(1)); // whole seconds
        Battle.Scene.PlaySFX("ingame_mob_cat_skill");
        PlayUnitBodyEffect(1, "Effect_202006_1");
    }
}
