/*
 * A row for one daily quest, with progress read from the quest part and the goal from the table.
 * Claim reports the quest to the server and, on success, lets the popup fly the points to the
 * track.
 */
namespace Fair.Game.Popups;

/// <summary>A quest of the day. Its points fly to the sum.</summary>
public sealed class DailyQuestSlot(DailyQuestInfo row, LobbyDailyQuestPopup popUp)
    : DailySlot(eAssetType.DAILY_QUEST_TOKEN, row.GetPoint, Texts.Of($"DailyQuest_{row.Id}", $"{row.QuestValue:N0}"), popUp)
{
    public override int Target => row.QuestValue;

    public override (int Value, bool IsRewarded) Progress => Hub.Quest.GetQuestSlotValue(row.Id);

    protected override async Task Claim()
    {
        ReceiveMsg<Quest_SetQuestGaugeR> reply;
        // The block ends with the request, before the flight begins.
        using (Input.Block()) reply = await QuestService.SetQuestGauge(new Quest_SetQuestGauge { tableId = row.Id });
        switch ((GameServerError)reply.code)
        {
            case GameServerError.SUCCESS:
                // The shown sum changes only when the flight lands, so it is not touched here.
                PopUp.FlyPoints(RewardImage);
                break;
            case GameServerError.QUEST_RESET_BEFORE_SET:
                PopUp.BeginNewDay();
                break;
            default:
                Log.Error($"DailyQuestSlot.SetQuestGauge Error : {reply.error}");
                Say(reply.error);
                break;
        }
    }
}
