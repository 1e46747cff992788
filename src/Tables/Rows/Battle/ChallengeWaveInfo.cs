namespace Fair.Tables;

/// <summary>An ambush that can break into a run.</summary>
public sealed class ChallengeWaveInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    /// <summary>1 normal, 2 hard.</summary>
    public int ChallengeMode { get; init; }
    /// <summary>1 assets, 2 equipment, 3 upgrades.</summary>
    public int ChallengeType { get; init; }
    public int ChallengeStep { get; init; }
    public int ChallengeUnitId { get; init; }
    public int ChallengeUnitLevel { get; init; }
    /// <summary>The four reward lists belong together, position by position.</summary>
    public int[] RewardType { get; init; } = [];
    public int[] RewardId { get; init; } = [];
    public int[] RewardValue { get; init; } = [];
    /// <summary>In 1/10000; each reward is drawn on its own.</summary>
    public int[] RewardProb { get; init; } = [];
}
