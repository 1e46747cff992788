/*
 * Checks rewards, packages, subscriptions and shop offers against each other and against the
 * assets and units that exist. Check sends lists of goods through CheckGoods, which compares three
 * parallel lists of kinds, ids and amounts. Reward sheets without such kinds are only held to
 * equal lengths. Shop rows go to CheckOffer, and triggered packages are matched with their shop
 * rows last.
 */
namespace Fair.Tables.Lint;

/// <summary>Everything that is given or sold exists, and lists that belong together are equally long.</summary>
internal static class GoodsRules
{
    private const int ASSET_KIND = 1, UNIT_KIND = 2;

    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        // Packages of this trigger are left out of the goods check, but still take part in the
        // trigger checks below.
        foreach (var row in t.PackageProductInfo.Values.Where(row => row.TriggerType != eTriggerType.RANDOM_MYTHIC_UNIT))
            CheckGoods(lint, row, row.GoodsType, row.GoodsIds, row.GoodsValues);
        foreach (var row in t.SubscribeProductInfo.Values)
        {
            CheckGoods(lint, row, row.StartGoodsType, row.StartGoodsIds, row.StartGoodsValues);
            CheckGoods(lint, row, row.DailyGoodsType, row.DailyGoodsIds, row.DailyGoodsValues);
        }
        // This sheet has no column of kinds, so each id gets ASSET_KIND: three ids make [1, 1, 1],
        // and a unit's id would fail unless an asset has the same number.
        foreach (var row in t.AccountLevelSet.Values)
            CheckGoods(lint, row, [.. row.GoodsIds.Select(_ => ASSET_KIND)], row.GoodsIds, row.GoodsValues);

        foreach (var row in t.SpeedRankingReward.Values) lint.Expect(row, row.Rewards.Length == row.RewardValue.Length);
        foreach (var row in t.SpeedRankingHardReward.Values) lint.Expect(row, row.Rewards.Length == row.RewardValue.Length);
        foreach (var row in t.ConquerorRankingReward.Values) lint.Expect(row, row.Rewards.Length == row.RewardValue.Length);
        foreach (var row in t.ConquerorRankingHardReward.Values) lint.Expect(row, row.Rewards.Length == row.RewardValue.Length);
        foreach (var row in t.DailyQuestRewardInfo.Values) lint.Expect(row, row.RewardIds.Length == row.RewardValues.Length);
        foreach (var row in t.LuckyRunReward.Values) lint.Expect(row, row.RewardTypes.Length == row.RewardValues.Length);
        foreach (var row in t.SpinWheelReward.Values) lint.Expect(row, row.RewardTypes.Length == row.RewardValues.Length);
        foreach (var row in t.MonsterCollectionInfo.Values) lint.Expect(row, row.ProgressExp.Length == row.GoodsValues.Length);

        foreach (var row in t.ShopInfo.Values) CheckOffer(lint, row);
        // Exactly one: a trigger without a package fails, and so does one with two.
        foreach (var type in Enum.GetValues<eTriggerType>().Except([eTriggerType.NONE]))
            lint.Expect("PackageProductInfo", t.PackageProductInfo.Values.Count(row => row.TriggerType == type) == 1,
                $"one package for {type}");
        // The package and its offer are joined by StringId. A missing offer fails the pattern just
        // as one of another ShopType does.
        foreach (var package in t.PackageProductInfo.Values.Where(row => row.TriggerType != eTriggerType.NONE))
            lint.Expect(package, t.ShopInfo.GetData(package.StringId) is { ShopType: eShopItemType.TRIGGER });
    }

    private static void CheckGoods(Lint lint, ITableData row, int[] inKinds, int[] inIds, int[] inValues)
    {
        // Length is tested on its own because Zip stops at the shorter list: with 3 kinds and 2
        // ids the third kind would go unnoticed below. A kind other than 1 or 2 fails for any id.
        lint.Expect(row, inKinds.Length == inIds.Length && inIds.Length == inValues.Length, "equally long lists of goods");
        foreach (var (kind, id) in inKinds.Zip(inIds))
            lint.Expect(row, kind switch
            {
                ASSET_KIND => Enum.IsDefined((eAssetType)id),
                UNIT_KIND => lint.Caches.UnitInfo.UnitDic.ContainsKey(id),
                _ => false,
            }, $"goods that exist, not {id} of kind {kind}");
        // An amount of 0 fails. Three empty lists pass the whole method, since All holds for an
        // empty list.
        lint.Expect(row, inValues.All(value => value > 0), "amounts above 0");
    }

    /// <summary>
    /// The conditions are independent, so one offer can be held to several: a package sold for IAP
    /// needs both a store product and a package row.
    /// </summary>
    private static void CheckOffer(Lint lint, ShopInfo row)
    {
        var t = lint.Tables;
        if (row.CostType == eShopCostType.IAP) lint.Expect(row, t.ShopProductList.GetData(row.StringId) is not null);
        if (row.GoodsType == eGoodsType.PACKAGE) lint.Expect(row, t.PackageProductInfo.GetData(row.StringId) is not null);
        // Here the Id must agree as well as the StringId. A missing subscription gives null, which
        // equals no Id, so it fails too.
        if (row.GoodsType == eGoodsType.SUBSCRIBE) lint.Expect(row, t.SubscribeProductInfo.GetData(row.StringId)?.Id == row.Id);
        if (row.GoodsType == eGoodsType.ASSET) lint.Expect(row, Enum.IsDefined((eAssetType)row.GoodsId));
        // For a unit in the daily shop GoodsId must lie between 1 and 4, so a unit's own id is not
        // accepted here.
        if (row.GoodsType == eGoodsType.UNIT && row.ShopType == eShopItemType.DAILY) lint.Expect(row, row.GoodsId is >= 1 and <= 4);
        if (row.StringId.StartsWith("shop_newbie", StringComparison.Ordinal))
            lint.Expect(row, t.PackageProductInfo.GetData(row.StringId)?.Id == row.Id);
    }
}
