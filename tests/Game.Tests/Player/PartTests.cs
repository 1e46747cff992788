/*
 * Tests the parts of a ContentsPartSystem at their limits and with odd data, mostly without a
 * server. The constructor prepares a scene and loads an empty role; a test then loads a GDRole it
 * has filled by hand, calls a part and reads that part's data. xUnit builds the class anew for
 * each case, so the hub field starts fresh, while Log.Sink and ContentsPartSystem.Instance are
 * static and shared. The test of the lucky track works on that shared instance instead of the
 * field.
 */
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Player;

/// <summary>What no ordinary day brings: limits, and answers that make no sense.</summary>
public sealed class PartTests
{
    private readonly ContentsPartSystem hub;

    /// <summary>
    /// Loading an empty role gives the parts data to work on, so a test without a role of its own
    /// can begin at once. Log lines are dropped here, and the test that reads them sets its own
    /// sink afterwards.
    /// </summary>
    public PartTests()
    {
        TestScene.Start();
        hub = new();
        Log.Sink = static _ => { };
        hub.Load(new GDRole());
    }

    [Theory]
    [InlineData(int.MaxValue, 5, int.MaxValue)]
    [InlineData(10, 5, 15)]
    public void APurseNeverOverflows(int inHave, int inMore, int inAfter)
    {
        hub.Load(new GDRole { asset = { gold = inHave } });
        var shown = new List<int>();
        hub.Assets.UpdateUserGoldCallback = shown.Add;
        // With isUpdate false the sum changes but the callback stays silent. Adding 0 with
        // isUpdate true then reports the total once: 10 + 5 gives 15, and int.MaxValue + 5 stays
        // at int.MaxValue instead of wrapping to a negative number.
        hub.Assets.AddGold(inMore, isUpdate: false);
        Assert.Empty(shown);
        hub.Assets.AddGold(0, isUpdate: true);
        Assert.Equal([inAfter], shown);
    }

    /// <summary>
    /// Using exactly what is there is allowed and leaves 0. A refusal takes nothing, and -1 has to
    /// be refused because subtracting it would raise the purse from 10 to 11.
    /// </summary>
    [Theory]
    [InlineData(10, true, 0)]
    [InlineData(11, false, 10)]
    [InlineData(-1, false, 10)]
    public void APurseGivesOnlyWhatIsInIt(int inUse, bool isPaid, int inLeft)
    {
        hub.Load(new GDRole { asset = { cash = 10 } });
        Assert.Equal(isPaid, hub.Assets.UseCash(inUse, isUpdate: true));
        Assert.Equal(inLeft, hub.Assets.Data.AssetData.Cash);
    }

