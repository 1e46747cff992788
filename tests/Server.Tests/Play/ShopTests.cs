/*
 * Buys from the shop as a newcomer and checks prices, limits, daily goods, subscriptions,
 * first-purchase rewards and offers opened by play. Requests come from small builders: Buy takes
 * the way of paying from the sheet, Pay claims a payment through the store, and Open asks for
 * offers to be activated. Ask demands success and Refused demands a given error with unchanged
 * belongings, so a limit is shown by a purchase that works followed by the same one failing. Days
 * pass by shifting the server's clock, which starts at noon.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class ShopTests : Visitor
{
    /// <summary>
    /// Values for usingCostType, by which the game says how it means to pay.
    /// </summary>
    private const int FREE = 0, STORE = 1, DIAMOND = 3, VIDEO = 4;

    private DataContainer<ShopInfo> Sheet => Server.Server.Game.Tables.ShopInfo;

    /// <summary>What is paid for each purchase in turn. The last row is refused.</summary>
    [Theory]
    [InlineData("shop_gold_1", eAssetType.CASH, new[] { 0, 10, 10 }, new[] { VIDEO, DIAMOND, DIAMOND }, FREE)]
    [InlineData("shop_daily_1", eAssetType.CASH, new[] { 0, 5 }, new[] { FREE, DIAMOND }, DIAMOND)]
    [InlineData("shop_stamina_ad", eAssetType.CASH, new[] { 0, 0, 0 }, new[] { VIDEO, VIDEO, VIDEO }, VIDEO)]
    [InlineData("shop_stamina_diamond", eAssetType.CASH, new[] { 40, 40, 40 }, new[] { DIAMOND, DIAMOND, DIAMOND }, DIAMOND)]
    [InlineData("shop_newbie_1", eAssetType.GOLD, new[] { -5000 }, new[] { STORE }, STORE)]
    [InlineData("shop_battle_pass", eAssetType.GOLD, new[] { 0 }, new[] { STORE }, STORE)]
    [InlineData("shop_diamond_1", eAssetType.CASH, new[] { -120, -60, -60 }, new[] { STORE, STORE, STORE }, VIDEO)]
    [InlineData("shop_trigger_all", eAssetType.CASH, new int[0], new int[0], STORE)]
    public async Task EveryPurchaseHasItsPriceAndItsLimit(string product, eAssetType asset, int[] prices, int[] hints, int refusedHint)
    {
        await GetAsset(eAssetType.CASH, 1000);
        // Zip pairs each price with its way of paying. Empty arrays skip the loop, so
        // shop_trigger_all is refused from the start, as no offer was opened for it.
        foreach (var (price, hint) in prices.Zip(hints))
        {
            int before = Amount(asset);
            await Ask(new Shop_BuyProduct { shopStringId = product, usingCostType = hint, isEditor = true });
            // A price is what the asset loses, so a negative one is a gain: shop_diamond_1 gives
            // 120 diamonds the first time and 60 after that.
            Assert.Equal(price, before - Amount(asset));
        }
        // Mostly this is the way of paying that worked just before, which shows that the limit is
        // reached. For shop_gold_1 and shop_diamond_1 it is one that the rows have not used.
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Shop_BuyProduct { shopStringId = product, usingCostType = refusedHint });
    }

    [Fact]
    public async Task TheGoodsOfTheDayAreSixAndChange()
    {
        var goods = Role.shop.currentDailyGoodsIdList;
        Assert.Equal((6, 10401), (goods.Count, goods[0].shopId));
        Assert.Equal(6, goods.Select(slot => slot.shopId).Distinct().Count());
        await GetAsset(eAssetType.GOLD, 2500);
        // Two refreshes by video and three for gold are allowed a day, counted apart. The last
        // refusal is for the limit, although the gold has run out by then as well.
        foreach (var (isAd, code) in ((bool, int)[])[(true, 0), (true, 0), (true, 5004), (false, 0), (false, 0), (false, 0), (false, 5004)])
            if (code == 0) await Ask(new Shop_RefreshDailyShop { isAd = isAd });
            else await Refused(code, new Shop_RefreshDailyShop { isAd = isAd });
        Assert.Equal((0, 2, 3), (Role.asset.gold, Role.shop.dailyRefreshCount[0], Role.shop.dailyRefreshCount[1]));

        await Ask(new Shop_BuyProduct { shopStringId = "shop_daily_1" });
        // Any daily product outside the six slots will do; it exists in the sheet and is still not
        // for sale today.
        var gone = Sheet.Values.First(row =>
            row.ShopType == eShopItemType.DAILY && Role.shop.currentDailyGoodsIdList.All(slot => slot.shopId != row.Id));
        await Refused(GameServerError.SHOP_FAIL_BUY_BY_REFRESH, Buy(gone, 0));

        Pass(inDays: 1);
        // The check renews the day: the next change is set to the coming midnight, the refreshes
        // count from zero, and the free product can be had again.
        await Ask(new Shop_CheckDaily());
        Assert.Equal((Server.Clock.Tomorrow, 0), (Role.shop.updateTimeTicks, Role.shop.dailyRefreshCount[0]));
        await Ask(new Shop_BuyProduct { shopStringId = "shop_daily_1" });
    }

    [Fact]
    public async Task ADailyUnitIsTheOneInItsSlot()
    {
        // The goods differ from day to day, so both currencies are provided for whatever the
        // chosen slot costs.
        await GetAsset(eAssetType.CASH, 1000);
        await GetAsset(eAssetType.GOLD, 10_000);
        var slot = Role.shop.currentDailyGoodsIdList.First(slot =>
            Sheet.GetData(slot.shopId) is { GoodsType: eGoodsType.UNIT, CostType: eShopCostType.GOLD or eShopCostType.DIAMOND });
        var row = Sheet.GetData(slot.shopId)!;
        // The product is on offer, but with another unit. The server has to compare the unit asked
        // for with the slot instead of trusting the request.
        await Refused(GameServerError.SHOP_FAIL_BUY_BY_REFRESH, Buy(row, 105201));
        var changed = (await Ask(Buy(row, slot.goodsId))).changeContainer!.changedUnits.Single();
        Assert.Equal((slot.goodsId, row.GoodsValue), (changed.Key, changed.Value));
        // The whole count equals the amount bought, so the player had no copies of this unit
        // before.
        Assert.Equal(row.GoodsValue, Role.unit.userUnitList.Find(unit => unit.unitId == slot.goodsId)!.count);
    }

    [Fact]
    public async Task ASubscriptionPaysOnceADayWhileItLasts()
    {
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(Pay("shop_daily_diamond"));
        await Refused(GameServerError.SHOP_NOT_PURCHASE, Pay("shop_daily_diamond"));
        // The term is counted from the start of the day of purchase, not from its hour, so day one
        // is already running.
        Assert.Equal(Server.Clock.Today + 30 * FairClock.DAY_SECONDS, Role.subscribe.userSubscribeRecords.Single().subscriptionExpireTick);
        // Thirty claims of 50 diamonds, the first on the day of purchase. After the last step the
        // clock stands at the expiry, and the claim that follows is refused.
        for (int day = 0; day < 30; day++)
        {
            int before = Role.asset.cash;
            await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
            Assert.Equal(before + 50, Role.asset.cash);
            await Refused(GameServerError.PURCHASE_ALREADY_REWARDED, new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
            Pass(inDays: 1);
        }
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        // The record does not have to be gone as soon as it expires; this check must clear it
        // away.
        await Ask(new Subscribe_CheckDailyUpdate());
        Assert.Empty(Role.subscribe.userSubscribeRecords);
    }

    [Theory]
    [InlineData(23, 300)]
    [InlineData(25, 0)]
    public async Task QuietForGoodBringsMoreOnTheFirstDay(int hours, int diamonds)
    {
        // The clock starts at noon, so 23 hours later it is already another date. The bonus
        // therefore goes by the hours since the player began, with the limit somewhere between 23
        // and 25, and not by midnight.
        Pass(inHours: hours);
        int cash = (await Ask(new Role_RefreshUser())).role!.asset.cash;
        await Ask(Pay("shop_adfree_speed_02"));
        Assert.Equal(cash + diamonds, Role.asset.cash);
    }

    [Fact]
    public async Task QuietForGoodEndsTheQuietWeeks()
    {
        await Ask(Pay("shop_adfree_speed_01"));
        await Ask(Pay("shop_adfree_speed_02"));
        // The lasting product replaces the weekly one instead of standing beside it, and its
        // expiry of -1 marks that it has no end.
        Assert.True(Role.subscribe.userSubscribeRecords is [{ tableId: 101, subscriptionExpireTick: -1 }]);
        await Refused(GameServerError.SHOP_NOT_PURCHASE, Pay("shop_adfree_speed_01"));
    }

    [Fact]
    public async Task TheFirstPurchaseBringsOneVisitor()
    {
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Purchase_GetFirstPayReward());
        await Ask(Pay("shop_diamond_1"));
        var visitor = (await Ask(new Purchase_GetFirstPayReward())).changeContainer!.changedUnits.Single();
        // The answer and the player's list must name the same unit, with an id above 105000.
        Assert.Contains(Role.unit.userUnitList, unit => unit.unitId == visitor.Key && unit.unitId > 105000);
        await Refused(GameServerError.PURCHASE_FIRST_PAY_ALREADY_REWARDED, new Purchase_GetFirstPayReward());
    }

    [Fact]
    public async Task AnOfferIsOpenedByWhatThePlayerDidAndForADay()
    {
        await GetAsset(eAssetType.PICKUP_TOKEN, 200);
        // Nothing has been drawn yet, so the offer has not been earned. The same error serves for
        // offers not earned and for those already open.
        await Refused(GameServerError.TRIGGER_ALREADY_ACTIVATED, Open("shop_trigger_recruit"));
        await Ask(new PickUp_PickUpAssets { pickUpCount = 10 });
        // The offer opens with the draw, and the answer to a later, unrelated purchase tells of
        // it. Its value is the second at which it closes; the margin of 20 allows for the time the
        // test itself takes.
        var offers = (await Ask(new Shop_BuyProduct { shopStringId = "shop_daily_1" })).changeContainer!.changedTrigger;
        Assert.Equal(10, offers.Single().Key);
        Assert.InRange(offers.Single().Value - Server.Clock.Seconds, FairClock.DAY_SECONDS - 20, FairClock.DAY_SECONDS);
        await Ask(new PickUp_PickUpAssets { pickUpCount = 10 });
        // A second draw earns nothing new, and one opening is good for one purchase.
        await Refused(GameServerError.TRIGGER_ALREADY_ACTIVATED, Open("shop_trigger_recruit"));
        await Ask(Pay("shop_trigger_recruit"));
        await Refused(GameServerError.SHOP_NOT_PURCHASE, Pay("shop_trigger_recruit"));
    }

    [Fact]
    public async Task EachMythUnitOpensTheOfferOfALevelOnce()
    {
        await Get(eGoodsType.UNIT, 105201, 1);
        await GetAsset(eAssetType.MYTH_STONE, 200);
        await GetAsset(eAssetType.GOLD, 10_000);
        await Refused(GameServerError.TRIGGER_ALREADY_ACTIVATED, Open("shop_trigger_level_3"));
        // Each of the two units earns one opening by its level-up. The first was given above; the
        // second is not, so the player must have it from the beginning.
        foreach (int unit in (int[])[105201, 105203])
        {
            await Ask(new Unit_LevelUpUnit { targetUnitId = unit });
            Assert.Equal(["shop_trigger_level_3"], (await Ask(Open("shop_trigger_level_3"))).refreshTargetStringIds!);
            // Names the spent offer twice and another that was not earned: neither the repetition
            // nor the company may open anything.
            var again = Open("shop_trigger_level_3", "shop_trigger_level_3", "shop_trigger_all");
            await Refused(GameServerError.TRIGGER_ALREADY_ACTIVATED, again);
        }
        // The two openings add up to two purchases, even though neither was used before the other
        // came.
        foreach (int _ in (int[])[1, 2]) await Ask(Pay("shop_trigger_level_3"));
        await Refused(GameServerError.SHOP_NOT_PURCHASE, Pay("shop_trigger_level_3"));
    }

    /// <summary>
    /// The unit id is passed on even for goods that are no units; callers give 0 there.
    /// </summary>
    private static Shop_BuyProduct Buy(ShopInfo inRow, int inGoods) =>
        new() { shopStringId = inRow.StringId, unitId = inGoods, usingCostType = (int)inRow.CostType };

    /// <summary>The store has taken the money.</summary>
    private static Shop_BuyProduct Pay(string inProduct) => new() { shopStringId = inProduct, usingCostType = STORE };

    private static Trigger_ActivateTriggerProduct Open(params List<string> inOffers) =>
        new() { triggerStringId = inOffers, needToRefreshArray = [true] };

    /// <summary>
    /// Tells gold from everything else, which is read as diamonds, so the rows of the theory must
    /// name GOLD or CASH.
    /// </summary>
    private int Amount(eAssetType inAsset) => inAsset == eAssetType.GOLD ? Role.asset.gold : Role.asset.cash;
}
