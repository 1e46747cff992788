/*
 * Builds the stats from the sheets, with the bonuses of passive skills and artifacts gathered
 * first and then applied together. It writes over attack, health and speed, so whatever upgrades,
 * items or buffs gave has to be put on again afterwards, as RefreshStat does.
 */
namespace Fair.Game.Battle.Units;

public abstract partial class PlayerUnitBase
{
    private const float PLAYER_RANGE_MAX = 30;

    /// <summary>The stats of the sheets, raised by level, passive skills and artifacts. Current health stays.</summary>
    protected virtual void SetOriginUnitStatInfo()
    {
        var bonus = new UnitStatBonus();
        foreach (var skill in abilityData.activeStatAbilityList) bonus.Add(PassiveStats.OfPlayer(skill.SkillIndex), skill.SkillValues[0]);
        Artifacts.SetArtifactStatWeight(bonus);

        statData.SetOrigin(unitLevel, InfoData.AtkValue, InfoData.AtkUpgradePerValue, InfoData.HpValue, InfoData.HpUpgradePerValue);
        statData.attackRangeMax = PLAYER_RANGE_MAX;
        statData.attackRangeOrigin = statData.attackRange = InfoData.AtkRange + 1;
        statData.atkSpdOrigin = Raised(InfoData.AtkSpeed, bonus.AttackSpeed);
        statData.moveSpeedOrigin = statData.moveSpeed = Raised(InfoData.MoveSpeed, bonus.MoveSpeed);
        statData.criProbOriginValue = InfoData.CriProb + Math.Max(0, bonus.CriticalProb);
        statData.criOriginValue = statData.criValue = InfoData.CriValue + Math.Max(0, bonus.CriticalValue) / (float)Ratio.ONE;
        statData.defWeight = Math.Max(0, bonus.Defence) / (float)Ratio.ONE;
        // The raise goes into the origin too, so a summon, which takes over value less origin,
        // does not inherit it.
        statData.attackValue = statData.attackOriginValue += Ratio.Of(statData.attackOriginValue, Math.Max(0, bonus.Attack));
        statData.hpValue = statData.hpOriginValue += Ratio.Of(statData.hpOriginValue, Math.Max(0, bonus.Hp));
        statData.spValue = InfoData.SpValue - bonus.SkillPoints;
    }

    /// <summary>
    /// A bonus of 2500 turns 4 into 5; a negative one counts as zero.
    /// </summary>
    private static float Raised(float inValue, int inBonus) => inValue + inValue * Math.Max(0, inBonus) / Ratio.ONE;
}
