namespace Fair.Tables;

/// <summary>A named number that steers when ambushes come.</summary>
public sealed class ChallengeWaveSet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int SetValue { get; init; }
}
