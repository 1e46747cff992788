/*
 * Checks the rotating events, the lucky track and the ranking boards by playing runs, moving the
 * clock and comparing the answers with Role. Race and Wheel read the current event out of Role, so
 * they show the state after the latest answer. Prizes collects the gifts in the mail, by which
 * unclaimed event prizes and ranking places are paid. Many checks hang on how much time has gone
 * by, since events turn after three days, the lucky track ends with the day and boards close with
 * the week.
 */
using Fair.Protocol;
using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class EventTests : Visitor
{
    /// <summary>
    /// Null while the race is not running. Read anew from Role at each use, so it must not be held
    /// across a request.
    /// </summary>
    private UserLuckyRunData? Race => Event<UserLuckyRunData>(1);

    private SpinWheelData? Wheel => Event<SpinWheelData>(2);

    [Fact]
    public async Task RaceAndWheelTakeTurns()
    {
        await Ask(new RotateEvent_RefreshAll());
        // A new player sees neither event; the run of 12 waves below opens them.
        Assert.Equal((null, null), (Race, Wheel));
        await Play(12);
        Assert.NotNull((await Ask(new RotateEvent_RefreshAll())).serverData!.rotateEventData[1]);
        // Turns 0 and 2 belong to the race, 1 and 3 to the wheel. The wheel has come twice by the
        // end, which is the count of 2 checked below.
        for (int turn = 0; turn < 4; turn++)
        {
            Assert.Equal((turn % 2 == 0, turn % 2 == 1), (Race != null, Wheel != null));
            // Three days and one hour, just past the end of a turn.
            Pass(inHours: 73);
            await Ask(new RotateEvent_RefreshAll());
        }
        Assert.Equal(2, Role.rotateEvent.tavoraCount);
    }

    [Fact]
    public async Task WhoeverRunsHomeFirstGetsThePrizeOnce()
    {
        await Play(12);
        await Refused(GameServerError.ROTATE_EVENT_RUN_NOT_ENOUGH_RANK, new RotateEvent_SetLuckyReward());
        for (int run = 0; run < 9; run++) await Play(60);
        // Nine runs of 60 waves would make 540, but the track ends at 500.
        Assert.Equal((500, 1), (Race!.MyData!.Wave, Race.MyData.ConfirmRank));
        int cash = Role.asset.cash;
        await Ask(new RotateEvent_SetLuckyReward());
        Assert.Equal(cash + 60, Role.asset.cash);
        await Refused(GameServerError.PURCHASE_ALREADY_REWARDED, new RotateEvent_SetLuckyReward());
        // Past the end of the race. A prize already taken must not come by mail as well.
        Pass(inDays: 4);
        Assert.DoesNotContain((await Ask(new Mail_List())).list!, mail => mail.category == 0);
    }

    [Fact]
    public async Task APrizeLeftBehindComesByMail()
    {
        await Play(12);
        await Ask(new RotateEvent_RefreshAll());
        for (int run = 0; run < 9; run++) await Play(60);
        // The race ends with its prize unclaimed, and the refresh below makes the server settle
        // it.
        Pass(inDays: 3, inHours: 1);
        await Ask(new RotateEvent_RefreshAll());
        // By now the race is no longer the running event, so a direct claim comes too late.
        await Refused(GameServerError.ROTATE_EVENT_INVALID_TYPE, new RotateEvent_SetLuckyReward());
        var mail = Assert.Single((await Ask(new Mail_List())).list!, mail => mail.category == 0);
        // The first gift is the same 60 that a direct claim adds to the cash.
        Assert.Equal(["10:60", "21:20", "22:5"], mail.attachments.Select(gift => $"{gift.id}:{gift.num}"));
    }

    [Fact]
    public async Task TheWheelCostsPointsAndPaysEachTierOnce()
    {
        await Refused(GameServerError.ROTATE_EVENT_NONE_SPIN_WHEEL, new RotateEvent_SpinWheel { spinRatio = 1 });
        await Play(12);
        await Ask(new RotateEvent_RefreshAll());
        Pass(inHours: 73);
        await Play(60);
        Assert.Equal(1200, Wheel!.spinPoint);
        // Ratio 2 costs 400 points further down. At that price ratio 10 would take 2000, more than
        // the 1200 at hand.
        await Refused(GameServerError.ROTATE_EVENT_SPIN_NOT_ENOUGH_COST, new RotateEvent_SpinWheel { spinRatio = 10 });
        foreach (int ratio in (int[])[0, -1, 3, int.MaxValue, int.MinValue])
            await Refused(GameServerError.COMMON_TABLE_ERROR, new RotateEvent_SpinWheel { spinRatio = ratio });

        // Enough points to spin until the last tier, so that the loop ends by the tiers and not
        // for want of points.
        await GetAsset(eAssetType.TAVORA_POINT, 1_000_000);
        var (slices, tiers) = (Server.Server.Game.Tables.SpinWheelRoulette.Values, Server.Server.Game.Tables.SpinWheelReward.Values);
        var (gained, points) = (0, Wheel!.spinPoint);
        int goldBefore = Role.asset.gold;
        while (Wheel!.lastRewardedId < tiers.Count)
        {
            var landed = (await Ask(new RotateEvent_SpinWheel { spinRatio = 2 })).selectedIndices!;
            // One spin may land several times: a slice that grants one more leads to the next, so
            // just the last may be of another kind.
            Assert.All(landed.SkipLast(1), i => Assert.True(slices[i].IsOneMore));
            // Ratio 2 doubles the value of each slice landed on.
            gained += 2 * landed.Sum(i => slices[i].RewardValue);
            // The expected balance falls by 400 inside the assertion. A spin has one price,
            // however many slices it lands on.
            Assert.Equal(points -= 400, Wheel!.spinPoint);
            // Reaching a tier takes its requirement out of the gauge, so what remains is the total
            // gained less the tiers already paid.
            Assert.Equal(gained - tiers.Take(Wheel.lastRewardedId).Sum(tier => tier.RequireValue), Wheel.gaugePoint);
        }
        // The gold of the tiers added up, 3100, which shows that none paid twice.
        Assert.Equal(300 + 500 + 800 + 1500, Role.asset.gold - goldBefore);
        await Refused(GameServerError.ROTATE_EVENT_SPIN_ALREADY_REWARDED_MAX, new RotateEvent_SpinWheel { spinRatio = 1 });
    }

    [Fact]
    public async Task TheLuckyTrackIsClaimedUpToALevelAndEndsWithTheDay()
    {
        await Play(10, inChange: result => (result.totalSpinCount, result.luckyPoint) = (100, 460));
        // Pairs of a level and the code that must refuse it: too high for the points, below the
        // first level, or not in the table.
        foreach (var (level, code) in ((int, int)[])[(4, 6005), (0, 6002), (-1, 6002), (99, 1002)])
            await Refused(code, new Rank_GetLuckyRankReward { rankLevel = level });
        var (gold, tokens) = (Role.asset.gold, Role.asset.pickupToken);
        Assert.Equal(Server.Clock.Today, (await Ask(new Rank_GetLuckyRankReward { rankLevel = 3 })).lastRankUpdatedTicks);
        // One claim for level 3 covers the levels below it too. lastLuckyRank then holds the next
        // level to claim, 4, and starts again from 1 on the following day.
        Assert.Equal((gold + 250, tokens + 1, 4), (Role.asset.gold, Role.asset.pickupToken, Role.ranking.luckyRanking.lastLuckyRank));
        await Refused(GameServerError.RANK_ALREADY_REACHED_LUCKY_RANK, new Rank_GetLuckyRankReward { rankLevel = 3 });
        // Thirteen hours lead past midnight, which clears the points.
        Pass(inHours: 13);
        await Refused(GameServerError.RANK_LUCKY_RANK_NOT_ENOUGH_POINT, new Rank_GetLuckyRankReward { rankLevel = 1 });
        Assert.Equal((0, 1), (Role.ranking.luckyRanking.luckyPoint, Role.ranking.luckyRanking.lastLuckyRank));
    }

    [Fact]
    public async Task APlaceOnABoardIsPaidByMailWhenItsWeekIsOver()
    {
        foreach (var board in Enum.GetValues<EMRankingType>())
        {
            var answer = await Ask(new Rank_ScoreList { rankType = board });
            // The board is filled before the player has a score: 110 different names, and rank 0
            // for a player without a place.
            Assert.Equal((110, 0), (answer.rankList!.DistinctBy(row => row.players.nickname).Count(), answer.myRank!.rank));
            // Asking again must give the same board to the letter, so its rows may not be drawn
            // afresh for each request.
            Assert.Equal(QevUtils.O2J(answer), QevUtils.O2J(await Ask(new Rank_ScoreList { rankType = board })));
        }
        await Play(60);
        await Play(60, eBattleMode.HARD);
        var mine = (await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking })).myRank!;
        Assert.Equal((1, 60, Client.Role), (mine.rank, mine.wave, mine.players.roleId));
        var conqueror = (await Ask(new Rank_ScoreList { rankType = EMRankingType.conquerorRanking })).myRank!;
        Assert.True(conqueror is { score: 1, rank: > 50 });

        Pass(inDays: 4); // Sunday
        // The week is not over yet, so nothing has been paid.
        Assert.Empty(await Prizes());
        Pass(inDays: 1);
        await Ask(new Rank_RefreshLastReward());
        Assert.Equal(["10:500", "21:50", "10:750", "21:75"], (await Prizes()).Take(4));
        // Four letters, one for each board named below, with two gifts apiece.
        Assert.Equal(8, (await Prizes()).Count);
        var letters = (await Ask(new Mail_List())).list!.Where(static mail => mail.category == 0);
        Assert.Equal(["Conqueror ranking", "Hard conqueror ranking", "Hard speed ranking", "Speed ranking"], letters.Select(mail => Server.Server.Game.Text(mail.title, "en")).Order());
        // The new week starts without a place for the player, while isLast still shows the place
        // that was paid.
        Assert.Equal((0, 1), ((await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking })).myRank!.rank,
            (await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking, isLast = true })).myRank!.rank));
        Pass(inDays: 7);
        await Ask(new Rank_RefreshLastReward());
        // A week without a run adds no letters; the 8 gifts are those of the week before.
        Assert.Equal(8, (await Prizes()).Count);
    }

    [Fact]
    public async Task PlayersOfOneServerMeetOnItsBoards()
    {
        using var bee = await Friend("bee", 12);
        using var ant = await Friend("ant", 40);
        await Play(30);
        var board = await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking });
        // Rows of real players have a role id above 0, which sets them apart from the rows that
        // fill the board.
        var players = board.rankList!.Where(row => row.players.roleId > 0).ToList();
        // The higher wave stands first. The bee with its 12 waves does not appear in the list.
        Assert.Equal([(ant.Role, 40), (Client.Role, 30)], players.Select(row => (row.players.roleId, row.wave)));
        Assert.Equal((players[1].rank, 111), (board.myRank!.rank, board.rankList!.Count));
        // Sorted by score, the ranks must run from 1 to 111 without gaps or repeats.
        Assert.Equal(board.rankList.OrderByDescending(row => row.score).Select(row => row.rank), Enumerable.Range(1, 111));

        // Renamed after the run was sent in. Last week's board must show the new name, not the one
        // the run was played under.
        await ant.Ask(new Role_ChangeNickName { targetNickName = "Antonia" });
        Pass(inDays: 7);
        board = await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking, isLast = true });
        Assert.Equal("Antonia", board.rankList!.Find(row => row.players.roleId == ant.Role)!.players.nickname);
    }

    /// <summary>Half an hour between two fights costs no place. An older game tells only how long it all took.</summary>
    [Theory]
    [InlineData(9000, 1800, 9000)]
    [InlineData(int.MaxValue, 1800, 9999)]
    [InlineData(0, 1800, 4999)]
    public async Task OnlyFightsCountOnABoardOfSpeed(int timePoint, int playTime, int points)
    {
        await Play(30, inChange: result => (result.timePoint, result.playTime) = (timePoint, playTime));
        // Thirty waves make 300,000, and the time adds at most 9999 here, so speed cannot outweigh
        // a wave. A timePoint of 0 falls back on playTime, where 1800 gives 4999.
        Assert.Equal(300_000 + points, (await Ask(new Rank_ScoreList { rankType = EMRankingType.speedRanking })).myRank!.score);
    }

    /// <summary>
    /// Enters another player and reports a result for it directly, 30 of playTime for each wave, so
    /// 12 waves take 360. The caller disposes of the client.
    /// </summary>
    private async Task<ServerKit.RawClient> Friend(string inName, int inWave)
    {
        var friend = await ServerKit.RawClient.Enter(Server.Url, inName);
        Assert.Equal(0, (await friend.Ask(new Battle_SetBattleResult { battleMode = 1, clearWave = inWave, playTime = 30 * inWave })).Reply.code);
        return friend;
    }

    /// <summary>
    /// A kind that is not in the dictionary comes out as null, on which Race and Wheel rely.
    /// </summary>
    private T? Event<T>(int inKind) where T : class => QevUtils.Q2O<T>(Role.rotateEvent.rotateEventData.GetValueOrDefault(inKind));

    /// <summary>
    /// Gifts of the letters in category 0 as "id:number", in the order in which the mail lists
    /// them.
    /// </summary>
    private async Task<List<string>> Prizes() =>
        [.. (await Ask(new Mail_List { category = [0] })).list!
            .SelectMany(mail => mail.attachments).Select(gift => $"{gift.id}:{gift.num}")];
}
