using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Rules;

/// <summary>The spin wheel, and the tiers on its gauge.</summary>
public static class SpinWheel
{
    /// <summary>A new wheel; none if the sheets know no wheel.</summary>
    public static SpinWheelData? Begin(NollvikTableData inTables, DateTime inNow) =>
        inTables.RotateOutGameSystem.Values.FirstOrDefault(static row => row.SystemType == eRotateOutGameType.SPIN_WHEEL) is { } system
            ? new SpinWheelData { targetTime = inNow.AddHours(system.CoolTime), isNew = true }
            : null;

    /// <summary>The tiers that the gauge covers, one after the other from the last one claimed.</summary>
    public static List<SpinWheelReward> Covered(IEnumerable<SpinWheelReward> inTiers, int inLastRewarded, int inGauge)
    {
        var covered = new List<SpinWheelReward>();
        foreach (var tier in inTiers.Where(tier => tier.Id > inLastRewarded))
        {
            if (inGauge < tier.RequireValue) break;
            inGauge -= tier.RequireValue;
            covered.Add(tier);
        }
        return covered;
    }

    /// <summary>What is left of the gauge when all tiers up to one are claimed. A tier that it does not cover takes nothing.</summary>
    public static int GaugeAfter(IEnumerable<SpinWheelReward> inTiers, int inLastRewarded, int inClaimed, int inGauge)
    {
        foreach (var tier in inTiers.Where(tier => tier.Id > inLastRewarded && tier.Id <= inClaimed).OrderBy(static tier => tier.Id))
            if (inGauge >= tier.RequireValue) inGauge -= tier.RequireValue;
        return inGauge;
    }
}
