/*
 * Sends the server real claims for the rows of many tables and for some single presents, and names
 * those it grants. Find starts them through AskAll, waits for them together and keeps the names;
 * Given turns one kind of claim into tasks that end in a name or null. A granted claim may change
 * what the server holds for the player. WeekTests compares game and server before it calls Find,
 * so a grant cannot disturb that comparison, and it expects an empty list.
 */
namespace Fair.Game.Tests.Week;

/// <summary>Asks the server itself for everything that can be free, whatever the screens show. What it still gives waited in the dark.</summary>
internal static class Remains
{
    /// <summary>Their page of the album has not opened yet.</summary>
    private const int GOLEM_GRADE = 100;

    private static NollvikTableData Table => TableLoader.Table;

    /// <summary>
    /// WhenAll keeps the order of the tasks, so the names come in the order of AskAll, and OfType
    /// drops the nulls of refused claims. One claim that throws makes the whole search throw
    /// instead of giving a shorter list.
    /// </summary>
    public static async Task<IReadOnlyList<string>> Find() => [.. (await Task.WhenAll(AskAll())).OfType<string>()];

    /// <summary>
    /// The collection expression walks each Given at once, so the requests are all begun before
    /// Find awaits them. A list of one element stands for a claim without a table row, and its
    /// element is ignored.
    /// </summary>
    private static IEnumerable<Task<string?>> AskAll() =>
    [
        .. Given(Table.DailyQuestInfo.Values, static row => row.StringId, static row => QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = row.Id })),
        .. Given(Table.DailyQuestRewardInfo.Values, static row => row.StringId, static row => QuestService.GetQuestReward(new Quest_GetQuestReward { tableId = row.Id })),
        .. Given(Table.AchievementInfo.Values, static row => row.StringId, static row => QuestService.GetAchievementReward(new Quest_GetAchievementReward { achievementId = row.Id })),
        .. Given(Table.ShopInfo.Values.Where(static row => row.isUse && row.FreeCount > 0), static row => row.StringId,
            static row => ShopService.BuyProduct(new Shop_BuyProduct { shopStringId = row.StringId, usingCostType = (int)eShopCostType.FREE })),
        .. Given(Table.MonsterInfo.Values.Where(static row => row.Grade != GOLEM_GRADE), static row => $"the album's {row.Id}",
            static row => MonsterCollectionService.ConfirmReward(new MonsterCollection_ConfirmReward { monsterId = row.Id })),
        .. Given(Table.WaveInfo.Values, static row => $"wave {row.Id}",
            static row => BattleService.ConfirmWaveItemFirstReward(new Battle_ConfirmWaveItemFirstReward { battleMode = (int)eBattleMode.NORMAL, wave = row.Id })),
        .. Given(Table.HardWaveInfo.Values, static row => $"hard wave {row.Id}",
            static row => BattleService.ConfirmWaveItemFirstReward(new Battle_ConfirmWaveItemFirstReward { battleMode = (int)eBattleMode.HARD, wave = row.Id })),
        .. Given(Table.LuckyRankingReward.Values, static row => $"lucky step {row.Id}", static row => RankService.GetLuckyRankReward(new Rank_GetLuckyRankReward { rankLevel = row.Id })),
        .. Given(Table.SubscribeProductInfo.Values, static row => row.StringId, static row => SubscribeService.GetDailyReward(new Subscribe_GetDailyReward { tableStringId = row.StringId })),
        .. Given([""], static _ => "the pass", static _ => BattlePassService.ConfirmAllReward(new BattlePass_ConfirmAllReward())),
        .. Given([""], static _ => "the wheel", static _ => RotateEventService.SpinWheel(new RotateEvent_SpinWheel { spinRatio = 1 })),
        .. Given([""], static _ => "the race", static _ => RotateEventService.SetLuckyReward(new RotateEvent_SetLuckyReward())),
        .. Given([""], static _ => "the recruit", static _ => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 1 })),
        .. Given([""], static _ => "an artifact", static _ => ArtifactService.AddArtifact(new Artifact_AddArtifact())),
        .. Given([""], static _ => "the first gift", static _ => PurchaseService.GetFirstPayReward(new Purchase_GetFirstPayReward())),
    ];

    /// <summary>
    /// Code 0 alone counts as given; another code yields null, whatever its reason. Codes 0, 5, 0
    /// for three rows give a name, null, a name.
    /// </summary>
    private static IEnumerable<Task<string?>> Given<T, TReply>(IEnumerable<T> inChoice, Func<T, string> inName, Func<T, Task<ReceiveMsg<TReply>>> inAsk) where TReply : RespBase =>
        inChoice.Select(async one => (await inAsk(one)).code == 0 ? inName(one) : null);
}
