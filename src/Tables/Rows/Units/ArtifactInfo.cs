namespace Fair.Tables;

/// <summary>An artifact.</summary>
public sealed class ArtifactInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public eGradeType Grade { get; init; }
    public int ResId { get; init; }
    public int MaxLevel { get; init; }
    /// <summary>Strength at level 1.</summary>
    public int DefaultValue { get; init; }
    /// <summary>Strength added by each further level.</summary>
    public int LevelPerValue { get; init; }
    /// <summary>The strength as the description shows it.</summary>
    public float LocalizeDefaultValue { get; init; }
    public float LocalizeLevelValue { get; init; }
    public int[] SettingValues { get; init; } = [];
}
