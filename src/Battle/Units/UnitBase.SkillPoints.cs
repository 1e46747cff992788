namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    /// <summary>Told by kinds with an SP gauge after their SP skill has struck; each fight starts without listeners.</summary>
    public Action<UnitBase>? SkillAction { get; set; }

    public UnitBattlePointBar spBar { get; } = UnitBattlePointBar.ForSp();

    /// <summary>The gauge shows only while something is in it.</summary>
    public virtual void UpdateSpBar()
    {
        spBar.UpdateUnitSpBar(statData);
        spBar.IsActive = isInBattle && statData is { currentSp: > 0, spValue: > 0 };
    }

    /// <summary>Spends the gauge; the hit being prepared is one of the SP skill.</summary>
    protected void SpendSp(int inSkillIndex)
    {
        statData.currentSp = 0;
        attackDamageData.isSpAttackIdx = inSkillIndex;
        UpdateSpBar();
    }
}
