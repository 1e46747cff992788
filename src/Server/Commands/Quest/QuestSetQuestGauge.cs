using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Adds the points of a finished quest. On a day that the game has not seen yet it is told of the new quests instead.</summary>
public sealed class QuestSetQuestGauge : Rule<Quest_SetQuestGauge, Quest_SetQuestGaugeR>
{
    protected override void Answer(Quest_SetQuestGauge inAsked, Quest_SetQuestGaugeR outAnswer, Turn inTurn)
    {
        var day = inTurn.Role.dailyQuest;
        outAnswer.targetTicks = FairClock.TicksOf(day.targetTimeTick);
        if (inTurn.IsNewDay)
        {
            inTurn.Code = QUEST_RESET_BEFORE_SET;
            return;
        }
        var slot = day.dailyQuests.Find(one => one.tableId == inAsked.tableId);
        if (slot == null || inTurn.Tables.DailyQuestInfo.GetData(inAsked.tableId) is not { } quest) throw new Refusal(COMMON_TABLE_ERROR);
        if (slot.isRewarded) throw new Refusal(QUEST_GAUGE_ALREADY_REWARDED);
        if (slot.currentValue < quest.QuestValue) throw new Refusal(QUEST_GAUGE_NOT_ENOUGH);
        slot.isRewarded = true;
        day.totalPoint += quest.GetPoint;
    }
}
