/*
 * Plays through offers with a time limit and through subscriptions, from the press on a product to
 * the money and the page that follow. Each test works on a Stall, which holds the game and the
 * server, and moves their clocks together with Pass. Offers do not exist at the start: OpenOffer
 * earns one by playing, while the test of the order writes end times straight into the role. After
 * a change the game must run on with Watch before the screen is looked at.
 */
namespace Fair.Game.Tests.Shop;

public sealed class OfferTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so no purchase or shifted clock
    /// of this stall reaches the next one.
    /// </summary>
    private readonly Stall stall = new();

    private static ContentsPartSystem Hub => Stall.Hub;

    public void Dispose() => stall.Dispose();

    /// <summary>An offer that ends takes its popup along, and leads home only who is looking at the offers.</summary>
    [Theory]
    [InlineData(eSceneTaskType.LOBBY_TRIGGER_SHOP, eSceneTaskType.LOBBY_MAIN)]
    [InlineData(eSceneTaskType.LOBBY_SHOP, eSceneTaskType.LOBBY_SHOP)]
    public void AnOfferThatEndsDisturbsOnlyWhoLooksAtIt(eSceneTaskType inPlace, eSceneTaskType inThen)
    {
        OpenOffer();
        Stall.Scene.UpdateActiveTask(inPlace);
        stall.Player.Watch(1);
        Stall.Scene.Show(new ShowOffer(50010)).Forget();
        stall.Player.Watch(1);
        Assert.IsType<LobbyTriggerPopUp>(Stall.Open);
        // By 24.1 hours the only offer has ended. Who stands on the page of offers is sent to the
        // lobby, who stands in the shop stays there, and the popup closes in both cases.
        stall.Pass(24.1);
        stall.Player.Watch(3);
        Assert.IsNotType<LobbyTriggerPopUp>(Stall.Open);
        Assert.Equal(inThen, Stall.Place);
    }

    [Fact]
    public void AnOfferIsBoughtOnceAndGoes()
    {
        OpenOffer();
        int cash = Hub.Assets.Data.AssetData.Cash;
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_TRIGGER_SHOP);
        stall.Player.Watch(1);
        // This is the only open offer, so buying it empties the list and the page has nothing left
        // to show: the player lands in the lobby.
        stall.Buy("shop_trigger_recruit");
        stall.Player.Watch(2);
        Assert.Equal(cash + 100, Hub.Assets.Data.AssetData.Cash);
        Assert.Equal(eSceneTaskType.LOBBY_MAIN, Stall.Place);
        Assert.Empty(Offers.Open);
    }

    [Fact]
    public void ARenewedOfferTakesItsNewPlace()
    {
        // The offer that ends sooner stands higher: 5 hours come before 6. Renewed to 7 hours, the
        // same offer has to move below the other.
        Open("shop_trigger_level_3", inHours: 5);
        Open("shop_trigger_level_6", inHours: 6);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_TRIGGER_SHOP);
        stall.Player.Watch(1);
        Assert.True(IsAbove("shop_trigger_level_3", "shop_trigger_level_6"));
        Open("shop_trigger_level_3", inHours: 7);
        stall.Player.Watch(1);
        Assert.True(IsAbove("shop_trigger_level_6", "shop_trigger_level_3"));

        // Y grows downwards, so the smaller value is the upper one.
        bool IsAbove(string inUpper, string inLower) => stall.Player.Find(inUpper).StageCenter.Y < stall.Player.Find(inLower).StageCenter.Y;

        void Open(string inOffer, int inHours)
        {
            // The end is counted in seconds of the server's clock, so 5 hours are 18,000 seconds
            // from now. The role must already hold an entry with this id.
            var offer = Store.Role!.triggerProduct.triggerProducts.Find(one => one.tableStringId == inOffer)!;
            (offer.isShowing, offer.targetTimeTick) = (true, stall.Server.Clock.Seconds + inHours * 3600);
            // The entry was changed behind the game's back, so the hub has to load the role again
            // before the page can show it.
            Hub.Load(Store.Role);
        }
    }

    /// <summary>Bought, claimed, claimed again, refused: each press gets its answer, and the card shows how things stand.</summary>
    [Fact]
    public void ADailyCardGivesOncePerDayAndSaysWhyNot()
    {
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(1);
        stall.Buy("shop_daily_diamond");
        Assert.Equal(eSceneTaskType.LOBBY_SUBSCRIBE, Stall.Place);

        // Read after the purchase, so that only what the claims bring is counted. The refused one
        // must add nothing, as the sum below allows for a single 50.
        int cash = Hub.Assets.Data.AssetData.Cash;
        stall.Server.Refuse<Subscribe_GetDailyReward>(GameServerError.SHOP_REFRESH_FAIL);
        stall.Player.Press("Claim shop_daily_diamond");
        stall.Player.WaitFor(Texts.RefusedRefresh);
        stall.Server.RefuseNothing();
        stall.Player.Press("Claim shop_daily_diamond");
        stall.Player.Watch(1);
        stall.CloseAll();
        Assert.Equal(cash + 50, Hub.Assets.Data.AssetData.Cash);
        stall.Player.Press(Texts.CommonClaimed);
        stall.Player.WaitFor(Texts.ShopSubscriptionClaimed);
    }

    /// <summary>Whoever leaves the game open over midnight sees the next night of his card.</summary>
    [Fact]
    public void TheMoonsOfACardGoOn()
    {
        stall.Pass(48); // what is offered on the first day only is over
        stall.Do(Hub.RefreshUser);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(1);
        stall.Buy("shop_adfree_speed_01");
        // The object itself is kept, not its content: the same one after a while means that the
        // row is not rebuilt without need, another one after 24 hours means that the new night was
        // drawn.
        var tonight = Moons();
        stall.Player.Watch(1);
        Assert.Same(tonight, Moons());
        stall.Pass(24);
        stall.Player.Watch(1);
        Assert.NotSame(tonight, Moons());

        static Nights Moons() => Stall.Find<SubscribeAdFree>(static _ => true).Find<Nights>()!;
    }

    /// <summary>Keys are of no use without an artifact, but whoever counts what was on offer counts them too.</summary>
    [Fact]
    public void EverySubscriptionCountsAsOfferedEvenIfItsCardHides()
    {
        var told = new List<string>();
        // The backend must be in place before the page opens, because opening it is what writes
        // the entry. Name and values are joined by blanks into one line that can be compared.
        AppLogManager.Backend = (name, data) => told.Add($"{name} {string.Join(' ', data.Values)}");
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(1);
        Assert.False(stall.Player.Sees("shop_daily_key"));
        // The expected ids come from the table and not from the cards on screen, in the order of
        // its rows, each in quotes. So a card that hides still has to be in the entry.
        var all = TableLoader.Table.SubscribeProductInfo.Values.Select(static row => $"\"{TableLoader.Table.ShopProductList.GetData(row.StringId)!.Id}\"");
        Assert.Contains($"shop_imp lobby_subscribe_shop [{string.Join(',', all)}]", told);
    }

    /// <summary>What has no end is still there long after, and makes the one with an end useless.</summary>
    [Fact]
    public void WhatIsBoughtForGoodNeverEnds()
    {
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SUBSCRIBE);
        stall.Player.Watch(1);
        // The card with an end has to be there first, or its absence later would prove nothing.
        Assert.True(stall.Player.Sees("shop_adfree_speed_01"));
        stall.Buy("shop_adfree_speed_02");
        // 9,600 hours, which is more than a year.
        stall.Pass(24 * 400);
        stall.Player.Watch(1);
        Assert.Equal(eSceneTaskType.LOBBY_SUBSCRIBE, Stall.Place);
        Assert.False(stall.Player.Sees("shop_adfree_speed_02") || stall.Player.Sees("shop_adfree_speed_01"));
    }

    /// <summary>
    /// Earns an offer the way a player does: tokens, two cleared waves, ten pick-ups and the first
    /// reward. The steps build on each other, and the tests rely on exactly one offer being open
    /// afterwards.
    /// </summary>
    private void OpenOffer()
    {
        stall.Give(eAssetType.PICKUP_TOKEN, 100);
        stall.Win(2);
        stall.Do(static () => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 10 }));
        // The claim is not awaited here, since CloseAll has to close the popups that it shows
        // while it runs.
        var claim = Hub.Battle.ConfirmFirstReward(1, eBattleMode.NORMAL);
        stall.CloseAll(claim);
        Assert.Single(Offers.Open);
    }
}
