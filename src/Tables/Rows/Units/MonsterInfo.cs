/*
 * Holds the base values of one monster row, without computing or checking anything. Health and
 * attack are whole numbers, while their growth per upgrade, the speeds and the range may be
 * fractions. Numbers that are not set stay 0, and isUse stays false.
 */
namespace Fair.Tables;

/// <summary>A creature that eats light.</summary>
public sealed class MonsterInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int Race { get; init; }
    public bool isUse { get; init; }
    public int[] UnitType { get; init; } = [];
    /// <summary>100 marks the challengers of an ambush.</summary>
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
    public int SpValue { get; init; }
    public float HpUpgradePerValue { get; init; }
    public float AtkUpgradePerValue { get; init; }
}
