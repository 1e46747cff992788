namespace Fair.Tables;

/// <summary>A task that pays coins during a run.</summary>
public sealed class BattleMissionInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public string ResId { get; init; } = "";
    public int MissionType { get; init; }
    /// <summary>The counter it watches.</summary>
    public int MissionFunc { get; init; }
    public int RewardCoinValue { get; init; }
    public int[] UpgradeValues { get; init; } = [];
    public string[] LocalizingValues { get; init; } = [];
}
