namespace Fair.Tables;

/// <summary>A wave of the normal mode; the id is its number.</summary>
public sealed class WaveInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int[] ClearReward { get; init; } = [];
    /// <summary>Asset type and amount; empty for none.</summary>
    public int[] FirstReward { get; init; } = [];
    /// <summary>The same for holders of the wave pass.</summary>
    public int[] FirstPremiumReward { get; init; } = [];
    public int BossLevel { get; init; }
    public int[] WaveMonsterInfo { get; init; } = [];
    public int RewardCoin { get; init; }
    /// <summary>Who comes down the lane; levels and counts stand at the same positions.</summary>
    public int[] Lane01Id { get; init; } = [];
    public int[] Lane01Level { get; init; } = [];
    public int[] Lane01Count { get; init; } = [];
    public int[] Lane02Id { get; init; } = [];
    public int[] Lane02Level { get; init; } = [];
    public int[] Lane02Count { get; init; } = [];
    public int[] Lane03Id { get; init; } = [];
    public int[] Lane03Level { get; init; } = [];
    public int[] Lane03Count { get; init; } = [];
    public int[] Lane04Id { get; init; } = [];
    public int[] Lane04Level { get; init; } = [];
    public int[] Lane04Count { get; init; } = [];
}
