using Fair.Game.Common;
using Fair.Game.Player;
using Fair.Game.Tests.Shell;
using Fair.Protocol;
using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Game.Tests.Player;

/// <summary>What no ordinary day brings: limits, and answers that make no sense.</summary>
public sealed class PartTests
{
    private readonly ContentsPartSystem hub = new();

    public PartTests()
    {
        TestScene.Start();
        Log.Sink = static _ => { };
        hub.Load(new GDRole());
    }

    [Theory]
    [InlineData(int.MaxValue, 5, int.MaxValue)]
    [InlineData(10, 5, 15)]
    public void APurseNeverOverflows(int inHave, int inMore, int inAfter)
    {
        hub.Assets.AssetData.gold = inHave;
        var shown = new List<int>();
        hub.Assets.UpdateUserGoldCallback = shown.Add;
        hub.Assets.AddGold(inMore, isUpdate: false);
        Assert.Empty(shown);
        hub.Assets.AddGold(0, isUpdate: true);
        Assert.Equal([inAfter], shown);
    }

    [Theory]
    [InlineData(10, true, 0)]
    [InlineData(11, false, 10)]
    [InlineData(-1, false, 10)]
    public void APurseGivesOnlyWhatIsInIt(int inUse, bool isPaid, int inLeft)
    {
        hub.Assets.AssetData.cash = 10;
        Assert.Equal(isPaid, hub.Assets.UseCash(inUse, isUpdate: true));
        Assert.Equal(inLeft, hub.Assets.AssetData.cash);
    }

    [Fact]
    public void TimesOfTheServerBecomeStandardTimeAndNoneBreaksTheCalendar()
    {
        var role = new GDRole { account = { createTime = 1_700_000_000_999, lastLoginTime = long.MaxValue }, asset = { staminaChargeTimeTicks = long.MinValue } };
        role.subscribe.userSubscribeRecords.AddRange([new() { tableId = 101, subscriptionExpireTick = -1 }, new() { tableId = 201, subscriptionExpireTick = 1_700_000_000 }]);
        hub.Load(role);
        Assert.Equal(638_356_256_000_000_000, hub.Account.AccountData.createTime.Ticks);
        Assert.Equal(9999, hub.Account.AccountData.lastLoginTime.Year);
        Assert.Equal([-1, 638_356_256_000_000_000], hub.Subscribe.UserSubscribeRecords.Select(static record => record.subscriptionExpireTick));
    }

    /// <summary>A Null from the server empties what it is about.</summary>
    [Fact]
    public void ARoleFullOfHolesLoads()
    {
        var role = new GDRole();
        foreach (var field in typeof(GDRole).GetFields())
            if (!field.FieldType.IsValueType) field.SetValue(role, null);
        hub.Load(role);
        Assert.Equal([0, 0], hub.Shop.UserShopData.dailyRefreshCount);
        hub.Load(new GDRole { monsterCollection = { monsterCollectionList = [new GDMonsterCollectionData { id = 1, discoverList = null! }] } });
        Assert.Equal([false, false], hub.MonsterCollection.MonsterCollectionList[0].discoverList);
    }

    [Fact]
    public void OffersThatNobodyKnowsAreLeftOut()
    {
        var package = TableLoader.Table.PackageProductInfo.Values.First(static row => row.TriggerType == eTriggerType.LEVEL_6_ARRIVAL);
        hub.Load(new GDRole { triggerProduct = { triggerProducts = [new GDUserTriggerData { tableStringId = package.StringId, ablePurchaseCount = 1 }, new GDUserTriggerData { tableStringId = null! }] } });
        long tomorrow = TimeStandard.CurrentLocalTimeStamp + 24 * 60 * 60;
        for (int i = 0; i < 2; i++)
            hub.Trigger.ActivateTriggerProductsWithResponse(new Dictionary<eTriggerType, long> { [(eTriggerType)77] = tomorrow, [eTriggerType.LEVEL_6_ARRIVAL] = tomorrow });
        var offer = hub.Trigger.GetTriggerProductData(package.StringId)!;
        Assert.Equal((true, 2), (offer.isShowing, offer.ablePurchaseCount));
        Assert.Equal([package.Id], hub.Trigger.LobbyTriggerIdList);
        Assert.True(hub.Trigger.ConfirmTriggerProduct(package.StringId) && offer.isShowing);
        Assert.True(hub.Trigger.ConfirmTriggerProduct(package.StringId) && !offer.isShowing);
        Assert.False(hub.Trigger.ConfirmTriggerProduct(package.StringId) || hub.Trigger.HasTriggerProperty.Value);
        hub.Trigger.Refresh();
        Assert.Equal((0, false, 1), (offer.targetTimeTick, offer.isPurchased, offer.ablePurchaseCount));
    }

    [Fact]
    public void ALessonBeginsOnceAndOnlyWhenNoneRuns()
    {
        Assert.True(hub.Tutorial.CheckActiveTutorial(3));
        hub.Tutorial.ConfirmStep();
        Assert.Equal((2, 0), (hub.Tutorial.CheckActiveStep(3), hub.Tutorial.CheckActiveStep(7)));
        Assert.False(hub.Tutorial.CheckActiveTutorial(7));
        hub.Tutorial.ConfirmTutorial(3);
        hub.Tutorial.ConfirmTutorial(3);
        Assert.False(hub.Tutorial.CheckActiveTutorial(3));
        Assert.Equal([3], hub.Tutorial.ClearTutorialId);
    }

    [Fact]
    public void WhatWaitsForOnePlayerIsNotShownToAnother()
    {
        hub.Load(new GDRole { id = 1 });
        hub.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 5)]);
        hub.Load(new GDRole { id = 1 });
        Assert.Single(hub.Reward.UnprocessedAssetReward);
        hub.Load(new GDRole { id = 2 });
        Assert.Empty(hub.Reward.UnprocessedAssetReward);
    }

    [Fact]
    public void AChangeOfNothingChangesNothing()
    {
        hub.Shop.ConfirmPurchase(10101, new ChangeContainer());
        Assert.Equal(1, hub.Shop.GetPurchaseCount(10101));
        Assert.Empty(hub.Reward.UnprocessedAssetReward);
        Assert.Empty(hub.Unit.UserUnitList);
    }
}
