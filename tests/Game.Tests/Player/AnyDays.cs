/*
 * Plays a random player against the game and its server and has days.AssertInStep compare the two
 * after each move. One test walks 80 random moves per seed, sometimes with a refresh of the user
 * running beside a deed; the other goes through the deeds with the refresh set under a given
 * popup. The moves come from two tables, steps that run at once and deeds that are asynchronous
 * and go through days.Do. The private methods are the longer moves, written as the screens do
 * them.
 */
namespace Fair.Game.Tests.Player;

/// <summary>
/// A player who does anything at any time, as the screens of the game do it. In the middle of it the game may read the player's state anew,
/// as it does at midnight: whatever is on its way then may neither get lost nor come twice.
/// </summary>
public sealed class AnyDays : IDisposable
{
    private const int DEEDS = 80;

    private readonly PlayerDays days = new();
    /// <summary>
    /// Steps are plain actions and are never mixed with a refresh; only deeds are.
    /// </summary>
    private readonly Dictionary<string, Action> steps;
    private readonly Dictionary<string, Func<Task>> deeds;
    /// <summary>
    /// All random choices come from here, so a seed repeats its walk; one more draw anywhere shifts
    /// every choice after it.
    /// </summary>
    private Random chance = new(0);

    public AnyDays()
    {
        // The hours are up to 400 in one case of four and up to 20 otherwise, so a walk can cross
        // a midnight as well as two whole weeks.
        steps = new()
        {
            ["a run"] = Run,
            ["some hours"] = () => days.Pass(chance.NextDouble() * (chance.Next(4) == 0 ? 400 : 20)),
            ["money"] = () => days.Give(Any([eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]), chance.Next(1, 10_000)),
            ["a unit"] = () => days.Give(2, Any(Units).Id, chance.Next(1, 20)),
            ["an artifact"] = () => days.Give(4, Any(Artifacts).Id, chance.Next(1, 60)),
        };
        // A deed may be refused, for want of money or because nothing is due. That is no failure
        // of the walk: game and server have to agree after a refusal too.
        deeds = new()
        {
            ["buys a unit"] = BuyUnit,
            ["raises a unit"] = RaiseUnit,
            ["raises an artifact"] = () => Hub.Artifact.LevelUpArtifact(Any(Artifacts).Id),
            ["draws an artifact"] = DrawArtifact,
            ["recruits"] = Recruit,
            ["buys in the shop"] = BuyInShop,
            ["buys at the till"] = () => Hub.Purchase.TryPurchase(Any(Table.ShopProductList.Values).StringId),
            ["fetches the quests"] = FetchQuests,
            ["fetches an achievement"] = FetchAchievement,
            ["fetches the pass"] = Hub.BattlePass.TryConfirmAllReward,
            ["fetches a level of the pass"] = () => Hub.BattlePass.ConfirmReward(Hub.BattlePass.GetBiggestCommonRewardWaveIndex() + 1, isUpgrade: false),
            ["fetches a wave's reward"] = FetchWave,
            ["looks through the album"] = FetchAlbum,
            ["fetches the day's goods"] = FetchCards,
            ["turns the wheel"] = Spin,
            ["walks the lucky track"] = () => Hub.Ranking.ClaimLuckyTrack(Any(Table.LuckyRankingReward.Values).Id),
            ["fetches the first gift"] = Hub.Purchase.ClaimFirstPayReward,
        };
    }

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static NollvikTableData Table => TableLoader.Table;

    private static List<UnitInfo> Units => [.. Table.UnitInfo.Values.Where(static row => row.isSpawnable)];

    private static IReadOnlyList<ArtifactInfo> Artifacts => Table.ArtifactInfo.GetUsableArtifacts();

    public void Dispose() => days.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhateverThePlayerDoesTheGameStaysInStep(int inSeed)
    {
        chance = new Random(inSeed);
        for (int i = 0; i < DEEDS; i++)
        {
            // Steps and deeds are drawn from one list, so each of the 22 names is equally likely.
            string name = Any([.. steps.Keys, .. deeds.Keys]);
            // Written before the move, so the output of a failed walk ends with the move that
            // broke it.
            TestContext.Current.TestOutputHelper?.WriteLine(name);
            if (steps.TryGetValue(name, out var step)) step();
            else
            {
                // In one case of three the refresh is started first and not awaited, so that it
                // can fall into the middle of the deed.
                var refresh = chance.Next(3) == 0 ? RefreshSoon() : Task.CompletedTask;
                days.Do(deeds[name]);
                // Waits for the refresh as well; otherwise its assertion would go unseen and the
                // comparison could run while the state is still being read.
                days.Do(() => refresh);
            }
            days.AssertInStep();
        }
    }

