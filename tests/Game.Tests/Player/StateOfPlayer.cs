using System.Text.Json;
using Fair.Game.Player;

namespace Fair.Game.Tests.Player;

/// <summary>Everything the game knows of its player, part by part, in a form that two of them can be held against each other.</summary>
internal static class StateOfPlayer
{
    /// <summary>The server counts in whole seconds, and an answer takes a moment.</summary>
    private static readonly long aMoment = TimeSpan.FromSeconds(5).Ticks;

    public static void AssertSame(ContentsPartSystem inExpected, ContentsPartSystem inActual)
    {
        foreach (var ((part, expected), (_, actual)) in Parts(inExpected).Zip(Parts(inActual)))
            Assert.True(expected == actual, $"{part}\n  after a new log-in: {expected}\n  now:                {actual}");
        Assert.InRange(inActual.Assets.AssetData.staminaChargeTimeTicks - inExpected.Assets.AssetData.staminaChargeTimeTicks, -aMoment, aMoment);
    }

    private static IEnumerable<(string Part, string Text)> Parts(ContentsPartSystem inHub)
    {
        inHub.Assets.UpdateStaminaTicks();
        inHub.Ranking.CheckReset();
        var (asset, shop) = (inHub.Assets.AssetData, inHub.Shop.UserShopData);
        (string, object)[] parts =
        [
            ("account", inHub.Account.AccountData),
            ("assets", new { asset.stamina, asset.gold, asset.cash, asset.mythUpItem, asset.pickupToken, asset.artifactToken }),
            ("tutorial", inHub.Tutorial.ClearTutorialId.Order()),
            ("battle", inHub.Battle.UserBattleData),
            ("stamina level", new { inHub.Battle.UserStaminaBoostData.isContentsOpen, inHub.Battle.UserStaminaBoostData.todayBoostCount }),
            ("units", inHub.Unit.UserUnitList.OrderBy(static unit => unit.unitId)),
            ("artifacts", inHub.Artifact.UserArtifactList.OrderBy(static one => one.Id)),
            ("the next artifact for a video", inHub.Artifact.GetNextFreeAdTime()),
            ("pass", inHub.BattlePass.UserBattlePassData),
            ("quests", new { inHub.Quest.GetTargetTime, inHub.Quest.GetTotalPoint, Chests = inHub.Quest.GetQuestRewardId.Order() }),
            ("quest slots", Common.TableLoader.Table.DailyQuestInfo.Values.Select(row => $"{row.StringId}: {inHub.Quest.GetQuestSlotValue(row.Id)}")),
            ("achievements", inHub.Quest.UserAchievementData.Select(static one => new { one.achievementId, one.isActive, one.isRewarded, one.progressValue })),
            ("album", inHub.MonsterCollection.MonsterCollectionList.OrderBy(static one => one.id)),
            ("ranking", inHub.Ranking.UserRankData),
            ("race", inHub.RotateEvent.GetLuckyRunData().Result!),
            ("wheel", inHub.RotateEvent.GetSpinWheelData().Result!),
            ("shop", new { shop.updateTimeTicks, shop.dailyRefreshCount, shop.currentDailyGoodsIdList }),
            ("shop counts", shop.userPurchaseRecords.Where(static one => one.purchaseCount != 0).OrderBy(static one => one.shopId)),
            ("purchases", inHub.Purchase.PurchaseRecords.OrderBy(static one => one.PurchaseId)),
            ("subscriptions", inHub.Subscribe.UserSubscribeRecords.OrderBy(static one => one.tableId)),
            ("offers", inHub.Trigger.TriggerProducts.OrderBy(static one => one.tableStringId, StringComparer.Ordinal)),
            ("videos", inHub.Ads.GetAdCompleteCount()),
            ("open", $"{inHub.Artifact.isContentsOpen} {inHub.MonsterCollection.isContentsOpen} {inHub.RotateEvent.isContentsOpen}"),
        ];
        return parts.Select(static part => (part.Item1, JsonSerializer.Serialize(part.Item2)));
    }
}
