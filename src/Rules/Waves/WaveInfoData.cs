namespace Fair.Rules;

/// <summary>A wave of either mode. Rewards are pairs of a kind, which <see cref="FirstClearReward"/> reads, and a value; -1 for none.</summary>
public readonly record struct WaveInfoData
{
    public required (int Key, int Value) FirstReward { get; init; }

    /// <summary>The same for holders of the wave pass.</summary>
    public required (int Key, int Value) FirstPremiumReward { get; init; }

    /// <summary>Experience, gold and recruit tokens.</summary>
    public required IReadOnlyList<int> ClearReward { get; init; }

    /// <summary>None for an empty lane.</summary>
    public IReadOnlyList<WaveMonsterLaneData>? Lane01Monsters { get; init; }
    public IReadOnlyList<WaveMonsterLaneData>? Lane02Monsters { get; init; }
    public IReadOnlyList<WaveMonsterLaneData>? Lane03Monsters { get; init; }
    public IReadOnlyList<WaveMonsterLaneData>? Lane04Monsters { get; init; }

    public required int WaveRewardCoin { get; init; }
    public required int BossLevel { get; init; }

    /// <summary>Monsters that the preview explains.</summary>
    public required IReadOnlyList<int> WaveInfoMonsterIds { get; init; }

    /// <summary>A modifier is offered with this wave.</summary>
    public bool isBattleEffect { get; init; }

    public IReadOnlyList<WaveMonsterLaneData>[] Lanes => [Lane01Monsters ?? [], Lane02Monsters ?? [], Lane03Monsters ?? [], Lane04Monsters ?? []];

    public IEnumerable<WaveMonsterLaneData> Monsters => Lanes.SelectMany(static lane => lane);
}

/// <summary>Monsters of one place in a lane; number 0 leaves it empty.</summary>
public readonly record struct WaveMonsterLaneData(int Id, int Level, int Count);
