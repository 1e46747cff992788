namespace Fair.Tables;

/// <summary>A piece of equipment. Ids from 1000 are simple pieces, from 2000 combined ones.</summary>
public sealed class BattleEquipInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public int TextIconId { get; init; }
    public int HpWeight { get; init; }
    public int AtkWeight { get; init; }
    public int CriProb { get; init; }
    public int AtkSpeedWeight { get; init; }
    public int ChargeSp { get; init; }
    public int StealHp { get; init; }
    public int DefWeight { get; init; }
    /// <summary>A unit wears at most one.</summary>
    public bool isOnly { get; init; }
    /// <summary>Several on one unit add up.</summary>
    public bool isMergeValue { get; init; }
    public int[] AbilityValues { get; init; } = [];
    public string[] LocalizingValues { get; init; } = [];
}
