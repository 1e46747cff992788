namespace Fair.Game.Battle.Units;

/// <summary>A good thing that lasts. It is a pattern: each unit that gets it keeps an entry of its own.</summary>
/// <param name="inId">Its source; the same source again only renews the time.</param>
public sealed class UnitBuffData(string inId) : LastingEffect
{
    public string Id { get; } = inId;

    /// <summary>How much: a share, an amount or a chance in 1/10000, by the type of the buff.</summary>
    public float Value { get; set; }

    /// <summary>For attack and health: a plain amount, and a share of what the unit has.</summary>
    public int FixedValue { get; set; }

    public float PerValue { get; set; }

    internal UnitBuffData ForOneUnit() => ForOneUnit<UnitBuffData>();
}
