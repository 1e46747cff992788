/*
 * Holds one monster skill row. UnitId is a plain number that is not checked here against any
 * monster, and lists that are not set are empty, not null.
 */
namespace Fair.Tables;

/// <summary>A skill of a monster.</summary>
public sealed class MonsterAbilitySet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int UnitId { get; init; }
    public int[] SkillType { get; init; } = [];
    public int ResId { get; init; }
    public int SkillIndex { get; init; }
    /// <summary>In 1/100.</summary>
    public int SkillProb { get; init; }
    public int[] SkillValues { get; init; } = [];
    public string[] LocalizingValues { get; init; } = [];
}
