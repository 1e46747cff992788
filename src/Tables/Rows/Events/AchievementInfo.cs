/*
 * Holds one achievement row as plain values: the points it requires, and one asset type with the
 * amount given.
 */
namespace Fair.Tables;

/// <summary>An achievement.</summary>
public sealed class AchievementInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public int AchievementFuncId { get; init; }
    public int RequiredPoint { get; init; }
    public eAssetType RewardId { get; init; }
    public int RewardValue { get; init; }
}
