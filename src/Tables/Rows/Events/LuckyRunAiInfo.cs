namespace Fair.Tables;

/// <summary>A kind of runner that the computer plays.</summary>
public sealed class LuckyRunAiInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eDummyAIType AIType { get; init; }
    /// <summary>Least growth, then the first growth too many.</summary>
    public int[] IncreaseValue { get; init; } = [];
    public int Probability { get; init; }
    /// <summary>The limit is drawn between the two, both included.</summary>
    public int[] MaxWaveRange { get; init; } = [];
    public int[] UpdateCoolTime { get; init; } = [];
}
