/*
 * Checks that a purchase whose request or answer was lost is settled once by the next load.
 * OpenOrders.Keep stores a wish as if the game had ended before sending it, and putting the same
 * text back after OpenOrders.Finish plays a lost answer. Start then loads the hub again, which
 * settles what is kept, and SeeAll confirms the rewards that were waiting. PlayerDays supplies the
 * game and its server, and the role's assets tell whether something was paid for twice.
 */
using Fair.Game.Tests.Shop;

namespace Fair.Game.Tests.Player;

/// <summary>The game ends between the player's press and the server, or between the server and its answer. The next start makes up for it.</summary>
public sealed class LateDays : IDisposable
{
    /// <summary>
    /// The tests read and write the stored text directly, so this must stay the key that OpenOrders
    /// uses.
    /// </summary>
    private const string KEPT = "open_orders";

    /// <summary>
    /// Pairs a request with a function that reads where its goods wait, because the list has to be
    /// read anew after each Start. A recruit joins two lists, so goods in either of them satisfy
    /// the test.
    /// </summary>
    private static readonly Dictionary<string, (ReqBase Wish, Func<IReadOnlyList<object>> Shown)> wishes = new()
    {
        ["a purchase for money"] = (new Shop_BuyProduct { shopStringId = "shop_diamond_1", usingCostType = (int)eShopCostType.IAP }, static () => Waiting.UnprocessedAssetReward),
        ["gold"] = (new Shop_BuyProduct { shopStringId = "shop_gold_2", usingCostType = (int)eShopCostType.DIAMOND }, static () => Waiting.UnprocessedAssetReward),
        ["a recruit"] = (new PickUp_PickUpAssets { pickUpCount = 10 }, static () => [.. Waiting.UnprocessedAssetReward, .. Waiting.UnprocessedUnitReward]),
        ["a unit"] = (new Unit_AddUnit { targetUnitId = UnitIds.WALRUS }, static () => Waiting.UnprocessedUnitReward),
        ["an artifact"] = (new Artifact_AddArtifact(), static () => Waiting.UnprocessedArtifactReward),
        ["a run"] = (new Battle_SetBattleResult { battleMode = 1, clearWave = 4, playTime = 100, costRatio = 1 }, static () => Waiting.UnprocessedAssetReward),
    };

    private readonly PlayerDays days = new();
    private readonly List<string> told = [];

    public static TheoryData<string> Wishes => [.. wishes.Keys];

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static IUserRewardData Waiting => Hub.Reward.Data.UserRewardData;

    public void Dispose() => days.Dispose();

