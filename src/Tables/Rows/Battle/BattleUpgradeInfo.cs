namespace Fair.Tables;

/// <summary>An upgrade card.</summary>
public sealed class BattleUpgradeInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public eUpgradeType FunctionType { get; init; }
    public string ResId { get; init; } = "";
    public int Grade { get; init; }
    /// <summary>The card's family.</summary>
    public int UpgradeType { get; init; }
    /// <summary>How often a run may take it; below 1 without limit.</summary>
    public int ApplyCount { get; init; }
    public int OpenWave { get; init; }
    public int CloseWave { get; init; }
    public int[] IgnoreWave { get; init; } = [];
    public int TargetType { get; init; }
    public int SelectWeight { get; init; }
    /// <summary>Above 0, only one card of the group is offered at a time.</summary>
    public int ExposureGroupId { get; init; }
    /// <summary>Cards that must be taken before.</summary>
    public eUpgradeType[] PrecendingUpgradeIds { get; init; } = [];
    /// <summary>Cards that rule this one out.</summary>
    public eUpgradeType[] IgnoreUpgradeIds { get; init; } = [];
    public int[] UpgradeValues { get; init; } = [];
    public string[] LocalizingValues { get; init; } = [];
}
