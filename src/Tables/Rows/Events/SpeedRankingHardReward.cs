namespace Fair.Tables;

/// <summary>What a band of ranks wins for speed in the hard mode.</summary>
public sealed class SpeedRankingHardReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int StartRank { get; init; }
    public int EndRank { get; init; }
    public eAssetType[] Rewards { get; init; } = [];
    public int[] RewardValue { get; init; } = [];
}
