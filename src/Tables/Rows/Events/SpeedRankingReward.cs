namespace Fair.Tables;

/// <summary>What a band of ranks wins for speed.</summary>
public sealed class SpeedRankingReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int StartRank { get; init; }
    /// <summary>The last rank that still belongs to the band.</summary>
    public int EndRank { get; init; }
    public eAssetType[] Rewards { get; init; } = [];
    public int[] RewardValue { get; init; } = [];
}
