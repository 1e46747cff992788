namespace Fair.Game.Battle.Units;

/// <summary>A monster whose attacks fill a gauge; once full, the SP skill follows.</summary>
public abstract class MonsterSkillPointUnitBase : MonsterUnitBase
{
    public static int GetSpValuePerAttack => 2;

    protected SpSkill? SpSkill { get; init; }

    protected bool IsSpReady => statData.currentSp >= statData.SpValue;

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

    protected override void OnEnterAttack()
    {
        if (SpSkill is { } skill && IsSpReady) ForceEnterAttack($"Skill_{skill.Clip}");
        else base.OnEnterAttack();
    }

    protected override void OnAttack(int inAttackId)
    {
        if (inAttackId == SpSkill?.Clip)
        {
            ReleaseSp(SpSkill);
            return;
        }
        AddSp(GetSpValuePerAttack);
        base.OnAttack(inAttackId);
    }

    /// <summary>To be called when the SP skill strikes, before its hit is sent.</summary>
    protected void UseSpSkill(MonsterAbilitySet inSkillData)
    {
        SpendSp(inSkillData.SkillIndex);
        Battle.Scene.EnemySkillLogInBattle(UnitId, inSkillData.Id);
    }

    /// <summary>If it has this skill, it heals itself over the whole fight: at once and again after each period.</summary>
    protected void StartAutoHealing(int inSkill)
    {
        if (Skill(inSkill)?.SkillValues is [int period, int share, ..]) StartUnitCoroutine("AutoHealing", Heal());

        IEnumerable<Step> Heal()
        {
            while (true)
            {
                OnHealed(Ratio.Of(statData.HpValue, share));
                yield return Step.Seconds(period / 100f);
            }
        }
    }

    private void ReleaseSp(SpSkill inSkill)
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: true);
        if (!GetSkillData(inSkill.Index, out var skill)) return;
        UseSpSkill(skill);
        inSkill.Strike(skill.SkillValues);
        SkillAction?.Invoke(this);
    }
}