    /// <summary>The server's purse may be read several times before the flow that pays goes on.</summary>
    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 70)]
    public void APriceIsPaidOnceAndOnlyIfTheServerAgrees(bool isAgreed, int inLeft)
    {
        var role = new GDRole { asset = { gold = 100 } };
        hub.Load(role);
        // A price above what the purse holds gives null instead of a payment, and the 100 gold
        // stay whole.
        Assert.Null(hub.Assets.Pay(eAssetType.GOLD, 101));
        using (var payment = hub.Assets.Pay(eAssetType.GOLD, 30))
        {
            Assert.Equal(70, hub.Assets.Data.AssetData.Gold);
            // The role still says 100, yet the purse must go on showing 70, because the open
            // payment is held against whatever is loaded.
            hub.Load(role);
            Assert.Equal(70, hub.Assets.Data.AssetData.Gold);
            if (isAgreed) role.asset.gold -= 30;
            hub.Load(role);
        }
        // The end of the using block settles the payment. If the server took the 30, its own 70
        // stands, and taking the price off once more would leave 40; if it did not, the 30 come
        // back and make 100.
        Assert.Equal(inLeft, hub.Assets.Data.AssetData.Gold);
    }

    [Fact]
    public void TimesOfTheServerBecomeStandardTimeAndNoneBreaksTheCalendar()
    {
        // createTime counts milliseconds and subscriptionExpireTick counts seconds, yet both end
        // at the same ticks: 1,700,000,000 seconds after the Unix epoch plus 8 hours for standard
        // time, with the 999 milliseconds dropped. The extreme values must be held inside what
        // DateTime can carry, so long.MaxValue lands in the year 9999, and an expiry of -1 passes
        // through unchanged.
        var role = new GDRole { account = { createTime = 1_700_000_000_999, lastLoginTime = long.MaxValue }, asset = { staminaChargeTimeTicks = long.MinValue } };
        role.subscribe.userSubscribeRecords.AddRange([new() { tableId = 101, subscriptionExpireTick = -1 }, new() { tableId = 201, subscriptionExpireTick = 1_700_000_000 }]);
        hub.Load(role);
        Assert.Equal(638_356_256_000_000_000, hub.Account.Data.AccountData.CreateTime.Ticks);
        Assert.Equal(9999, hub.Account.Data.AccountData.LastLoginTime.Year);
        Assert.Equal([-1, 638_356_256_000_000_000], hub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords.Select(static record => record.SubscriptionExpireTick));
    }

    /// <summary>A Null from the server empties what it is about.</summary>
    [Fact]
    public void ARoleFullOfHolesLoads()
    {
        var role = new GDRole();
        // Reflection sets the public fields of reference types to null, so a field added to GDRole
        // later is covered without a change here. Lists of fixed length must still come out at
        // full length, as the two zeros and the two false values below show.
        foreach (var field in typeof(GDRole).GetFields())
            if (!field.FieldType.IsValueType) field.SetValue(role, null);
        hub.Load(role);
        Assert.Equal([0, 0], hub.Shop.Data.UserShopData.DailyRefreshCount);
        hub.Load(new GDRole { monsterCollection = { monsterCollectionList = [new GDMonsterCollectionData { id = 1, discoverList = null! }] } });
        Assert.Equal([false, false], hub.MonsterCollection.Data.UserMonsterCollectionData.MonsterCollectionList[0].DiscoverList);
    }

    [Fact]
    public void OffersThatNobodyKnowsAreLeftOut()
    {
        var package = TableLoader.Table.PackageProductInfo.Values.First(static row => row.TriggerType == eTriggerType.LEVEL_6_ARRIVAL);
        long tomorrow = TimeStandard.CurrentLocalTimeStamp + 24 * 60 * 60;
        hub.Load(new GDRole
        {
            triggerProduct = { triggerProducts = [new GDUserTriggerData { tableStringId = package.StringId, isShowing = true, ablePurchaseCount = 2, targetTimeTick = tomorrow },
                new GDUserTriggerData { tableStringId = null! }] },
        });
        // Type 77 has no offer and must be passed over. The known type is activated twice, yet the
        // lobby list holds its package once and the running offer keeps its count of 2.
        for (int i = 0; i < 2; i++)
            hub.Trigger.ActivateTriggerProductsWithResponse(new Dictionary<eTriggerType, long> { [(eTriggerType)77] = 1, [eTriggerType.LEVEL_6_ARRIVAL] = 1 });
        Assert.True(hub.Trigger.TryGetTriggerProductData(package.StringId, out var offer));
        Assert.Equal((true, 2), (offer.IsShowing, offer.AblePurchaseCount));
        Assert.Equal([package.Id], hub.Trigger.LobbyTriggerIdList);
        // Each confirmation uses up one of the two purchases: the offer still shows after the
        // first, is hidden after the second, and a third is refused.
        Assert.True(hub.Trigger.ConfirmTriggerProduct(package.StringId) && offer.IsShowing);
        Assert.True(hub.Trigger.ConfirmTriggerProduct(package.StringId) && !offer.IsShowing);
        Assert.False(hub.Trigger.ConfirmTriggerProduct(package.StringId) || hub.Trigger.HasTriggerProperty.Value);
        hub.Trigger.Refresh();
        Assert.Equal((0, false, 1), (offer.TargetTimeTick, offer.IsPurchased, offer.AblePurchaseCount));
    }

    [Fact]
    public void ALessonBeginsOnceAndOnlyWhenNoneRuns()
    {
        // CheckActiveTutorial does more than ask: when it answers true, the lesson has begun. So
        // lesson 3 stands at step 2 after one ConfirmStep, and lesson 7 has step 0 and is turned
        // away while 3 runs.
        Assert.True(hub.Tutorial.CheckActiveTutorial(3));
        hub.Tutorial.ConfirmStep();
        Assert.Equal((2, 0), (hub.Tutorial.CheckActiveStep(3), hub.Tutorial.CheckActiveStep(7)));
        Assert.False(hub.Tutorial.CheckActiveTutorial(7));
        hub.Tutorial.ConfirmTutorial(3);
        // A second confirmation must not list the lesson twice, and a finished lesson cannot begin
        // again.
        hub.Tutorial.ConfirmTutorial(3);
        Assert.False(hub.Tutorial.CheckActiveTutorial(3));
        Assert.Equal([3], hub.Tutorial.Data.ClearTutorialId);
    }

    [Fact]
    public void WhatWaitsForOnePlayerIsNotShownToAnother()
    {
        hub.Load(new GDRole { id = 1 });
        hub.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 5)]);
        // Loading the same player again keeps the rewards not yet shown; a role with another id
        // clears them.
        hub.Load(new GDRole { id = 1 });
        Assert.Single(hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
        hub.Load(new GDRole { id = 2 });
        Assert.Empty(hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
    }

    /// <summary>Whoever goes on with the copy of his saved game does not have it.</summary>
    [Fact]
    public void WhatAnEarlierDayDoesNotHoldIsNotShown()
    {
        hub.Load(new GDRole { id = 1 });
        hub.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 5)]);
        // Without this call the reward would outlast the next load, since the id is the same.
        hub.Reward.Forget();
        hub.Load(new GDRole { id = 1 });
        Assert.Empty(hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
    }

    /// <summary>Fifty points and two steps so far; the claim is answered on the same day, or on the next.</summary>
    [Theory]
    [InlineData(120, 4, 0, 120, 4)]
    [InlineData(120, 1, 0, 120, 2)]
    [InlineData(-1, -1, 0, 50, 2)]
    [InlineData(120, 4, 1, 0, 1)]
    public void AClaimOnTheLuckyTrackCountsForItsDay(int inPoint, int inLevel, int inDaysLater, int inPointAfter, int inLevelAfter)
    {
        var today = TimeStandard.Utc;
        ContentsPartSystem.Instance.Load(new GDRole());
        var ranking = ContentsPartSystem.Instance.Ranking;
        ranking.ConvertFromServer(new DbRanking(today) { luckyRanking = { luckyPoint = 50, lastLuckyRank = 2, lastLuckyRankDate = today } });
        // On the same day the points become 120, but a step of 1 does not lower the 2 already
        // reached, and -1 leaves both values as they were. An answer dated one day later starts
        // that day at 0 points and step 1, whatever numbers came with it.
        Assert.True(ranking.SyncLuckyRanking(inPoint, inLevel, today.AddDays(inDaysLater).Ticks));
        Assert.Equal((inPointAfter, inLevelAfter), (ranking.UserRankData.luckyRanking.luckyPoint, ranking.UserRankData.luckyRanking.lastLuckyRank));
    }

    [Fact]
    public void AChangeOfNothingChangesNothing()
    {
        hub.Shop.ConfirmPurchase(0, new ChangeContainer());
        Assert.Empty(hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
        Assert.Empty(hub.Unit.Data.UserUnitList);
    }

    /// <summary>Without the server, by the same sums. Whoever fights beside a myth grows with it, and counts for no quest.</summary>
    [Fact]
    public void AUnitCanBeRaisedByHand()
    {
        var role = new GDRole { asset = { mythUpItem = 1000 } };
        role.unit.userUnitList.AddRange(((int[])[UnitIds.HAMSTER, UnitIds.WINDUP_BOT, UnitIds.COPPER_BOT]).Select(static id => new GDUnitData { unitId = id, level = 1 }));
        hub.Load(role);
        hub.Quest.ResetData(-1);
        Assert.True(hub.Unit.LevelUpUserUnit(UnitIds.HAMSTER) && hub.Unit.LevelUpUserUnit(UnitIds.WINDUP_BOT));
        // The units begin at level 1 and gain 1, 2 and 1 levels from two raises, so COPPER_BOT
        // rises without being raised by hand. The quest below counts 1, not 2 raises or 4 levels.
        Assert.Equal([2, 3, 2], hub.Unit.Data.UserUnitList.Select(static unit => unit.Level));
        Assert.Equal(1, hub.Quest.GetQuestSlotValue(TableLoader.Table.DailyQuestInfo.Values.First(static row => row.QuestType == eDailyQuestType.UPGRADE_UNIT).Id).Value);
        Assert.False(hub.Unit.LevelUpUserUnit(102001));
    }

    [Fact]
    public void TheLogTellsWhyNothingHappened()
    {
        var log = new List<string>();
        Log.Sink = log.Add;
        hub.Load(new GDRole { monsterCollection = { monsterCollectionList = [new GDMonsterCollectionData { id = 201001, discoverList = [false, false] },
            new GDMonsterCollectionData { id = 201002, level = 99, discoverList = [true, true] }] } });
        // Each deed must write exactly one line that ends with its reason. The deeds on the spin
        // wheel and the lucky run need a hub without such events, so they have to stay ahead of
        // the CreateNewEvent calls after the loop.
        foreach (var (deed, reason) in (((Action, string)[])
        [
            (() => new ContentsPartSystem().RotateEvent.RefreshAll(), "로테이션 이벤트 데이터가 비어있습니다 !"),
            (() => hub.RotateEvent.AddSpinWheelPoint(1), "가져온 IUserSpinWheelData를 SpinWheelData로 변경할 수 없었습니다"),
            (() => hub.RotateEvent.SetSpinWheelRewarded(1), "가져온 IUserSpinWheelData를 SpinWheelData로 변경할 수 없었습니다"),
            (() => hub.RotateEvent.SetLuckyRunMyWave(1), "가져온 IUserLuckyRunData를 LuckyRunData로 변경할 수 없었습니다"),
            (() => hub.RotateEvent.CreateNewEvent((eRotateOutGameType)77), "77에 맞는 데이터가 테이블에 없습니다"),
            (() => hub.MonsterCollection.ConfirmReward(201001), "Not Discovered State"),
            (() => hub.MonsterCollection.ConfirmReward(201002), "Max Level Approached"),
            (() => hub.Subscribe.CheckDaily(77), "77에 해당하는 데이터가 SubscribeProductInfo 테이블에 없습니다"),
            (() => hub.Subscribe.CheckDaily(TableLoader.Table.SubscribeProductInfo.Values[0].Id), "no user sub data"),
            (() => hub.Subscribe.ConfirmReceiveDailyReward(77), "77 id를 가진 테이블이 SubscribeProductInfo에 없습니다"),
            (() => hub.Trigger.ConfirmTriggerProduct("shop"), "shop로 해당하는 데이터가 없었습니다"),
            (() => ShopRewardHelper.GetMultipleReward(hub.Reward, [0], [1], [1]), "보상인데 Asset도 Unit도 주지 않고 있습니다"),
            (() => ShopRewardHelper.GetMultipleReward(hub.Reward, [], [], []), "줄 보상이 없었습니다."),
        ]))
        {
            log.Clear();
            deed();
            Assert.EndsWith(": " + reason, Assert.Single(log));
        }
        hub.RotateEvent.CreateNewEvent(eRotateOutGameType.SPIN_WHEEL);
        log.Clear();
        hub.RotateEvent.CreateNewEvent(eRotateOutGameType.SPIN_WHEEL);
        Assert.EndsWith("SPIN_WHEEL은 이미 등록된 이벤트입니다", Assert.Single(log), StringComparison.Ordinal);
        log.Clear();
        // Nobody waits for this task, so the complaint has to be written before its first real
        // wait, or the log would still be empty at the next line.
        hub.RotateEvent.SetSpinWheelRewarded(77).Forget();
        Assert.Contains("77 값으로븐 보상 받을 수 없습니다.", Assert.Single(log), StringComparison.Ordinal);
    }
}
