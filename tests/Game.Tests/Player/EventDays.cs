/*
 * Takes a player through the timed events and the rankings by playing runs and moving time with
 * days.Pass, then checks what the game shows and that the server agrees. The test class is built
 * anew for each test, so every test starts with its own PlayerDays. The tests of boards stand
 * apart: one feeds RowsOf with made-up rows, the other asks the server.
 */
namespace Fair.Game.Tests.Player;

/// <summary>The race, the wheel and the lucky track.</summary>
public sealed class EventDays : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void TheRaceGoesOnTheSameForGameAndServerAndTheWheelFollows()
    {
        // There is no race until the first run has been played.
        Assert.Null(days.Do(Hub.RotateEvent.GetLuckyRunData));
        days.Play(12);
        Assert.Equal(1, SPlayerPrefs.GetInt(nameof(PlayerPrefDefines.LUCKY_RUN_INVITE)));
        var race = days.Do(Hub.RotateEvent.GetLuckyRunData)!;
        // Five take part, and the player stands at 0: the 12 waves that opened the race do not
        // count in it.
        Assert.Equal((5, 0), (race.AllUserData.Count, race.MyData!.Wave));
        // Uneven steps, 7.8 hours in all, so the game computes the race at moments the server
        // never saw.
        foreach (double hours in (double[])[0.3, 0.4, 5, 0.1, 2])
        {
            days.Pass(hours);
            days.Do(Hub.RotateEvent.RefreshAll); // the game looks, the server does not hear of it
        }
        days.AssertInStep();
        days.Play(15);
        Assert.Equal(15, days.Do(Hub.RotateEvent.GetLuckyRunData)!.MyData!.Wave);
        days.AssertInStep();

        // Passes the end of the race, after which its invitation is withdrawn and that of the
        // wheel appears.
        days.Pass(72);
        Assert.Null(days.Do(Hub.RotateEvent.GetLuckyRunData));
        Assert.Equal(0, SPlayerPrefs.GetInt(nameof(PlayerPrefDefines.LUCKY_RUN_INVITE)));
        Assert.Equal(1, SPlayerPrefs.GetInt(nameof(PlayerPrefDefines.SPIN_WHEEL_INVITE)));
        // Earns the points that the spins below use up.
        for (int i = 0; i < 5; i++) days.Play(60);
        days.AssertInStep();
        for (int i = 0; i < 30; i++) Spin();
        Assert.True(days.Do(Hub.RotateEvent.GetSpinWheelData)!.LastRewardedId > 0);
        days.AssertInStep();
    }

    [Fact]
    public void ARunThatOutlastsTheRaceCountsForTheWheel()
    {
        days.Play(12);
        // The run starts at 71.9 hours, inside the race, and ends at 72.1, after it; its 10 waves
        // must then appear as 200 points of the wheel.
        days.Pass(71.9);
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        days.Pass(0.2);
        Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(10, 600, false, new RunStatistics())).Code);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Assert.Equal(200, days.Do(Hub.RotateEvent.GetSpinWheelData)!.SpinPoint);
        days.AssertInStep();
    }

    [Fact]
    public void TheLuckyTrackIsClaimedStepByStepAndBeginsAnewEachDay()
    {
        // Far more points than the first step asks for.
        days.Play(12, inRun: new RunStatistics { LuckyRankingPoint = 100_000, TotalSpinCount = 2000 });
        Assert.True(Hub.Ranking.TryGetLuckyRanking(out int point, out int level) && point > 0);
        Assert.Equal(1, level);
        var reply = days.Do(() => RankService.GetLuckyRankReward(new Rank_GetLuckyRankReward { rankLevel = 1 }));
        Assert.Equal(0, reply.code);
        var prize = TableLoader.Table.LuckyRankingReward.GetData(1)!;
        days.Do(() => Hub.Reward.ShowAssets([AssetRewardLocalData.Of(prize.Reward, prize.RewardValue)]));
        // Claiming moves the level from 1 to 2 and leaves the points as they were.
        Assert.True(Hub.Ranking.TryGetLuckyRanking(out int left, out level) && (left, level) == (point, 2));
        days.AssertInStep();
        days.Pass(24);
        Assert.True(Hub.Ranking.TryGetLuckyRanking(out left, out level) && (left, level) == (0, 1));
        days.AssertInStep();
    }

    [Fact]
    public void TheWeeksPlaceIsPaidByMail()
    {
        days.Play(30);
        days.Play(30);
        days.Pass(7 * 24);
        Assert.True(days.Do(MailManager.LoadMail) && MailManager.HasAnyMailReward);
        // Gold and cash are added up below, so the test does not depend on which of them the mail
        // brings.
        int gold = Hub.Assets.Data.AssetData.Gold, cash = Hub.Assets.Data.AssetData.Cash;
        Assert.True(days.Do(() => MailManager.ReceiveAll(eMailType.Mail, ShowAnimation: true)));
        Assert.True(Hub.Assets.Data.AssetData.Gold + Hub.Assets.Data.AssetData.Cash > gold + cash);
        days.AssertInStep();
        Assert.True(days.Do(() => MailManager.DeleteAll(eMailType.Mail)));
        Assert.Empty(MailManager.MailList);
    }

    /// <summary>As the screen of the wheel does it.</summary>
    private void Spin()
    {
        var cost = TableLoader.Table.SpinWheelCost.Values[0];
        var wheel = days.Do(Hub.RotateEvent.GetSpinWheelData)!;
        var reply = days.Do(() => RotateEventService.SpinWheel(new RotateEvent_SpinWheel { spinRatio = cost.RatioValue }));
        // A refused spin ends quietly, so 30 calls may be fewer than 30 spins.
        if (reply.code != 0) return;
        int won = reply.GetData()!.selectedIndices!.Sum(static i => TableLoader.Table.SpinWheelRoulette.Values[i].RewardValue) * cost.RatioValue;
        days.Do(() => Hub.Reward.ShowAssets(Hub.RotateEvent.PrizesOf(wheel, won)));
    }

    /// <summary>
    /// Three rows are filled up to ten and the player's own makes 11; 150 rows are not cut and make
    /// 151. Without a rank no row is added, and the last one is a filler with the id 0.
    /// </summary>
    [Theory]
    [InlineData(0, false, 10)]
    [InlineData(3, true, 11)]
    [InlineData(10, true, 11)]
    [InlineData(150, true, 151)]
    public void ABoardHasTenRowsAtLeastAndThePlayerLast(int inRows, bool isRanked, int inShown)
    {
        // Given in falling order, so that RowsOf has to sort them; the case of 150 checks it.
        var rows = Enumerable.Range(1, inRows).Reverse().Select(static rank => new GDRankingData { rank = rank, players = { roleId = rank } }).ToList();
        var board = RankingManager.RowsOf(new Rank_ScoreListR { rankList = rows, myRank = isRanked ? new GDRankingData { rank = 7, players = { roleId = 99 } } : null }, 111);
        Assert.Equal((inShown, isRanked ? "99" : "0"), (board.Count, board[^1].userId));
        if (inRows == 150) Assert.Equal(Enumerable.Range(1, 150), board.SkipLast(1).Select(static row => row.rank));
    }

    [Fact]
    public void TheBoardOfTheServerNamesThePlayer()
    {
        days.Play(20);
        var board = days.Do(() => RankingManager.GetRankList(eRankingType.SPEED_RANKING, 111))!;
        Assert.Equal((112, Hub.Account.Data.AccountData.UserNickname), (board.Count, board[^1].userName));
        // FindIndex stops at the first row with the player's id, so the rank in the last row must
        // equal that place, counted from 1.
        Assert.Equal(board[^1].rank, board.FindIndex(row => row.userId == board[^1].userId) + 1);
    }
}
