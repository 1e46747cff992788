using Fair.Rules;
using Fair.Tables;

namespace Fair.Game.Battle.Units;

/// <summary>A monster whose attacks fill a gauge; once full, the SP skill follows.</summary>
public abstract class MonsterSkillPointUnitBase : MonsterUnitBase
{
    public static int GetSpValuePerAttack => 2;

    public void AddSp(int value)
    {
        statData.currentSp = Math.Min(statData.SpValue, statData.currentSp + value);
        UpdateSpBar();
    }

    public override void BattleReset()
    {
        base.BattleReset();
        statData.currentSp = 0;
        UpdateSpBar();
    }

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        UpdateSpBar();
    }

    /// <summary>To be called when the SP skill strikes, before its hit is sent.</summary>
    protected void UseSpSkill(MonsterAbilitySet inSkillData)
    {
        SpendSp(inSkillData.SkillIndex);
        Battle.Scene.EnemySkillLogInBattle(UnitId, inSkillData.Id);
    }

    /// <summary>Heals itself, at once and again after each period. Started as the routine "AutoHealing".</summary>
    protected IEnumerable<Step> StartAutoHealing(float inCooltime, float inValueWeight)
    {
        while (true)
        {
            OnHealed(Ratio.Share(statData.HpValue, inValueWeight));
            yield return Step.Seconds(inCooltime);
        }
    }
}
