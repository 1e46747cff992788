using Fair.Tables;

namespace Fair.Game.Battle.Units;

/// <summary>A unit whose attacks fill a gauge; once full, the SP skill follows.</summary>
public abstract class SkillPointUnitBase : PlayerUnitBase
{
    private const int SP_PER_ATTACK = 2;

    /// <summary>What a plain attack brings. Cards and items change it for one wave.</summary>
    public int SpValuePerAttack { get; set; } = SP_PER_ATTACK;

    /// <summary>Told how many points it was given.</summary>
    public Action<int>? GetSpAction { get; set; }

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

    /// <summary>To be called when the SP skill strikes, before its hit is sent.</summary>
    protected void UseSpSkill(UnitAbilitySet inSkillData)
    {
        SpendSp(inSkillData.SkillIndex);
        Artifacts.OnSpAttack(attackDamageData);
        UpdateSpBar();
        Battle.Scene.PlayerSkillLogInBattle(UnitId, inSkillData.SkillIndex);
    }
}
