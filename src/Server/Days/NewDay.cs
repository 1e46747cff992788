using Fair.Protocol;

namespace Fair.Server;

/// <summary>Midnight at the fair: new quests, new goods, and whatever is counted by the day starts at nothing.</summary>
internal static class NewDay
{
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
        PassSeason.Enter(inTurn);
    }
}
