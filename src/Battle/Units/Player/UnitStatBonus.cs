namespace Fair.Game.Battle.Units;

/// <summary>What passive skills and artifacts add to the stats of the sheets, all in 1/10000 but for the skill points.</summary>
public sealed class UnitStatBonus
{
    public int Attack { get; set; }

    public int Hp { get; set; }

    public int MoveSpeed { get; set; }

    public int AttackSpeed { get; set; }

    public int CriticalProb { get; set; }

    public int CriticalValue { get; set; }

    public int Defence { get; set; }

    /// <summary>Points that the SP skill costs less.</summary>
    public int SkillPoints { get; set; }

    public void Add(PassiveStat inStats, int inValue)
    {
        if (inStats.HasFlag(PassiveStat.Attack)) Attack += inValue;
        if (inStats.HasFlag(PassiveStat.Hp)) Hp += inValue;
        if (inStats.HasFlag(PassiveStat.AttackSpeed)) AttackSpeed += inValue;
        if (inStats.HasFlag(PassiveStat.Critical)) CriticalProb += inValue;
        if (inStats.HasFlag(PassiveStat.Defence)) Defence += inValue;
        if (inStats.HasFlag(PassiveStat.SkillPoints)) SkillPoints += inValue;
    }
}
