/*
 * Follows the red dots of one player through a single long test: the dots lit at the start are put
 * out one by one, then a run, gifts and a purchase light others. Each expected text depends on all
 * the steps before it, so a step moved or added changes those that follow.
 */
namespace Fair.Game.Tests.Player;

public sealed class DotDays : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void EveryDotTellsWhatWaits()
    {
        Assert.Equal("Recruit Shop BattlePass Quests", On());
        Assert.True(days.Do(Hub.BattlePass.TryConfirmAllReward));
        foreach (var free in TableLoader.Table.ShopInfo.Values.Where(static row => row is { isUse: true, FreeCount: > 0 }))
        {
            // Checked before each free purchase, so the dot has to stay lit until the last one is
            // taken.
            Assert.Contains("Shop", On());
            Assert.True(days.Do(() => Hub.Shop.BuyProductAsync(free.StringId, eShopCostType.FREE, free.Id)));
        }
        // ToList fixes the choice first, as claiming changes what CanClaim says.
        foreach (var quest in TableLoader.Table.DailyQuestInfo.Values.Where(Hub.Quest.CanClaim).ToList())
            Assert.Equal(0, days.Do(() => QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = quest.Id })).code);
        foreach (var chest in TableLoader.Table.DailyQuestRewardInfo.Values.Where(Hub.Quest.CanClaim).ToList()) Hub.Quest.SetQuestRewardId(chest.Id);
        Assert.True(Hub.Assets.UsePickupToken(Hub.Assets.Live(eAssetType.PICKUP_TOKEN).Value, isUpdate: true));
        Assert.Equal("", On());

        days.Play(20, inRun: new RunStatistics { LuckyRankingPoint = 300, TotalSpinCount = 90, NormalUnitCount = 60 });
        Assert.Equal("Recruit WavePass Quests Achievements Collection Menu LuckyTrack", On()); // the server has the tokens still
        days.Give(eAssetType.MYTH_STONE, 1000);
        // Kind 2 gives a unit, kind 4 an artifact.
        days.Give(2, 105007, 1);
        days.Give(4, 301, 1);
        days.Do(() => Hub.Purchase.TryPurchase("shop_daily_diamond"));
        Assert.Equal("Recruit UnitUpgrade NewArtifact Subscriptions FirstPay WavePass Quests Achievements Collection Menu LuckyTrack", On());
    }

    /// <summary>
    /// Reads every bool property by reflection, so a new dot joins the expected texts by itself.
    /// </summary>
    private static string On() => string.Join(" ", typeof(RedDots).GetProperties()
        .Where(static dot => dot.PropertyType == typeof(bool) && (bool)dot.GetValue(Hub.RedDots)!).Select(static dot => dot.Name));
}
