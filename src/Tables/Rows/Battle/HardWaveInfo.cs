namespace Fair.Tables;

/// <summary>A wave of the hard mode; the id is its number.</summary>
public sealed class HardWaveInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int[] ClearReward { get; init; } = [];
    /// <summary>Asset type and amount; empty for none.</summary>
    public int[] FirstReward { get; init; } = [];
    /// <summary>The same for holders of the wave pass.</summary>
    public int[] FirstPremiumReward { get; init; } = [];
    public int BossLevel { get; init; }
    /// <summary>Whether a run modifier is offered with this wave.</summary>
    public bool SelectBattleEffect { get; init; }
    public int[] WaveMonsterInfo { get; init; } = [];
    public int RewardCoin { get; init; }
    public int[] Lane01Id { get; init; } = [];
    public int[] Lane01Level { get; init; } = [];
    public int[] Lane02Id { get; init; } = [];
    public int[] Lane02Level { get; init; } = [];
    public int[] Lane03Id { get; init; } = [];
    public int[] Lane03Level { get; init; } = [];
    public int[] Lane04Id { get; init; } = [];
    public int[] Lane04Level { get; init; } = [];
}
