namespace Fair.Tables;

/// <summary>A reward on the way of the day's quest points.</summary>
public sealed class DailyQuestRewardInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public int TargetPoint { get; init; }
    public eAssetType[] RewardIds { get; init; } = [];
    public int[] RewardValues { get; init; } = [];
}
