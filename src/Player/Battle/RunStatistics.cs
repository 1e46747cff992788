namespace Fair.Game.Player;

/// <summary>What was counted in a run, as the server is told at its end.</summary>
public sealed record RunStatistics
{
    /// <summary>9999 for a run without a fight, and less with every second fought, down to 0 after an hour.</summary>
    public int TimePoint { get; init; }

    public int LuckyRankingPoint { get; init; }

    public IReadOnlyList<int> ClearChallengeIds { get; init; } = [];

    /// <summary>Kills of the last wave by monster.</summary>
    public IReadOnlyDictionary<int, int> LastKilledMonsterCount { get; init; } = new Dictionary<int, int>();

    public int LegendarySpinCount { get; init; }
    public int EpicSpinCount { get; init; }
    public int LegendaryUpgradeCount { get; init; }
    public int EpicUpgradeCount { get; init; }
    public int TotalEquipCount { get; init; }
    public int NormalEquipCount { get; init; }
    public int MergeEquipCount { get; init; }
    public int MountEquipCount { get; init; }
    public int MissionClearCount { get; init; }
    public int TotalUpgradeSpinCount { get; init; }
    public int TotalUnitSpinCount { get; init; }

    /// <summary>Units that those spins brought.</summary>
    public int SpinUnitCount { get; init; }

    public int TotalGoldSpinCount { get; init; }
    public int TotalSpinCount { get; init; }

    public int NormalUnitCount { get; init; }
    public int RareUnitCount { get; init; }
    public int EpicUnitCount { get; init; }
    public int LegendUnitCount { get; init; }
    public int MythUnitCount { get; init; }
}
