/*
 * Adds up what one day yields per asset type and warns where the sum strays from the plan. ADay
 * lists the sources as pairs of type and daily amount, with Goods spreading rewards that come over
 * several days. Check groups the pairs by type and compares only the types in planned, so income
 * of another type goes unreported. The findings are warnings, not errors.
 */
namespace Fair.Tables.Lint;

/// <summary>What an ordinary day brings besides its runs. Levels, prices and odds are balanced for about this much.</summary>
internal static class IncomeRules
{
    private const int PASS_DAYS = 14, EVENT_DAYS = 3;
    private const int LUCKY_POINTS_ADAY = 2700, WHEEL_TIERS = 12, RACE_PLACE = 2;

    private static readonly Dictionary<eAssetType, int> planned = new()
    {
        [eAssetType.GOLD] = 3083, [eAssetType.CASH] = 81, [eAssetType.MYTH_STONE] = 13,
        [eAssetType.PICKUP_TOKEN] = 23, [eAssetType.ARTIFACT_TOKEN] = 10,
    };

    public static void Check(Lint lint)
    {
        // A lookup gives an empty group for a type that no source brings, so its sum is 0 and it
        // is warned about instead of throwing.
        var income = ADay(lint.Tables).ToLookup(good => good.Type, good => good.Amount);
        foreach (var (type, amount) in planned)
        {
            double sum = income[type].Sum();
            // A fifth either way is allowed: for 3083 gold that is 616.6, so sums from about 2466
            // to 3700 pass.
            if (Math.Abs(sum - amount) > amount * 0.2)
                lint.Warnings.Add(new Finding("sheets", 1, $"an ordinary day brings {sum:0} {type}, planned are {amount}"));
        }
    }

    /// <summary>
    /// The pass counts only the first of each row's GoodsValues, a 14th of it a day. The wheel
    /// takes the first 12 rows as the sheet orders them, so moving rows there changes the sum.
    /// </summary>
    private static IEnumerable<(eAssetType Type, double Amount)> ADay(NollvikTableData t) =>
    [
        .. t.DailyQuestRewardInfo.Values.SelectMany(row => Goods(row.RewardIds, row.RewardValues)),
        .. t.LuckyRankingReward.Values.Where(row => row.LuckyPoint <= LUCKY_POINTS_ADAY).Select(row => (row.Reward, (double)row.RewardValue)),
        .. t.BattlePassInfo.Values.Select(row => (row.GoodsId, row.GoodsValues[0] / (double)PASS_DAYS)),
        .. t.SpinWheelReward.Values.Take(WHEEL_TIERS).SelectMany(row => Goods(row.RewardTypes, row.RewardValues, EVENT_DAYS)),
        .. t.LuckyRunReward.Values.Where(row => row.Id == RACE_PLACE).SelectMany(row => Goods(row.RewardTypes, row.RewardValues, EVENT_DAYS)),
        .. t.ShopInfo.Values.Where(row => row is { isUse: true, FreeCount: > 0, ShopType: eShopItemType.GOLD })
            .Select(row => ((eAssetType)row.GoodsId, (double)row.GoodsValue * row.FreeCount)),
        (eAssetType.CASH, 15), // levels, the album and achievements, spread over the first weeks
    ];

    /// <summary>
    /// The division is done in double so that small rewards keep their fraction: 10 over 3 days
    /// counts as 3.33, not 3.
    /// </summary>
    private static IEnumerable<(eAssetType, double)> Goods(eAssetType[] inTypes, int[] inAmounts, int inDays = 1) =>
        inTypes.Zip(inAmounts, (type, amount) => (type, amount / (double)inDays));
}
