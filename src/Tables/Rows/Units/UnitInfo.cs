namespace Fair.Tables;

/// <summary>An animal of the player's troupe.</summary>
public sealed class UnitInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    /// <summary>Counts from 1 and picks the background of the unit's card.</summary>
    public int Race { get; init; }
    /// <summary>Rows out of use stay in the sheet but never appear in the game.</summary>
    public bool isUse { get; init; }
    /// <summary>Whether a random summon of its grade may bring it.</summary>
    public bool isSpawnable { get; init; }
    public bool isStarting { get; init; }
    /// <summary>Role tags that tooltips and stat rules look at.</summary>
    public int[] UnitType { get; init; } = [];
    /// <summary>1 to 4 come from spins, 5 is a myth; the numbers of <see cref="eGradeType"/>.</summary>
    public int Grade { get; init; }
    public string ResId { get; init; } = "";
    public int AttackType { get; init; }
    public int TargetType { get; init; }
    public int HpValue { get; init; }
    public int AtkValue { get; init; }
    public float AtkSpeed { get; init; }
    public float AtkRange { get; init; }
    public int CriProb { get; init; }
    public float CriValue { get; init; }
    public float MoveSpeed { get; init; }
    /// <summary>Skill points that fill its gauge.</summary>
    public int SpValue { get; init; }
    /// <summary>Share of the base health that each level above the first adds.</summary>
    public float HpUpgradePerValue { get; init; }
    /// <summary>Share of the base attack that each level above the first adds.</summary>
    public float AtkUpgradePerValue { get; init; }
}
