/*
 * Gives a unit its starting stats by level and picks the attack it plays next. The roll tries
 * skills in the order given and falls back to the plain attack. Either way unitAnimatorSpeed is
 * set first, because ForceEnterAttack passes it on.
 */
using Fair.Rules;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const int SKILL_ROLL = 100;
    private const int LAST_ROLLED_SKILL = 9;

    /// <summary>What both sides have in common: attack and health by level, and everything else as if nothing had happened yet.</summary>
    protected void SetOriginStat(int inAttack, float inAttackPerLevel, int inHp, float inHpPerLevel)
    {
        // Growth is linear: level 1 has inAttack alone, level 3 two equal shares more.
        statData.attackValue = statData.attackOriginValue = inAttack + (unitLevel - 1) * Ratio.Share(inAttack, inAttackPerLevel);
        statData.hpValue = statData.hpOriginValue = inHp + (unitLevel - 1) * Ratio.Share(inHp, inHpPerLevel);
        statData.atkSpdMax = 30;
        statData.defWeight = statData.dmgRefWeight = 0;
        statData.dodgeProb = statData.shieldValue = 0;
        statData.healWeightOrigin = statData.criProbWeight = 1;
        (statData.spValueMin, statData.spValueMax) = (0, 100);
        statData.atkSpdAddValues.Clear();
        statData.criProbAddValues.Clear();
        statData.healWeightAddValues.Clear();
    }

    /// <summary>One draw decides among the skills, each with its chance in 1/100, and the plain attack.</summary>
    protected void RollAttack(IEnumerable<(int Index, int Prob)> inSkills, int inBonus = 0)
    {
        int draw = Battle.Chance.Range(0, SKILL_ROLL);
        foreach (var (index, prob) in inSkills)
        {
            if (index > LAST_ROLLED_SKILL || prob <= 0) continue;
            // The bonus is not taken off the draw below, so it counts once overall: with chances
            // 20 and 30 and bonus 10, draws 0-29 take the first skill, 30-59 the second, 60-99 the
            // plain attack.
            if (draw < prob + inBonus)
            {
                // A chosen index without a clip, such as 4, ends in the plain attack; later skills
                // get no turn.
                if (!PlaySkill(index)) break;
                return;
            }
            draw -= prob;
        }
        unitAnimatorSpeed = statData.AtkSpdValue;
        ForceEnterAttack(ANIMATION_NAME_ATTACK_01);
    }

    private bool PlaySkill(int inIndex)
    {
        string? skill = inIndex switch
        {
            1 => ANIMATION_NAME_SKILL_01,
            2 => ANIMATION_NAME_SKILL_02,
            3 => ANIMATION_NAME_SKILL_03,
            _ => null,
        };
        if (skill == null) return false;
        unitAnimatorSpeed = 1;
        ForceEnterAttack(skill);
        return true;
    }
}
