/*
 * Turns two hubs into lists of named JSON texts and compares them pair by pair, so that a
 * difference names the part it lies in. AssertSame expects the freshly logged-in hub first and the
 * running one second. Parts first brings a hub up to the present and then reads it, so comparing
 * is not free of side effects. The charge time of stamina is the one value held against a
 * tolerance.
 */
using System.Text.Json;

namespace Fair.Game.Tests.Player;

/// <summary>Everything the game knows of its player, part by part, in a form that two of them can be held against each other.</summary>
internal static class StateOfPlayer
{
    /// <summary>The server counts in whole seconds, and an answer takes a moment.</summary>
    private static readonly long aMoment = TimeSpan.FromSeconds(5).Ticks;

    public static void AssertSame(ContentsPartSystem inExpected, ContentsPartSystem inActual)
    {
        // Zip pairs by position. This works because Parts gives both hubs the same parts in the
        // same order. Texts are compared exactly, so a value that depends on the moment of the
        // answer must not be put into a part.
        foreach (var ((part, expected), (_, actual)) in Parts(inExpected).Zip(Parts(inActual)))
            Assert.True(expected == actual, $"{part}\n  after a new log-in: {expected}\n  now:                {actual}");
        // Both charge times are current only because Parts has already called UpdateStaminaTicks
        // on each hub. A difference of 5 seconds either way passes.
        Assert.InRange(inActual.Assets.Data.AssetData.StaminaChargeTimeTicks - inExpected.Assets.Data.AssetData.StaminaChargeTimeTicks, -aMoment, aMoment);
    }

    /// <summary>
    /// Where the order of a list means nothing it is sorted, since JSON would otherwise differ for
    /// equal contents. The goods of the day stay as they are, so their order counts. Shop records
    /// with a count of 0 are left out, which makes them equal to having no record.
    /// </summary>
    private static IEnumerable<(string Part, string Text)> Parts(ContentsPartSystem inHub)
    {
        // These three calls catch up on time that has passed. Without them a hub that has not
        // looked at the clock would differ from one just loaded, though neither is wrong.
        inHub.Assets.UpdateStaminaTicks();
        inHub.Ranking.CheckReset();
        inHub.Trigger.Refresh();
        var (asset, shop) = (inHub.Assets.Data.AssetData, inHub.Shop.Data.UserShopData);
        var (account, pass) = (inHub.Account.Data.AccountData, inHub.BattlePass.Data.UserBattlePassData);
        (string, object)[] parts =
        [
            ("account", new { account.UserNickname, account.UserExp, account.CreateTime }),
            ("assets", new { asset.Stamina, asset.Gold, asset.Cash, asset.MythUpItem, asset.PickupToken, asset.ArtifactToken }),
            ("tutorial", inHub.Tutorial.Data.ClearTutorialId.Order()),
            ("battle", inHub.Battle.Data.UserBattleData),
            ("stamina level", new { inHub.Battle.Data.UserStaminaBoostData.IsContentsOpen, inHub.Battle.Data.UserStaminaBoostData.TodayBoostCount }),
            ("units", inHub.Unit.Data.UserUnitList.OrderBy(static unit => unit.UnitId)),
            ("artifacts", inHub.Artifact.Data.UserArtifactData.UserArtifactList.OrderBy(static one => one.Id)),
            ("the next artifact for a video", inHub.Artifact.GetNextFreeAdTime()),
            ("pass", new { pass.UpdateTimeTicks, pass.IsUpgrade, pass.PassExp, pass.IsUpdatedTable, pass.GetCommonRewardIdList, pass.GetUpgradeRewardIdList }),
            ("quests", new { inHub.Quest.GetTargetTime, inHub.Quest.GetTotalPoint, Chests = inHub.Quest.GetQuestRewardId.Order() }),
            ("quest slots", Common.TableLoader.Table.DailyQuestInfo.Values.Select(row => $"{row.StringId}: {inHub.Quest.GetQuestSlotValue(row.Id)}")),
            ("achievements", inHub.Quest.Data.UserAchievementData.Select(static one => new { one.achievementId, one.isActive, one.isRewarded, one.progressValue })),
            ("album", inHub.MonsterCollection.Data.UserMonsterCollectionData.MonsterCollectionList.OrderBy(static one => one.Id)),
            ("ranking", inHub.Ranking.UserRankData),
            ("race", inHub.RotateEvent.GetLuckyRunData().Result!),
            ("wheel", inHub.RotateEvent.GetSpinWheelData().Result!),
            ("shop", new { shop.UpdateTimeTicks, shop.DailyRefreshCount, shop.CurrentDailyGoodsIdList }),
            ("shop counts", shop.UserPurchaseRecords.Where(static one => one.PurchaseCount != 0).OrderBy(static one => one.ShopId)),
            ("purchases", inHub.Purchase.Data.UserPurchaseData.PurchaseRecords.OrderBy(static one => one.PurchaseId)),
            ("subscriptions", inHub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords.OrderBy(static one => one.TableId)),
            ("offers", inHub.Trigger.Data.TriggerProducts.OrderBy(static one => one.TableStringId, StringComparer.Ordinal)),
            ("videos", inHub.Ads.GetAdCompleteCount()),
            ("open", $"{inHub.Artifact.isContentsOpen} {inHub.MonsterCollection.isContentsOpen} {inHub.RotateEvent.isContentsOpen}"),
        ];
        // The values are declared as object, so the serializer goes by their runtime type. By
        // default it writes public properties and not fields; state in a field has to be named in
        // an anonymous object to be compared.
        return parts.Select(static part => (part.Item1, JsonSerializer.Serialize(part.Item2)));
    }
}
