using Fair.Protocol;

namespace Fair.Server;

/// <summary>Midnight at the fair: new quests, new goods, and whatever is counted by the day starts at nothing.</summary>
internal static class NewDay
{
    public const int PASS_DAYS = 14;

    public static void Begin(Turn inTurn)
    {
        var (role, clock) = (inTurn.Role, inTurn.Clock);
        role.lastResetTime = clock.Today;
        inTurn.IsNewDay = true;

        role.dailyQuest = new GDDailyQuest
        {
            targetTimeTick = clock.Tomorrow,
            dailyQuests = [.. inTurn.Tables.DailyQuestInfo.Values.Select(row => new GDDailyQuestSlotData { tableId = row.Id })],
        };
        role.ranking.luckyRanking.luckyPoint = 0;
        role.ranking.luckyRanking.lastLuckyRank = 1;
        role.ranking.luckyRanking.lastLuckyRankDate = clock.Today * 1000;
        role.battle.todayWatchAdCount = 0;
        role.staminaLevel.todayBoostCount = 0;
        DailyGoods.Begin(inTurn);
        if (role.battlePass.updateTimeTicks <= clock.Seconds) BeginPass(role.battlePass, clock);
    }

    private static void BeginPass(GDBattlePass inPass, FairClock inClock)
    {
        const long PERIOD = PASS_DAYS * FairClock.DAY_SECONDS;
        long end = inPass.updateTimeTicks == 0 ? inClock.Today : inPass.updateTimeTicks;
        inPass.updateTimeTicks = end + ((inClock.Seconds - end) / PERIOD + 1) * PERIOD;
        (inPass.isUpgrade, inPass.isUpdatedTable, inPass.passExp) = (false, true, 0);
        (inPass.getCommonRewardIdList, inPass.getUpgradeRewardIdList) = ([], []);
    }
}
