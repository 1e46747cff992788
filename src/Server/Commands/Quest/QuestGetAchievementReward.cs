/*
 * Pays the reward of one active achievement, once its progress has reached the required points,
 * and marks it as rewarded so that it cannot be claimed again.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class QuestGetAchievementReward : Rule<Quest_GetAchievementReward, Quest_GetAchievementRewardR>
{
    protected override void Answer(Quest_GetAchievementReward inAsked, Quest_GetAchievementRewardR outAnswer, Turn inTurn)
    {
        var entry = inTurn.Role.achievement.userAchievements.Find(one => one.achievementId == inAsked.achievementId && one.isActive);
        if (entry == null || inTurn.Tables.AchievementInfo.GetData(entry.achievementId) is not { } row)
            throw new Refusal(ACHIEVEMENT_USER_NO_DATA);
        // The answer holds the role's own entry, so it also shows the isRewarded flag that is set
        // further down.
        outAnswer.rewardedAchievementData = entry;
        if (entry.isRewarded) throw new Refusal(ACHIEVEMENT_REWARD_ALREADY_REWARDED);
        if (entry.progressValue < row.RequiredPoint) throw new Refusal(ACHIEVEMENT_POINT_NOT_ENOUGH);
        entry.isRewarded = true;
        Goods.GiveAsset(inTurn.Role, row.RewardId, row.RewardValue);
    }
}
