/*
 * Holds one gauge reward: asset types and amounts in two arrays, and the value required for them.
 */
namespace Fair.Tables;

/// <summary>A reward on the wheel's gauge.</summary>
public sealed class SpinWheelReward : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eAssetType[] RewardTypes { get; init; } = [];
    public int[] RewardValues { get; init; } = [];
    public int RequireValue { get; init; }
}
