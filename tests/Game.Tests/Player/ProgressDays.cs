/*
 * Plays days of progress against the server of PlayerDays and checks that rewards are paid once
 * and that what belongs to a day or a season starts again. A test earns progress with Play, claims
 * through the hub or straight through a service, and turns the clock with Pass. AssertInStep then
 * compares the game's state with a freshly fetched role, so a sum booked on one side alone fails
 * the test.
 */
namespace Fair.Game.Tests.Player;

/// <summary>The pass, the quests of the day, the achievements and the album.</summary>
public sealed class ProgressDays : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void ThePassPaysLevelByLevelAndAllAtOnceAndBeginsAnewAfterTwoWeeks()
    {
        days.Play(25);
        Assert.True(Hub.BattlePass.HasRewardAbleToBuy());
        Assert.True(days.Do(() => Hub.BattlePass.ConfirmReward(1, isUpgrade: false)));
        Assert.False(days.Do(() => Hub.BattlePass.ConfirmReward(1, isUpgrade: false)));
        days.AssertInStep();

        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_battle_pass")));
        Assert.True(Hub.BattlePass.Data.UserBattlePassData.IsUpgrade);
        // Level 1 was already claimed on the common side, so this takes what is left, including
        // what the purchase has opened. A second call finds nothing and answers false.
        Assert.True(days.Do(Hub.BattlePass.TryConfirmAllReward));
        Assert.False(Hub.BattlePass.HasRewardAbleToBuy());
        Assert.False(days.Do(Hub.BattlePass.TryConfirmAllReward));
        days.AssertInStep();

        // Pass moves both clocks by 336 hours in one leap and refreshes the user once, not once
        // for each midnight in between.
        days.Pass(14 * 24);
        days.Do(Hub.BattlePass.CheckDailyUpdate);
        var pass = Hub.BattlePass.Data.UserBattlePassData;
        Assert.Equal((0, false, 0), (pass.PassExp, pass.IsUpgrade, Hub.BattlePass.GetBiggestCommonRewardWaveIndex()));
        days.AssertInStep();
    }

    [Fact]
    public void QuestsFillTheBarOfTheDayAndMidnightEmptiesIt()
    {
        Assert.Equal((1, false), Hub.Quest.GetQuestSlotValue(1)); // for coming
        for (int i = 0; i < 3; i++) days.Play(10, inRun: new RunStatistics { NormalUnitCount = 40 });
        var quests = TableLoader.Table.DailyQuestInfo.Values;
        int[] done = [.. quests.Where(static row => Hub.Quest.GetQuestSlotValue(row.Id).Value >= row.QuestValue).Select(static row => row.Id)];
        Assert.True(done.Length >= 3);
        // Each finished quest adds 10 points when it is claimed, so three quests make 30. Reaching
        // the goal alone does not fill the bar.
        foreach (int quest in done) Assert.Equal(0, days.Do(() => QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = quest })).code);
        Assert.Equal(done.Length * 10, Hub.Quest.GetTotalPoint);
        days.AssertInStep();

        var chest = TableLoader.Table.DailyQuestRewardInfo.Values[0];
        // The value fetched here is live: the same object reads 0 now, the chest's TargetPoint
        // after the claim and 0 again after midnight.
        Assert.True(Hub.Quest.TryGetQuestReactiveRedDot(chest.StringId, out var value) && value.Value == 0);
        Assert.Equal(0, days.Do(() => QuestService.GetQuestReward(new Quest_GetQuestReward { tableId = chest.Id })).code);
        days.Do(() => Hub.Reward.ShowAssets([AssetRewardLocalData.Of(chest.RewardIds[0], chest.RewardValues[0])]));
        Assert.Equal(chest.TargetPoint, value.Value);
        days.AssertInStep();

        days.Pass(24);
        Assert.Equal((0, 0, 0), (Hub.Quest.GetTotalPoint, Hub.Quest.GetQuestRewardId.Count, value.Value));
        days.AssertInStep();
    }

    /// <summary>The game holds a claim against a day that is over at the server.</summary>
    [Fact]
    public void AClaimAfterMidnightBeginsTheNewDay()
    {
        // Only the server's clock moves, from Monday noon to half past midnight on Tuesday, 8
        // January 2030, while the game still counts Monday. The claim is refused, and the game
        // takes over the new day, whose end is midnight at the start of 9 January.
        days.Server.Game.Clock.Offset += TimeSpan.FromHours(12.5);
        var reply = days.Do(() => QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = 1 }));
        Assert.Equal((int)GameServerError.QUEST_RESET_BEFORE_SET, reply.code);
        Assert.Equal(new DateTime(2030, 1, 9), Hub.Quest.GetTargetTime);
    }

    [Fact]
    public void AnAchievementPaysOnce()
    {
        days.Play(12);
        const int TEN_WAVES = 101;
        var row = TableLoader.Table.AchievementInfo.GetData(TEN_WAVES)!;
        int cash = Hub.Assets.Data.AssetData.Cash;
        Assert.True(Hub.Quest.TryGetAchievementReactiveRedDot(TEN_WAVES, out var progress));
        Assert.Equal(row.RequiredPoint, progress.Value);
        Assert.Equal(GameServerError.SUCCESS, days.Do(() => Hub.Quest.TryGetRewardAchievement(TEN_WAVES)));
        Assert.Equal(GameServerError.ACHIEVEMENT_REWARD_ALREADY_REWARDED, days.Do(() => Hub.Quest.TryGetRewardAchievement(TEN_WAVES)));
        Assert.Equal(GameServerError.ACHIEVEMENT_POINT_NOT_ENOUGH, days.Do(() => Hub.Quest.TryGetRewardAchievement(104)));
        // Three claims were tried and one was granted, so the cash grows by a single RewardValue.
        Assert.Equal(cash + row.RewardValue, Hub.Assets.Data.AssetData.Cash);
        days.AssertInStep();
    }

    [Fact]
    public void TheAlbumPaysForMeetingAndForBeatingMonsters()
    {
        var album = Hub.MonsterCollection;
        Assert.Equal((6, 6, 1), (album.NormalMonsterCollection.Count, album.HardMonsterCollection.Count, album.ChallengeMonsterCollection.Count));
        for (int i = 0; i < 3; i++) days.Play(20);
        // First throws if no monster of the first group has a reward ready, so the three runs
        // above have to bring at least one that far.
        int monster = Hub.MonsterCollection.NormalMonsterCollection[0].First(Hub.MonsterCollection.AbleToGetReward);
        int claims = 0;
        // A claim pays one stage, and the same monster may have several waiting, so the loop goes
        // on until none is left.
        for (; Hub.MonsterCollection.AbleToGetReward(monster); claims++)
        {
            Assert.True(days.Do(() => Hub.MonsterCollection.ConfirmReward(monster)));
        }
        Assert.True(claims > 1);
        Assert.False(days.Do(() => Hub.MonsterCollection.ConfirmReward(monster)));
        // Goes past the hub straight to the service, to show that the server refuses the claim too
        // and does not rely on the game's own check.
        Assert.NotEqual(0, days.Do(() => MonsterCollectionService.ConfirmReward(new MonsterCollection_ConfirmReward { monsterId = monster })).code);
        days.AssertInStep();
    }
}
