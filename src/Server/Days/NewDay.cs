using Fair.Protocol;
using Fair.Rules;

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
        if (role.battlePass.updateTimeTicks > clock.Seconds) return;
        if (role.battlePass.updateTimeTicks > 0) SendForgotten(new PassTracks(inTurn), inTurn.Mails);
        BeginPass(role.battlePass, clock);
    }

    /// <summary>What the player has reached on the pass that ends, and did not claim, is his all the same.</summary>
    private static void SendForgotten(PassTracks inPass, Mailbox inMails)
    {
        var goods = inPass.AllDue.GroupBy(static due => due.Step.GoodsId, static due => PassTracks.AmountOf(due.Step, due.IsUpgrade)).ToList();
        if (goods.Count > 0) inMails.SendGifts("mail_event_title", LetterWords.Write("mail_pass_text"), goods.Select(static kind => kind.Key), goods.Select(static kind => kind.Sum()));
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
