namespace Fair.Game.Battle.Units;

/// <summary>A good thing that lasts. It is a pattern: each unit that gets it keeps an entry of its own.</summary>
/// <param name="inId">Its source; the same source again only renews the time.</param>
public sealed class UnitBuffData(string inId)
{
    public string Id { get; } = inId;

    /// <summary>Seconds it lasts; 0 until the wave ends.</summary>
    public float EnableActiveSec { get; set; }

    public float ActiveSec;

    /// <summary>Seconds after which it acts again; 0 for once.</summary>
    public float EnableCoolTime { get; set; }

    public float CoolTime;

    /// <summary>How much: a share, an amount or a chance in 1/10000, by the type of the buff.</summary>
    public float Value { get; set; }

    /// <summary>For attack and health: a plain amount, and a share of what the unit has.</summary>
    public int FixedValue { get; set; }

    public float PerValue { get; set; }

    /// <summary>What the unit got from it so far and gives back in the end.</summary>
    internal float Applied { get; set; }

    internal int AppliedPoints { get; set; }

    public void SetActiveSec(float inActiveSec) => EnableActiveSec = ActiveSec = inActiveSec;

    public void SetCoolTime(float inCoolTime) => EnableCoolTime = CoolTime = inCoolTime;

    internal UnitBuffData ForOneUnit()
    {
        var own = (UnitBuffData)MemberwiseClone();
        (own.Applied, own.AppliedPoints) = (0, 0);
        return own;
    }
}
