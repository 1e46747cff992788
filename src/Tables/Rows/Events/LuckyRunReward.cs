namespace Fair.Tables;

/// <summary>What a runner wins; the id is the rank.</summary>
public sealed class LuckyRunReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eAssetType[] RewardTypes { get; init; } = [];
    public int[] RewardValues { get; init; } = [];
}
