namespace Fair.Tables;

/// <summary>A step of the lucky track; the id is the lucky level.</summary>
public sealed class LuckyRankingReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int LuckyPoint { get; init; }
    public eAssetType Reward { get; init; }
    public int RewardValue { get; init; }
}
