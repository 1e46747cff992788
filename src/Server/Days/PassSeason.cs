using Fair.Protocol;
using Fair.Rules;

namespace Fair.Server;

/// <summary>
/// The seasons of the pass follow one another in a fixed measure, and each is known by its end. So a clock that was wrong and is set right
/// leads back to the very season that was running, and whoever has paid for it finds its premium track open.
/// </summary>
internal static class PassSeason
{
    private const long SECONDS = 14 * FairClock.DAY_SECONDS;

    /// <summary>The end of the season that was paid for last.</summary>
    private const string PAID = "pass_paid";

    public static void Pay(GDRole inRole)
    {
        inRole.battlePass.isUpgrade = true;
        inRole.statistics[PAID] = inRole.battlePass.updateTimeTicks;
    }

    /// <summary>Brings the player into the season that runs now, be it a later or an earlier one.</summary>
    public static void Enter(Turn inTurn)
    {
        var (role, pass, before) = (inTurn.Role, inTurn.Role.battlePass, inTurn.Role.battlePass.updateTimeTicks);
        long end = EndOf(inTurn.Clock.Seconds, before == 0 ? inTurn.Clock.Today : before);
        if (end == before) return;
        if (pass.isUpgrade) role.statistics.TryAdd(PAID, before); // bought when that was not yet written down
        if (end > before)
        {
            if (before > 0) SendForgotten(new PassTracks(inTurn), inTurn.Mails);
            (pass.isUpgrade, pass.isUpdatedTable, pass.passExp) = (false, true, 0);
            (pass.getCommonRewardIdList, pass.getUpgradeRewardIdList) = ([], []);
        }
        pass.updateTimeTicks = end;
        pass.isUpgrade |= role.statistics.GetValueOrDefault(PAID) == end;
    }

    /// <param name="inAnyEnd">The end of any season, past or to come.</param>
    private static long EndOf(long inNow, long inAnyEnd)
    {
        long since = (inNow - inAnyEnd) % SECONDS;
        return inNow - since + (since < 0 ? 0 : SECONDS);
    }

    /// <summary>What the player has reached on the pass that ends, and did not claim, is his all the same.</summary>
    private static void SendForgotten(PassTracks inPass, Mailbox inMails)
    {
        var goods = inPass.AllDue.GroupBy(static due => due.Step.GoodsId, static due => PassTracks.AmountOf(due.Step, due.IsUpgrade)).ToList();
        if (goods.Count > 0) inMails.SendGifts("mail_event_title", LetterWords.Write("mail_pass_text"), goods.Select(static kind => kind.Key), goods.Select(static kind => kind.Sum()));
    }
}
