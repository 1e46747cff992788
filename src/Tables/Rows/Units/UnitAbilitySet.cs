namespace Fair.Tables;

/// <summary>A skill of a unit.</summary>
public sealed class UnitAbilitySet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int UnitId { get; init; }
    public int[] SkillType { get; init; } = [];
    /// <summary>Icon and texts; the unit views list only skills above 9999.</summary>
    public int ResId { get; init; }
    public int SkillIndex { get; init; }
    public int UnlockLevel { get; init; }
    /// <summary>In 1/100.</summary>
    public int SkillProb { get; init; }
    public int[] SkillValues { get; init; } = [];
    /// <summary>Fill the placeholders of the description.</summary>
    public string[] LocalizingValues { get; init; } = [];
}
