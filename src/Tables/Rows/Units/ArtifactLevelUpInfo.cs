namespace Fair.Tables;

/// <summary>What an artifact's next level costs, one row for each grade.</summary>
public sealed class ArtifactLevelUpInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eGradeType Grade { get; init; }
    /// <summary>Copies, by the level the artifact has now.</summary>
    public int[] LevelUpCount { get; init; } = [];
    /// <summary>Gold, by the level the artifact has now.</summary>
    public int[] LevelUpCost { get; init; } = [];
}
