namespace Fair.Tables;

/// <summary>Two pieces of equipment that make a third.</summary>
public sealed class EquipCombinationInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public int ResultEquipId { get; init; }
    public int CombEquipId01 { get; init; }
    public int CombEquipId02 { get; init; }
}