    /// <summary>
    /// A flow counts as interrupted only if it showed at least inPopup popups, so with 2 the flows
    /// with a single popup do not count.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhatAPopupShowsIsNeitherLostNorAddedTwiceWhenTheStateIsReadAnewUnderIt(int inPopup)
    {
        // Money, the wave pass and a run of 20 waves come first, so that the deeds find something
        // to buy and to fetch.
        foreach (var asset in (eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) days.Give(asset, 100_000);
        days.Do(() => Hub.Purchase.TryPurchase("shop_wave_pass_normal"));
        Hub.Battle.ResetStaminaLevel(2, isUpdate: true);
        days.Play(20);
        // Set only now, so that the preparations above are not interrupted.
        days.ReadsAnewUnder = inPopup;
        // Count does the work here: its predicate carries out each deed, and the whole table is
        // gone through twice.
        int read = deeds.Values.Concat(deeds.Values).Count(IsInterrupted);
        // Claims the first rewards one wave at a time: with 19 as the biggest key wave 20 is next,
        // with 20 the loop ends. Each claim must raise the key, or the loop would not end.
        while (Hub.Battle.GetBiggestRewardWaveKey(eBattleMode.NORMAL) + 1 is <= 20 and var next)
            if (IsInterrupted(() => Hub.Battle.ConfirmFirstReward(next, eBattleMode.NORMAL))) read++;
        // Without this the test would pass even if no popup had ever come up.
        Assert.True(read >= 2, $"only {read} flows were interrupted");

        bool IsInterrupted(Func<Task> inDeed)
        {
            days.Do(inDeed);
            int popups = days.PopupsSeen;
            days.AssertInStep();
            return popups >= inPopup;
        }
    }

    /// <summary>
    /// Zip ends with the shorter list, so an asset without an amount is dropped.
    /// </summary>
    private static Task Show(IEnumerable<eAssetType> inAssets, IEnumerable<int> inAmounts) =>
        Hub.Reward.ShowAssets([.. inAssets.Zip(inAmounts, static (asset, amount) => AssetRewardLocalData.Of(asset, amount))]);

    private static void Open(Dictionary<int, long>? inOffers) =>
        Hub.Trigger.ActivateTriggerProductsWithResponse(ContentsPartSystem.ConvertToETriggerTypeDict(inOffers));

    private static async Task FetchQuests()
    {
        // Replies are ignored here, since a quest that is not done may be refused; below, only a
        // chest that the server granted is shown.
        foreach (var quest in Table.DailyQuestInfo.Values) await QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = quest.Id });
        foreach (var chest in Table.DailyQuestRewardInfo.Values)
        {
            var reply = await QuestService.GetQuestReward(new Quest_GetQuestReward { tableId = chest.Id });
            if (reply.code == 0) await Show(chest.RewardIds, chest.RewardValues);
        }
    }

    private static async Task FetchCards()
    {
        foreach (var card in Table.SubscribeProductInfo.Values) await Hub.Subscribe.TryReceiveDailyReward(card.Id);
    }

    private async Task RefreshSoon()
    {
        // The delay, 0 to 399 ms, is drawn before the first await and so before the deed draws
        // anything, which keeps the order of draws the same for a seed.
        await Stage.Current.Waits.Milliseconds(chance.Next(400));
        Assert.True(await Hub.RefreshUser());
    }

    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and the index then throws.
    /// </summary>
    private T Any<T>(IReadOnlyList<T> inChoice) => inChoice[chance.Next(inChoice.Count)];

    private void Run()
    {
        // Comes before the start, so that the run does not fail for want of stamina.
        days.Give(eAssetType.STAMINA, 15);
        Hub.Battle.SetBattleMode(Any([eBattleMode.NORMAL, eBattleMode.HARD]));
        var boosts = Hub.Battle.Data.UserStaminaBoostData;
        Hub.Battle.ResetStaminaLevel(boosts.TodayBoostCount, isUpdate: true);
        if (boosts is { IsContentsOpen: true, TodayBoostCount: < 2 } && chance.Next(2) == 0) Hub.Battle.SetUpStaminaLevel(isUpdate: true);
        days.Play(chance.Next(1, 61), isWatchedRewardAd: chance.Next(2) == 0,
            new RunStatistics { LuckyRankingPoint = chance.Next(300), TotalSpinCount = chance.Next(400), NormalUnitCount = chance.Next(80), ClearChallengeIds = [1, 2] });
    }

    private async Task BuyUnit()
    {
        using var payment = Hub.Assets.Pay(eAssetType.CASH, GameControl.GameSetting.UnitBuyCost);
        int unit = Any(Units).Id;
        var reply = await UnitService.AddUnit(new Unit_AddUnit { targetUnitId = unit });
        if (reply.code != 0) return;
        // Reached only when the server agreed; on a refusal the using disposes of the payment
        // unsettled.
        payment!.Settle();
        Open(reply.GetData()!.updateTriggers);
        await Hub.Reward.ShowUnits([new UnitRewardLocalData(unit, 1)]);
    }

    private async Task RaiseUnit()
    {
        var unit = Any(Hub.Unit.Data.UserUnitList);
        await UnitService.LevelUpUnit(new Unit_LevelUpUnit { targetUnitId = unit.UnitId });
    }

    private async Task DrawArtifact()
    {
        using var payment = Hub.Assets.Pay(eAssetType.ARTIFACT_TOKEN, GameControl.LocalSheet.Pickup.ArtifactTokenCost);
        // Without enough tokens Pay gives null, and the draw is asked for as one for a video
        // instead.
        var reply = await ArtifactService.AddArtifact(new Artifact_AddArtifact { isAds = payment == null });
        if (reply.code != 0) return;
        payment?.Settle();
        var answer = reply.GetData()!;
        Open(answer.changeTriggers);
    }

    private async Task Recruit()
    {
        if (await Recruitment.Buy(Any([1, 10])) == null) return;
        Hub.Reward.ConfirmUnitReward(); // as at home
        // The waiting rewards are copied into a list of their own and shown before
        // ConfirmAssetReward books them.
        await ScenebaseSystem.CurrentScene!.Show(new AssetRewards([.. Hub.Reward.Data.UserRewardData.UnprocessedAssetReward]));
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
    }

    private async Task BuyInShop()
    {
        var entry = Any([.. Table.ShopInfo.Values.Where(static row => row.isUse && row.CostType != eShopCostType.IAP)]);
        // The cost depends on how often the entry was bought, so the same entry may be free once
        // and paid the next time.
        var cost = entry.NextCost(Hub.Shop.GetUserPurchaseData(entry.Id).PurchaseCount);
        bool isPaid = cost is eShopCostType.GOLD or eShopCostType.DIAMOND;
        using var payment = isPaid ? Hub.Assets.Pay(cost == eShopCostType.GOLD ? eAssetType.GOLD : eAssetType.CASH, entry.CostValue) : null;
        // Null has two meanings: for a paid entry the money is short and the purchase ends here,
        // for any other cost there is nothing to pay and it goes on.
        if (isPaid && payment == null) return;
        if (await Hub.Shop.BuyProductAsync(entry.StringId, cost, entry.Id)) payment?.Settle();
    }

    private async Task FetchAchievement()
    {
        var row = Any(Table.AchievementInfo.Values);
        if (await Hub.Quest.TryGetRewardAchievement(row.Id) == GameServerError.SUCCESS) await Show([row.RewardId], [row.RewardValue]);
    }

    private Task FetchWave()
    {
        var mode = Any([eBattleMode.NORMAL, eBattleMode.HARD]);
        // Asks either for the biggest wave already rewarded or for the one after it, so repeated
        // claims are tried too.
        return Hub.Battle.ConfirmFirstReward(Hub.Battle.GetBiggestRewardWaveKey(mode) + chance.Next(2), mode);
    }

    private async Task FetchAlbum()
    {
        foreach (int monster in Hub.MonsterCollection.NormalMonsterCollection[chance.Next(6)])
            await Hub.MonsterCollection.ConfirmReward(monster);
    }

    private async Task Spin()
    {
        var cost = Any(Table.SpinWheelCost.Values);
        // Fetched before the spin, because PrizesOf is given the wheel together with what was won.
        if (await Hub.RotateEvent.GetSpinWheelData() is not { } wheel) return;
        var reply = await RotateEventService.SpinWheel(new RotateEvent_SpinWheel { spinRatio = cost.RatioValue });
        if (reply.code != 0) return;
        // The server answers with positions in the roulette table, not ids. Values of 2 and 3 at a
        // ratio of 10 would make 50.
        int won = reply.GetData()!.selectedIndices!.Sum(static i => Table.SpinWheelRoulette.Values[i].RewardValue) * cost.RatioValue;
        if (Hub.RotateEvent.PrizesOf(wheel, won) is { Count: > 0 } prizes) await Hub.Reward.ShowAssets(prizes);
    }
}
