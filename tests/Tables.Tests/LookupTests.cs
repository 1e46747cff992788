/*
 * Checks the lookups built on top of loaded sheets: account levels, summonable units, challenge
 * waves and shop sections. Sheet wraps rows made in code in a DataContainer, so no CSV is parsed,
 * and each test hands such containers to one lookup class and compares its answers. The rows are
 * chosen so that each leaves out or reorders something.
 */
namespace Fair.Tables.Tests;

public sealed class LookupTests
{
    /// <summary>
    /// Each NextExp is used up in turn: 150 - 100 leaves 50 at level 2, and 599 - 300 leaves 299 at
    /// level 3. At 600 the last level is full as well, and the whole sum comes back as the rest.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(150, 2, 50)]
    [InlineData(599, 3, 299)]
    [InlineData(600, 3, 600)]
    public void ExperienceClimbsTheLevels(int exp, int level, int rest)
    {
        var rows = Sheet<AccountLevelSet>(
            new() { Id = 1, StringId = "a", NextExp = 100 }, new() { Id = 2, StringId = "b", NextExp = 200 },
                new() { Id = 3, StringId = "c", NextExp = 300 });
        Assert.Equal((level, rest), new AccountLocalSheetData(rows).GetAccountLevel(exp));
    }

    [Fact]
    public void ARandomSummonBringsOnlyWhatMayBeSummoned()
    {
        var rows = Sheet<UnitInfo>(
            new() { Id = 1, StringId = "a", Grade = 1, isUse = true, isSpawnable = true },
            new() { Id = 2, StringId = "b", Grade = 1, isUse = true },
            new() { Id = 3, StringId = "c", Grade = 1, isSpawnable = true },
            new() { Id = 4, StringId = "d", Grade = 1, isUse = true, isSpawnable = true },
            new() { Id = 5, StringId = "e", Grade = 2, isUse = true });
        // The fake random source picks the last candidate. From 1 and 4 that is 4; with 4 excluded
        // by the second argument, only 1 is left.
        var units = new UnitInfoLocalSheetData(rows, (_, end) => (uint)end - 1);

        Assert.Equal([1, 4], units.GetSpawnableUnitToGrade(1));
        Assert.Equal(4, units.GetRandomSpawnableUnitId(1, 0));
        Assert.Equal(1, units.GetRandomSpawnableUnitId(1, 4));
        // A grade whose units cannot be summoned gives an empty list and the id 0, but a grade
        // without units gives null.
        Assert.Empty(units.GetSpawnableUnitToGrade(2)!);
        Assert.Equal(0, units.GetRandomSpawnableUnitId(2, 0));
        Assert.Null(units.GetSpawnableUnitToGrade(3));
    }

    [Fact]
    public void AmbushesStandByModeTypeAndStep()
    {
        // The steps 3, 1 and 2 put the ids in the order 2, 3, 1. Mode 3 of the last row adds no
        // third key.
        var rows = Sheet<ChallengeWaveInfo>(
            Challenge(1, 1, 1, 3), Challenge(2, 1, 1, 1), Challenge(3, 1, 1, 2), Challenge(4, 2, 4, 1), Challenge(5, 3, 1, 1));
        var settings = Sheet<ChallengeWaveSet>(new ChallengeWaveSet { Id = 1, StringId = "first_wave_h", SetValue = 7 });
        var challenges = new ChallengeWaveLocalSheetData(rows, settings);

        Assert.Equal([2, 3, 1], challenges.AssetChallengeDic[eBattleMode.NORMAL].Select(row => row.Id));
        Assert.Empty(challenges.EquipChallengeDic[eBattleMode.HARD]);
        Assert.Equal(2, challenges.UpgradeChallengeDic.Count);
        Assert.Equal((7, -1), (challenges.FirstShowWave(eBattleMode.HARD), challenges.FirstShowWave(eBattleMode.NONE)));
        Assert.Null(challenges.RandomTypeProbs(eBattleMode.NONE));

        static ChallengeWaveInfo Challenge(int id, int mode, int type, int step)
            => new() { Id = id, StringId = $"{id}", ChallengeMode = mode, ChallengeType = type, ChallengeStep = step };
    }

    [Fact]
    public void TheShopShowsWhatIsForSaleInItsSections()
    {
        var shop = new ShopLocalSheetData(
            Sheet<ShopInfo>(
                Offer(1, eShopItemType.PACKAGE), Offer(2, eShopItemType.PACKAGE), Offer(3, eShopItemType.TRIGGER),
                Offer(4, eShopItemType.CASH, eGoodsType.SUBSCRIBE), Offer(5, eShopItemType.STAMINA)),
            Sheet<PackageProductInfo>(new() { Id = 1, StringId = "1", IsInShop = true }, new() { Id = 2, StringId = "2" },
                new() { Id = 3, StringId = "3" }));

        // Offer 2 stays in the list but gets no section, since its product is not marked IsInShop.
        // Offer 3 is not marked either, yet is found as a trigger.
        Assert.Equal([1, 2, 3, 5], shop.ShopDataList.Select(row => row.Id));
        Assert.Equal([1], shop.ShopProductDic.Single().Value.Select(row => row.Id));
        Assert.Equal((3, 5), (shop.TriggerProductDic.Keys.Single(), shop.StaminaProductDic.Keys.Single()));

        static ShopInfo Offer(int id, eShopItemType type, eGoodsType goods = eGoodsType.PACKAGE)
            => new() { Id = id, StringId = $"{id}", isUse = true, ShopType = type, GoodsType = goods };
    }

    private static DataContainer<T> Sheet<T>(params T[] rows) where T : class, ITableData => new(rows);
}
