namespace Fair.Game.Battle.Units;

/// <summary>A unit whose attacks fill a gauge; once full, the SP skill follows.</summary>
public abstract class SkillPointUnitBase : PlayerUnitBase
{
    private const int SP_PER_ATTACK = 2;

    /// <summary>What a plain attack brings. Cards and items change it for one wave.</summary>
    public int SpValuePerAttack { get; set; } = SP_PER_ATTACK;

    /// <summary>Told how many points it was given.</summary>
    public Action<int>? GetSpAction { get; set; }

    protected SpSkill? SpSkill { get; init; }

    /// <summary>The skill itself; without it the gauge stays empty.</summary>
    protected virtual UnitAbilitySet? SpSkillData => SpSkill == null ? null : Skill(SpSkill.Index);

    protected bool IsSpReady => SpSkillData != null && statData.currentSp >= statData.SpValue;

    /// <summary>A locked gauge takes nothing.</summary>
    /// <param name="isInvokeAction">Listeners hear of it.</param>
    public void AddSP(int value, bool isInvokeAction)
    {
        if (statData.currentSp < 0) return;
        statData.currentSp = Math.Clamp(statData.currentSp + value, 0, statData.SpValue);
        if (isInvokeAction) GetSpAction?.Invoke(value);
        UpdateSpBar();
    }

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        SpValuePerAttack = SP_PER_ATTACK;
        UpdateSpBar();
    }

    public override void BattleReset()
    {
        base.BattleReset();
        statData.currentSp = 0;
        GetSpAction = null;
        UpdateSpBar();
    }

    public override void Dispose()
    {
        base.Dispose();
        GetSpAction = null;
    }

    protected override void OnEnterAttack()
    {
        if (SpSkill is not { } skill || !IsSpReady)
        {
            base.OnEnterAttack();
            return;
        }
        if (skill.Speed is { } speed) unitAnimatorSpeed = speed;
        ForceEnterAttack($"Skill_{skill.Clip}");
    }

    protected override void OnAttack(int inAttackId)
    {
        if (inAttackId == SpSkill?.Clip)
        {
            ReleaseSp(SpSkill);
        }
        else
        {
            if (!Skills.ContainsKey(inAttackId)) GainSp();
            base.OnAttack(inAttackId);
        }
        EnterAttackFromEffect(attackDamageData.isSpAttackIdx > 0, attackDamageData.isSkill);
    }

    /// <summary>What an attack brings.</summary>
    protected virtual void GainSp()
    {
        if (SpSkillData != null) AddSP(SpValuePerAttack, true);
    }

    private void ReleaseSp(SpSkill inSkill)
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, true);
        if (SpSkillData is not { } skill) return;
        UseSpSkill(skill);
        inSkill.Strike(skill.SkillValues);
        SkillAction?.Invoke(this);
    }

    /// <summary>To be called when the SP skill strikes, before its hit is sent.</summary>
    protected void UseSpSkill(UnitAbilitySet inSkillData)
    {
        SpendSp(inSkillData.SkillIndex);
        Artifacts.OnSpAttackFromArtifact(attackDamageData);
        Battle.Scene.PlayerSkillLogInBattle(UnitId, inSkillData.SkillIndex);
    }
}
