/*
 * Pays a daily chest once the day's points reach its target, and remembers its id so that it pays
 * once. Points are compared, not spent: 60 points open both a chest at 20 and one at 60.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Opens a chest on the way of the day's points.</summary>
public sealed class QuestGetQuestReward : Rule<Quest_GetQuestReward, Quest_GetQuestRewardR>
{
    protected override void Answer(Quest_GetQuestReward inAsked, Quest_GetQuestRewardR outAnswer, Turn inTurn)
    {
        var day = inTurn.Role.dailyQuest;
        outAnswer.targetTicks = FairClock.TicksOf(day.targetTimeTick);
        // On a new day the answer carries a code and nothing is claimed.
        if (inTurn.IsNewDay)
        {
            inTurn.Code = QUEST_RESET_BEFORE_SET;
            return;
        }
        if (inTurn.Tables.DailyQuestRewardInfo.GetData(inAsked.tableId) is not { } chest) throw new Refusal(COMMON_TABLE_ERROR);
        if (day.rewardedIds.Contains(chest.Id)) throw new Refusal(QUEST_REWARD_ALREADY_REWARDED);
        if (day.totalPoint < chest.TargetPoint) throw new Refusal(QUEST_REWARD_NOT_ENOUGH);
        day.rewardedIds.Add(chest.Id);
        // Assets and amounts are paired by position, and Zip stops at the shorter list.
        foreach (var (asset, amount) in chest.RewardIds.Zip(chest.RewardValues)) Goods.GiveAsset(inTurn.Role, asset, amount);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
