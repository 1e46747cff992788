using Fair.Tables;

namespace Fair.Rules;

/// <summary>The tiers on the gauge of the spin wheel.</summary>
public static class SpinWheelTiers
{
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
