/*
 * Moves the server's clock forwards and back, and checks that daily limits, the battle pass, the
 * subscription card and the weekly ranking prizes come out right. Pass shifts the clock, and the
 * next request makes the server act on the new time, which is why a Role_RefreshUser often
 * follows. Purchases and claims go through Ask, and the tests then read the refreshed Role or the
 * mail. The checks depend on the hours adding up, so a changed Pass shifts those that follow.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class ClockTests : Visitor
{
    [Fact]
    public async Task NothingStaysShutAfterAClockThatWasAheadIsSetRight()
    {
        await Play(12); // Opens the events
        // What follows leaves its marks a month ahead: a card, a free artifact, a battle and a
        // shop refresh.
        Pass(inDays: 30);
        await Ask(Pay("shop_daily_diamond"));
        await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(new Artifact_AddArtifact { isAds = true });
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        await Ask(new Shop_RefreshDailyShop { isAd = true });

        Pass(inDays: -30);
        await Ask(new Role_RefreshUser());
        var (today, stamina) = (Server.Clock.Today, Role.asset.stamina);
        // Times that lay in the future must be pulled back to the present day, or daily things
        // would stay shut for a month.
        Assert.Equal((today, Server.Clock.Tomorrow, Server.Clock.Tomorrow), (Role.lastResetTime, Role.dailyQuest.targetTimeTick, Role.shop.updateTimeTicks));
        Assert.Equal([0, 0], Role.shop.dailyRefreshCount);
        Assert.InRange(Role.battlePass.updateTimeTicks, today, today + 14 * FairClock.DAY_SECONDS);
        // Bought 30 days ahead and good for 30 days, the card ends 60 days from the corrected
        // today.
        Assert.Equal(today + 60 * FairClock.DAY_SECONDS, Assert.Single(Role.subscribe.userSubscribeRecords).subscriptionExpireTick);
        await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(new Artifact_AddArtifact { isAds = true });
        Pass(inMinutes: 11);
        Assert.Equal(stamina + 1, (await Ask(new Role_RefreshUser())).role!.asset.stamina);

        await Play(20);
        Pass(inDays: 7);
        await Ask(new Rank_RefreshLastReward());
        Assert.Contains((await Ask(new Mail_List())).list!, mail => mail.category == 0 && mail.attachments.Exists(gift => gift.id == "21"));

        // Claims are counted here, not days: one was made ahead, one after the correction, and 28
        // in this loop, 30 together. The next is refused although the expiry tick, 60 days off,
        // has not been reached.
        for (int claimed = 2; claimed < 30; claimed++)
        {
            await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
            Pass(inDays: 1);
        }
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(Pay("shop_daily_diamond"));
    }

    /// <summary>The season ends in four hours. Whatever the clock shows for one start, the next one leads back to it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    [InlineData(30 * 365 * 24)]
    [InlineData(-15 * 24)]
    [InlineData(-25 * 365 * 24)]
    public async Task AWrongClockTakesNothingThatWasPaidFor(int hoursAhead)
    {
        await Ask(Pay("shop_battle_pass"));
        // With the four hours passed further down, this makes 13 days and 12 hours, the end of the
        // season.
        Pass(inDays: 13, inHours: 8);
        await Ask(Pay("shop_daily_diamond"));
        await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await GetAsset(eAssetType.PASS_EXP, 100);
        // Noted before the wrong start, since neither end may move because of it.
        var (seasonEnd, cardEnd) = (Role.battlePass.updateTimeTicks, Role.subscribe.userSubscribeRecords.Single().subscriptionExpireTick);

        await StartOnce(hoursAhead);
        Assert.Equal((true, seasonEnd), (Role.battlePass.isUpgrade, Role.battlePass.updateTimeTicks));

        Pass(inHours: 4);
        await Ask(new Role_RefreshUser());
        Assert.Equal((false, 0, seasonEnd + 14 * FairClock.DAY_SECONDS), (Role.battlePass.isUpgrade, Role.battlePass.passExp, Role.battlePass.updateTimeTicks));
        // The letter with the lowest id holds what the paid pass still owed. The gifts are sorted
        // by id to make the text comparable.
        Assert.Equal("11:1280 12:12 21:20 22:12", string.Join(' ', (await Letters()).MinBy(static letter => letter.id)!.attachments.OrderBy(static gift => gift.id).Select(static gift => $"{gift.id}:{gift.num}")));
        // Together with the claim made on the day of purchase these 29 make 30. The card was
        // bought on day 13, the season ended at the start of day 14, and 29 days later it is day
        // 43, which is 13 + 30.
        for (int day = 1; day < 30; day++)
        {
            await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
            Pass(inDays: 1);
        }
        Assert.Equal(cardEnd, Server.Clock.Today);
        await Refused(GameServerError.SHOP_NOT_PURCHASE, new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(Pay("shop_daily_diamond"));
    }

    [Fact]
    public async Task APassBoughtWhileTheClockIsAheadIsThereAtOnceAndInItsOwnSeason()
    {
        Pass(inDays: 14);
        await Ask(Pay("shop_battle_pass"));
        Pass(inDays: -14);
        // Paid at once, still paid in the season it was bought in 14 days ahead, and over in the
        // one after that.
        foreach (bool isPaid in (bool[])[true, true, false])
        {
            await Ask(new Role_RefreshUser());
            Assert.Equal(isPaid, Role.battlePass.isUpgrade);
            Pass(inDays: 14);
        }
    }

    /// <summary>The wrong start comes four hours before the week ends, or after.</summary>
    [Theory]
    [InlineData(-4, 0)]
    [InlineData(-4, 8)]
    [InlineData(-4, -25 * 365 * 24)]
    [InlineData(4, -25 * 365 * 24)]
    public async Task AWeekIsPaidOnceWhateverTheClockShowed(int hoursAfterWeek, int hoursAhead)
    {
        await Play(50);
        // The week ends 4 days and 12 hours after the start, so -4 stops short of it and 4 lies
        // past it.
        Pass(inDays: 4, inHours: 12 + hoursAfterWeek);
        await StartOnce(hoursAhead);
        // A second result in the same week, after the wrong start, must not bring a second prize.
        if (hoursAfterWeek < 0) await Play(60);
        for (int weeks = 1; weeks < 3; weeks++)
        {
            Pass(inHours: 4);
            await Ask(new Role_RefreshUser());
            // Two boards give two letters a week: 2 in the first round, 4 in the second.
            Assert.Equal(2 * weeks, (await Letters()).Count(static letter => letter.title.Contains("ranking", StringComparison.Ordinal))); // of two boards
            await Play(60);
            Pass(inDays: 7);
        }
    }

    private static Shop_BuyProduct Pay(string inProduct) => new() { shopStringId = inProduct, usingCostType = (int)eShopCostType.IAP };

    /// <summary>The game is started with a wrong clock, which is set right before the next start.</summary>
    private async Task StartOnce(int inHoursAhead)
    {
        Pass(inHours: inHoursAhead);
        // The server has to be asked while the clock is wrong, otherwise it would not notice the
        // detour.
        await Ask(new Role_RefreshUser());
        Pass(inHours: -inHoursAhead);
        await Ask(new Role_RefreshUser());
    }

    private async Task<List<UMailUserMail>> Letters() => [.. (await Ask(new Mail_List())).list!.Where(static mail => mail.category == 0)];
}
