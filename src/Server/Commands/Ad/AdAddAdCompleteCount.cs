/*
 * Counts one more watched video for the player, enters it for the daily quest and answers with the
 * new total and the achievements.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

public sealed class AdAddAdCompleteCount : Rule<Ad_AddAdCompleteCount, Ad_AddAdCompleteCountR>
{
    protected override void Answer(Ad_AddAdCompleteCount inAsked, Ad_AddAdCompleteCountR outAnswer, Turn inTurn)
    {
        outAnswer.adCompleteCount = ++inTurn.Role.userAd.adCompletedCount;
        inTurn.Tally.Quest(eDailyQuestType.WATCH_ADS, 1);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
