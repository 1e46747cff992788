namespace Fair.Tables;

/// <summary>What a band of ranks wins for the highest wave of the hard mode.</summary>
public sealed class ConquerorRankingHardReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int StartRank { get; init; }
    public int EndRank { get; init; }
    public eAssetType[] Rewards { get; init; } = [];
    public int[] RewardValue { get; init; } = [];
}