    [Theory]
    [MemberData(nameof(Wishes))]
    public void WhatWasPaidForComesOnceAndIsShown(string inWish)
    {
        var (wish, shown) = wishes[inWish];
        foreach (var asset in (eAssetType[])[eAssetType.CASH, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) days.Give(asset, 100_000);
        // In the first round the server has never heard of the order; in the second it has done
        // it, but the game does not know.
        foreach (bool isDone in (bool[])[false, true])
        {
            if (wish is Battle_SetBattleResult) Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
            OpenOrders.Keep(wish);
            string kept = SPlayerPrefs.GetString(KEPT);
            string after = "";
            if (isDone)
            {
                days.Do(() => OpenOrders.Finish(OpenOrders.Mine[0]));
                after = QevUtils.O2J(days.FetchRole().asset);
                // Puts the list back as it was before Finish, so the game holds an open order that
                // the server has already done. The next Start must then leave the purse equal to
                // what was read into after.
                SPlayerPrefs.SetString(KEPT, kept);
            }
            string before = QevUtils.O2J(days.FetchRole().asset);
            Start();
            Assert.NotEmpty(shown());
            if (isDone) Assert.Equal(after, QevUtils.O2J(Store.Role!.asset));
            else Assert.NotEqual(before, QevUtils.O2J(Store.Role!.asset));
            SeeAll();
            Start();
            Assert.Empty(shown());
            Assert.Empty(OpenOrders.Mine);
            if (wish is Unit_AddUnit) return; // nobody buys it twice
        }
    }

    /// <summary>An older version of the game, or a damage, may have left anything there.</summary>
    [Theory]
    [InlineData("[null, ORDER]")]
    [InlineData("""[{"Player":7}, ORDER]""")]
    [InlineData("""[{"Player":"ME","Id":"1","Wish":"{}"}, ORDER]""")]
    [InlineData("""[{"Player":"ME","Id":"1","Command":"pickup_pickupassets","Wish":"{"}, ORDER]""")]
    [InlineData("""[{"Player":"ME","Id":"1","Command":"a_forgotten_command","Wish":"{}"}, ORDER]""")]
    [InlineData("no list")]
    public void AnOrderThatCannotBeReadKeepsNobodyOut(string inKept)
    {
        days.Give(eAssetType.PICKUP_TOKEN, 1000);
        int tokens = Store.Role!.asset.pickupToken;
        OpenOrders.Keep(new PickUp_PickUpAssets { pickUpCount = 10 });
        // ME is replaced first, so the text of the real order stays untouched. The range cuts the
        // brackets off the kept list: [{...}] becomes {...} and can stand behind the damaged
        // entry.
        SPlayerPrefs.SetString(KEPT, inKept.Replace("ME", Store.RoleId).Replace("ORDER", SPlayerPrefs.GetString(KEPT)[1..^1]));
        Log.Sink = told.Add;
        Start();
        Assert.Empty(OpenOrders.Mine);
        // Ten recruits cost 100 tokens, so -100 shows that the good order was still done, and done
        // once, behind an entry that cannot be read. The text without ORDER must cost nothing.
        Assert.Equal(inKept.Contains("ORDER") ? -100 : 0, Store.Role.asset.pickupToken - tokens);
        Assert.Single(told, static line => line.Contains("order", StringComparison.Ordinal) && line.StartsWith("error", StringComparison.Ordinal));
    }

    /// <summary>Pressed again while nobody has heard of the first time, it is still the same wish.</summary>
    [Fact]
    public void AnUnansweredOrderIsAskedForAgainAndNotAnew()
    {
        days.Give(eAssetType.PICKUP_TOKEN, 1000);
        int tokens = Store.Role!.asset.pickupToken;
        OpenOrders.Keep(new PickUp_PickUpAssets { pickUpCount = 10 });
        string kept = SPlayerPrefs.GetString(KEPT);
        // Each press finds the same kept order, as if the last answer had been lost, so both
        // together cost 100 and not 200. The press after the loop puts nothing back and is paid
        // for anew.
        for (int press = 0; press < 2; press++)
        {
            SPlayerPrefs.SetString(KEPT, kept);
            Assert.Equal(0, days.Do(() => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 10 })).code);
            Assert.Equal(-100, Store.Role.asset.pickupToken - tokens);
        }
        Assert.Equal(0, days.Do(() => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 10 })).code);
        Assert.Equal(-200, Store.Role.asset.pickupToken - tokens);
    }

    /// <summary>The connection comes back while the player asks for what he has bought.</summary>
    [Fact]
    public void WhoAsksForLateGoodsTwiceAtOnceSeesThemOnce()
    {
        foreach (var asset in (eAssetType[])[eAssetType.CASH, eAssetType.ARTIFACT_TOKEN]) days.Give(asset, 100_000);
        foreach (string wish in (string[])["a purchase for money", "an artifact", "gold"]) OpenOrders.Keep(wishes[wish].Wish);
        days.Do(static () => Task.WhenAll(Hub.Load(), Hub.Purchase.Restore()));
        // Load and Restore ran at once over the same kept orders. Gold shown by both would come to
        // twice the GoodsValue of this row.
        Assert.Equal(TableLoader.Table.ShopInfo.Values.First(static row => row.StringId == "shop_gold_2").GoodsValue, Hub.Reward.Unseen(eAssetType.GOLD));
        SeeAll();
    }

    [Theory]
    [InlineData("shop_gold_1")]
    [InlineData(IContentsPartAds.NEW_GOODS)]
    [InlineData(IContentsPartAds.ARTIFACT)]
    public void AVideoIsSpentAlsoWhenWhatItPaidForComesLate(string inThing)
    {
        var projector = new Projector();
        ContentsPartAds.Video = projector;
        Assert.True(days.Do(() => Hub.Ads.Watch("", inThing)));
        OpenOrders.Keep(inThing switch
        {
            IContentsPartAds.NEW_GOODS => new Shop_RefreshDailyShop { isAd = true },
            IContentsPartAds.ARTIFACT => new Artifact_AddArtifact { isAds = true },
            _ => new Shop_BuyProduct { shopStringId = inThing, usingCostType = (int)eShopCostType.AD },
        });
        Start();
        Assert.True(days.Do(() => Hub.Ads.Watch("", inThing)));
        // The late order uses up the first video, so the second Watch has to show another; a count
        // of 1 would mean that one video had paid twice.
        Assert.Equal(2, projector.Shown);
    }

    private void Start()
    {
        Assert.True(days.Do(Hub.Load));
        days.AssertInStep();
    }

    private void SeeAll()
    {
        Hub.Reward.ConfirmArtifactReward();
        Hub.Reward.ConfirmUnitReward();
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        days.AssertInStep();
    }
}
