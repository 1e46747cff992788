/*
 * Buys in the shop, at the till and by subscription, and follows what was bought over the
 * following days. Purchases go through Hub inside days.Do, days.Pass moves the clock, and
 * AssertInStep closes most steps. Limits are tried from both sides: the last permitted call has to
 * succeed and the next one has to be refused. Videos come from a Screen that is put into the
 * static ContentsPartAds.Video and taken out again.
 */
namespace Fair.Game.Tests.Player;

public sealed class ShopDays : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void GoodsOfTheDayAreSoldOnceAndChangeOvernight()
    {
        days.Give(eAssetType.GOLD, 50_000);
        days.Give(eAssetType.CASH, 5_000);
        // The list is copied, since buying may change it while the loop runs.
        foreach (var slot in Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList.ToList())
        {
            var entry = TableLoader.Table.ShopInfo.GetData(slot.shopId)!;
            Assert.True(Buy(entry));
            days.AssertInStep();
        }
        // Only an entry without free pieces and with a price in gold or diamonds will do, so that
        // the refusal is due to the sold-out goods and not to another kind of cost.
        var soldOut = TableLoader.Table.ShopInfo.GetData(Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList.First(static slot =>
            TableLoader.Table.ShopInfo.GetData(slot.shopId) is { FreeCount: 0, CostType: eShopCostType.GOLD or eShopCostType.DIAMOND }).shopId)!;
        Assert.False(Buy(soldOut));

        Assert.True(Hub.Shop.CanRefreshDailyShop(isAds: true));
        // Two refreshes by video are allowed a day. The service is called directly, past
        // CanRefreshDailyShop, so the third call shows that it refuses by itself.
        for (int i = 0; i < 2; i++) Assert.Equal(0, days.Do(() => ShopService.RefreshDailyShop(new Shop_RefreshDailyShop { isAd = true })).code);
        Assert.False(Hub.Shop.CanRefreshDailyShop(isAds: true));
        Assert.NotEqual(0, days.Do(() => ShopService.RefreshDailyShop(new Shop_RefreshDailyShop { isAd = true })).code);
        days.AssertInStep();

        days.Pass(24);
        // The new day has to bring back both the refreshes and the purchase count of the goods.
        days.Do(Hub.Shop.CheckDailyUpdate);
        Assert.True(Hub.Shop.CanRefreshDailyShop(isAds: true));
        Assert.Equal(0, Hub.Shop.GetUserPurchaseData(soldOut.Id).PurchaseCount);
        days.AssertInStep();
    }

    [Fact]
    public void TheTillSellsAndTheFirstPurchaseBringsAGift()
    {
        int cash = Hub.Assets.Data.AssetData.Cash;
        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_diamond_1")));
        Assert.Equal(cash + 120, Hub.Assets.Data.AssetData.Cash);
        Assert.True(Hub.Purchase.HasPurchased("shop_diamond_1"));
        Assert.Equal("¥6", Hub.Purchase.GetPriceTextIso("shop_diamond_1"));
        days.AssertInStep();

        Assert.True(Hub.Shop.CheckNewbieBuyAble("shop_newbie_1"));
        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_newbie_1")));
        Assert.False(Hub.Shop.CheckNewbieBuyAble("shop_newbie_1"));
        // A purchase that is allowed once must also be refused by the till, not only be reported
        // as unavailable by CheckNewbieBuyAble.
        Assert.False(days.Do(() => Hub.Purchase.TryPurchase("shop_newbie_1")));
        days.AssertInStep();

        // The gift is claimed once in all, not once per purchase: two were made by now, and the
        // second claim fails.
        Assert.True(days.Do(Hub.Purchase.ClaimFirstPayReward));
        Assert.True(Hub.Purchase.HasFirstPayReward);
        Assert.False(days.Do(Hub.Purchase.ClaimFirstPayReward));
        days.AssertInStep();
    }

    /// <summary>The diamonds wait while the stones of the copy show.</summary>
    [Fact]
    public void GoodsShowOnceAlsoIfTheirMythIsHere()
    {
        const int CAT = 105007;
        days.Give(2, CAT, 1);
        days.Shown.Clear();
        // 77 differs from the 30 stones the copy turns into, so each text on the screen has one
        // possible source.
        var goods = new ChangeContainer();
        goods.AddAsset(eAssetType.CASH, 77);
        goods.AddUnit(CAT, 1);
        days.Do(async () =>
        {
            Hub.Shop.ConfirmPurchase(0, goods);
            // ConfirmPurchase does not wait for its displays. The stage has to run on until the
            // diamonds, which come after the stones, have had their turn.
            await Stage.Current.Waits.Seconds(3);
        });
        Assert.Single(days.Shown, "77");
        Assert.Single(days.Shown, "30");
    }

    [Fact]
    public void ACardBringsItsGoodsEveryDayUntilItEnds()
    {
        const int CARD = 1003;
        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_daily_diamond")));
        Assert.Equal(30, Hub.Subscribe.GetMonthlyCardRemainDays(CARD));
        days.AssertInStep();
        // Each round claims 50 once, is refused a second time and moves on a day. With the 28 days
        // that follow, all 30 of the card are used up.
        for (int day = 0; day < 2; day++)
        {
            int cash = Hub.Assets.Data.AssetData.Cash;
            Assert.True(Hub.Subscribe.CheckDaily(CARD));
            Assert.True(Claim());
            Assert.Equal(cash + 50, Hub.Assets.Data.AssetData.Cash);
            Assert.False(Hub.Subscribe.CheckDaily(CARD));
            Assert.False(Claim());
            days.AssertInStep();
            days.Pass(24);
        }
        days.Pass(28 * 24);
        // The card counts as ended as soon as its time is over, even before CheckDailyUpdate
        // removes the record.
        Assert.False(Hub.Subscribe.CheckDaily(CARD) || Hub.Subscribe.HasSpecificProduct(CARD));
        Assert.False(Claim());
        days.Do(Hub.Subscribe.CheckDailyUpdate);
        Assert.Empty(Hub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords);
        days.AssertInStep();

        bool Claim() => days.Do(() => Hub.Subscribe.TryReceiveDailyReward(CARD));
    }

    [Fact]
    public void VideosAreWatchedUnlessACardKeepsThemAway()
    {
        var screen = new Screen();
        ContentsPartAds.Video = screen;
        try
        {
            // The screen starts with Quit: the video is shown but brings no reward and is not
            // counted. The finished one makes it one completed out of two shown.
            Assert.False(days.Do(() => Hub.Ads.ShowRewardAds("")));
            screen.End = eVideoEnd.Finished;
            Assert.True(days.Do(() => Hub.Ads.ShowRewardAds("")));
            days.AssertInStep();
            Assert.Equal((1, 2), (Hub.Ads.GetAdCompleteCount(), screen.Shown));
            Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_adfree_speed_01")));
            Assert.True(days.Do(() => Hub.Ads.ShowRewardAds("")));
            days.AssertInStep();
            // With the card the reward still comes and is counted, but the screen stays at two.
            Assert.Equal((2, 2), (Hub.Ads.GetAdCompleteCount(), screen.Shown));
            Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_adfree_speed_02")));
            // The second product leaves one record, not two, and still holds after 365 days.
            Assert.Single(Hub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords);
            days.Pass(24 * 365);
            Assert.True(days.Do(Hub.Subscribe.HasAdsFreeProduct));
            days.AssertInStep();
        }
        finally
        {
            // The field is static, so a screen left here would be met by later tests.
            ContentsPartAds.Video = null;
        }
    }

    private bool Buy(ShopInfo inEntry)
    {
        // The price depends on how many were already bought, so it is worked out anew before each
        // purchase.
        var cost = Rules.ShopPrice.NextCost(inEntry, Hub.Shop.GetUserPurchaseData(inEntry.Id).PurchaseCount);
        return days.Do(() => Hub.Shop.BuyProductAsync(inEntry.StringId, cost, inEntry.Id));
    }

    private sealed class Screen : IRewardedVideo
    {
        /// <summary>
        /// Quit is the default, so a test has to ask for a finished video.
        /// </summary>
        public eVideoEnd End { get; set; } = eVideoEnd.Quit;
        public int Shown { get; private set; }

        public Task Preload(string inId) => Task.CompletedTask;

        public Task<eVideoEnd> Show(string inId)
        {
            Shown++;
            return Task.FromResult(End);
        }
    }
}
