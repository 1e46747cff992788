/*
 * Buys, refreshes and restores in the shop, and checks after each step what is open, where the
 * player is and what his purse holds. The usual path is to give money, enter a section, press, and
 * let the game run until the answer shows. Trouble is made on the server's side, by holding its
 * answers or refusing one kind of request until RefuseNothing is called. Pass moves the clocks
 * over midnight for the tests about a new day. Purses are noted after the gifts, so that the
 * differences are the price and the goods alone.
 */
namespace Fair.Game.Tests.Shop;

/// <summary>The stall as a customer uses it, with a server that may be slow or say no.</summary>
public sealed class StallTests : IDisposable
{
    private readonly Stall stall = new();

    private static ContentsPartSystem Hub => Stall.Hub;

    private static int Gold => Hub.Assets.Data.AssetData.Gold;

    private static int Cash => Hub.Assets.Data.AssetData.Cash;

    public void Dispose() => stall.Dispose();

    /// <summary>While one thing is on its way to the customer, further taps buy nothing, and no key takes the question away.</summary>
    [Fact]
    public void OneThingIsSoldAtATimeAndCannotBeLeftHalfBought()
    {
        stall.Give(eAssetType.CASH, 1000);
        EnterShop(eShopSection.GOLD);
        int gold = Gold, cash = Cash;
        stall.Player.Press("shop_gold_2");
        stall.Player.Watch(0.5);
        // From here the purchase stays on its way, which gives the test time to press Escape and
        // to try a second one.
        stall.Server.HoldAnswers();
        stall.Player.Press("Buy");
        stall.Player.Press(eKey.Escape);
        stall.Player.Watch(1);
        Assert.IsType<LobbyShopBuyAssetCheckPopup>(Stall.Open);
        // The till turns the second purchase down with false while the first one is unanswered.
        Assert.False(stall.Do(() => Till.BuyInStore("shop_diamond_1")));

        stall.Server.GoOn();
        stall.WaitUntil(static () => Stall.Open is LobbyAssetRewardPopup, "the gold is shown");
        stall.CloseAll();
        // One pack of 6,000 gold for 100 diamonds: a second sale would show in both numbers.
        Assert.Equal((gold + 6000, cash - 100), (Gold, Cash));
    }

    [Fact]
    public void RefusedNewGoodsCostNothingAndTheReasonIsRead()
    {
        stall.Give(eAssetType.GOLD, 5000);
        EnterShop(eShopSection.DAILY);
        int gold = Gold;
        // Kept to notice the change: a refresh puts another list in its place.
        var goods = Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList;
        stall.Server.Refuse<Shop_RefreshDailyShop>(GameServerError.SHOP_REFRESH_FAIL);
        stall.Player.Press("Refresh for gold");
        stall.Player.WaitFor(Texts.RefusedRefresh);
        Assert.Equal(gold, Gold);

        stall.Server.RefuseNothing();
        // The place is noted once, so that the later taps hit the same point, whatever lies there
        // by then.
        var button = stall.Player.Find("Refresh for gold").StageCenter;
        stall.Player.Press("Refresh for gold");
        stall.Player.Tap(button);
        stall.WaitUntil(() => Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList != goods, "there are new goods");
        stall.Player.Watch(0.1);
        stall.Player.Tap(button); // they are not all seen yet
        stall.Player.Watch(2);
        // Of the refused press, the accepted one and the two taps, only the accepted one is paid.
        Assert.Equal(gold - 1000, Gold);
    }

    /// <summary>If the server says that money is missing which the game sees, only a new beginning brings both together.</summary>
    [Fact]
    public void ARefusedPurchaseIsReadAndThenTheGameBeginsAnew()
    {
        stall.Give(eAssetType.CASH, 1000);
        EnterShop(eShopSection.GOLD);
        int cash = Cash;
        // The purse holds enough, so the game itself lets the purchase through and the refusal can
        // only come from the server.
        stall.Server.Refuse<Shop_BuyProduct>(GameServerError.SHOP_NOT_ENOUGH_COST);
        stall.Player.Press("shop_gold_2");
        stall.Player.Watch(0.5);
        stall.Player.Press("Buy");
        stall.Player.WaitFor(Texts.NotEnoughYet);
        Assert.Equal(cash, Cash);
        stall.Player.Press(Texts.CommonOk);
        stall.Player.WaitFor(Texts.PressToStart);
    }

    /// <summary>Midnight passes between the card and the press, or between the press and the server.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewDayTakesTheQuestionAwayAndNothingElse(bool isServerFirst)
    {
        // Enough of both currencies, because the goods of the day decide which one the chosen slot
        // costs.
        stall.Give(eAssetType.GOLD, 50_000);
        stall.Give(eAssetType.CASH, 50_000);
        EnterShop(eShopSection.DAILY);
        var (gold, cash) = (Gold, Cash);
        // The slot must cost something: free goods, or those paid in another way, would not bring
        // up the question this test waits for.
        var slot = Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList.First(static slot =>
            TableLoader.Table.ShopInfo.GetData(slot.shopId) is { FreeCount: 0, CostType: eShopCostType.GOLD or eShopCostType.DIAMOND });
        // Goes to the till directly, as the card of this slot may lie anywhere on the page. The
        // flow is left running, since it waits for an answer to the question.
        Till.Buy(TableLoader.Table.ShopInfo.GetData(slot.shopId)!, slot.goodsId).Forget();
        stall.WaitUntil(static () => Stall.Open is LobbyShopBuyAssetCheckPopup, "the question shows");
        stall.Player.Watch(0.5);
        // With true the server already counts the new day while the game does not, so the refusal
        // comes as the answer to the press. With false the game notices by itself, while the
        // question is still open.
        if (isServerFirst)
        {
            stall.Server.Refuse<Shop_BuyProduct>(GameServerError.SHOP_FAIL_BUY_BY_REFRESH);
            stall.Player.Press("Buy");
            stall.Player.WaitFor(Texts.RefusedDay);
            Assert.Equal(eSceneTaskType.LOBBY_SHOP, Stall.Place);
        }
        // 25 hours pass over a midnight at whatever time of day the test runs.
        stall.Pass(25);
        stall.Player.WaitFor(Texts.RefusedDay);
        stall.Player.Watch(2);
        Assert.Null(Stall.Open);
        Assert.Equal((eSceneTaskType.LOBBY_SHOP, gold, cash), (Stall.Place, Gold, Cash));
    }

