using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class ClockTests : Visitor
{
    [Fact]
    public async Task NothingStaysShutAfterAClockThatWasAheadIsSetRight()
    {
        await Play(12); // Opens the events
        Pass(inDays: 30);
        await Ask(new Shop_BuyProduct { shopStringId = "shop_daily_diamond", usingCostType = (int)eShopCostType.IAP });
        await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(new Artifact_AddArtifact { isAds = true });
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        await Ask(new Shop_RefreshDailyShop { isAd = true });

        Pass(inDays: -30);
        await Ask(new Role_RefreshUser());
        var (today, stamina) = (Server.Clock.Today, Role.asset.stamina);
        Assert.Equal((today, Server.Clock.Tomorrow, Server.Clock.Tomorrow), (Role.lastResetTime, Role.dailyQuest.targetTimeTick, Role.shop.updateTimeTicks));
        Assert.Equal([0, 0], Role.shop.dailyRefreshCount);
        Assert.InRange(Role.battlePass.updateTimeTicks, today, today + 14 * FairClock.DAY_SECONDS);
        Assert.Equal(today + 30 * FairClock.DAY_SECONDS, Assert.Single(Role.subscribe.userSubscribeRecords).subscriptionExpireTick);
        await Ask(new Subscribe_GetDailyReward { tableStringId = "shop_daily_diamond" });
        await Ask(new Artifact_AddArtifact { isAds = true });
        Pass(inMinutes: 11);
        Assert.Equal(stamina + 1, (await Ask(new Role_RefreshUser())).role!.asset.stamina);

        await Play(20);
        Pass(inDays: 7);
        await Ask(new Rank_RefreshLastReward());
        Assert.Contains((await Ask(new Mail_List())).list!, mail => mail.category == 0 && mail.attachments.Exists(gift => gift.id == "21"));
    }
}