    /// <summary>What lies on the shelf has the same name at the till.</summary>
    [Theory]
    [InlineData(Languages.Korean)]
    [InlineData(Languages.English)]
    [InlineData(Languages.Japanese)]
    [InlineData(Languages.ChineseSimplified)]
    [InlineData(Languages.ChineseTraditional)]
    public void DiamondsHaveOneName(string inLanguage)
    {
        // The language is shared by the whole process, so the former one is noted here and set
        // again after the loop.
        string before = NLocalization.CurrentLanguage;
        NLocalization.ChangeLanguage(inLanguage);
        foreach (var entry in GameControl.LocalSheet.Shop.ShopProductDic[eShopItemType.CASH])
            Assert.Contains(new ShopAssetProductItem(entry).FindAll<Label>(), label => label.Text == Texts.Of(entry.StringId));
        NLocalization.ChangeLanguage(before);
    }

    /// <summary>A card that has ended long ago leads nobody home.</summary>
    [Fact]
    public void AfterASubscriptionTheOthersCanStillBeSeen()
    {
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(1);
        stall.Buy("shop_daily_diamond");
        // The player waits in the lobby, so that the page of subscriptions is opened afresh after
        // the card has ended.
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        stall.Player.Watch(1);
        Assert.Single(Hub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords);
        // 744 hours, after which the card has ended though its record was kept. RefreshUser then
        // fetches how the server sees it.
        stall.Pass(31 * 24);
        stall.Do(Hub.RefreshUser);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(2);
        Assert.Equal(eSceneTaskType.LOBBY_SUBSCRIBE, Stall.Place);
    }

    [Fact]
    public void WhoHasTooLittleIsLedToWhereThereIsMore()
    {
        // No money is given first: the test needs a purse too small for this pack.
        EnterShop(eShopSection.GOLD);
        stall.Player.Press("shop_gold_3");
        stall.Player.WaitFor(Texts.NotEnoughToShop);
        stall.Player.Press(Texts.Yes);
        stall.Player.Watch(1.5);
        // Being in the tree is not enough. The product must be the thing a finger would hit, so it
        // has to be scrolled into view with nothing on top.
        Assert.Equal("shop_diamond_1", Touched("shop_diamond_1"));
    }

    /// <summary>The day turns while the shop is open, and the server cannot be reached at first.</summary>
    [Fact]
    public void ANewDayBringsNewGoodsAsSoonAsTheServerAnswers()
    {
        EnterShop(eShopSection.DAILY);
        stall.Player.Press(Stall.Find<ShopDailyProductView>(IsFree));
        stall.CloseAll();
        // Relies on the free goods being in the first slot. The count of 1 shows that the card
        // pressed above was this one.
        int free = Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList[0].shopId;
        Assert.Equal(1, Hub.Shop.GetUserPurchaseData(free).PurchaseCount);
        // While this request is refused the new day cannot begin, and the time left stays at zero
        // instead of starting over.
        stall.Server.Refuse<Shop_CheckDaily>(GameServerError.SHOP_REFRESH_FAIL);
        stall.Pass(25);
        stall.Player.Watch(3);
        Assert.Equal(TimeSpan.Zero, ShopDay.Left);
        stall.Server.RefuseNothing();
        // Nothing is pressed in between, so the game has to ask the server again by itself.
        stall.WaitUntil(static () => ShopDay.Left > TimeSpan.Zero, "the new day begins");
        Assert.Equal(0, Hub.Shop.GetUserPurchaseData(Hub.Shop.Data.UserShopData.CurrentDailyGoodsIdList[0].shopId).PurchaseCount);

        // The free card is known by its mark, which has to be live and not merely present.
        static bool IsFree(ShopDailyProductView inCard) => inCard.Find<Mark>() is { IsLive: true };
    }

    [Fact]
    public void RestoringSaysIfThereWasNothing()
    {
        EnterShop(eShopSection.MYTH_STONES);
        stall.Player.Press("Restore");
        stall.Player.WaitFor(Texts.ShopNothingToRestore);
    }

    /// <summary>
    /// The page needs a while after the jump before its products can be pressed, hence the wait.
    /// </summary>
    private void EnterShop(eShopSection inSection)
    {
        Stall.Scene.GoToShop(inSection);
        stall.Player.Watch(2);
    }

    /// <summary>What a press in the middle of this would reach.</summary>
    private string? Touched(string inName) => stall.Player.Stage.Input.Find(stall.Player.Find(inName).StageCenter)?.Name;
}
