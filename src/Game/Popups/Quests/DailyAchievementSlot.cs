/*
 * A row for one achievement, built from the user's record and its table row. The base class shows
 * Progress against Target and calls Claim only when the reward can be taken. Progress looks the
 * record up again by id at each read and falls back to zero and unclaimed if none is found.
 */
namespace Fair.Game.Popups;

/// <summary>Something that a player achieves once. Its reward goes straight to the purse.</summary>
public sealed class DailyAchievementSlot(AchievementUserData userData, AchievementInfo row, LobbyDailyQuestPopup popUp)
    : DailySlot(row.RewardId, row.RewardValue, Texts.Of($"achievement_desc_{row.AchievementFuncId}", $"{row.RequiredPoint:N0}"), popUp)
{
    public override int Target => row.RequiredPoint;

    /// <summary>The record is replaced when it changes.</summary>
    public override (int Value, bool IsRewarded) Progress =>
        Hub.Quest.Data.UserAchievementData.FirstOrDefault(one => one.achievementId == userData.achievementId) is { } one ? (one.progressValue, one.isRewarded) : default;

    protected override async Task Claim()
    {
        GameServerError code;
        // Input is blocked only during the request, so a second tap cannot send another claim; it
        // is free again before the answer is handled.
        using (Input.Block()) code = await Hub.Quest.TryGetRewardAchievement(row.Id);
        switch (code)
        {
            case GameServerError.SUCCESS:
                // The server's answer carries only a code, so the goods are taken from the table
                // row, then added and confirmed.
                Hub.Reward.AddAssetReward([AssetRewardLocalData.Of(row.RewardId, row.RewardValue)]);
                Hub.Reward.ConfirmAssetReward(isUpdate: true);
                PopUp.Celebrate("outgame_quest_check");
                PopUp.Scene.FlyReward(row.RewardId, (uint)row.RewardValue, RewardImage);
                break;
            case GameServerError.ACHIEVEMENT_USER_NO_DATA:
                Log.Error($"ACHIEVEMENT {row.Id} doesn't exist");
                // Without a record on the server the list no longer matches it, so the popup
                // closes.
                PopUp.Close();
                break;
            case GameServerError.ACHIEVEMENT_POINT_NOT_ENOUGH:
                Say(Texts.NotReachedYet);
                break;
            case GameServerError.ACHIEVEMENT_REWARD_ALREADY_REWARDED:
                Say(Texts.AlreadyClaimed);
                break;
            default:
                Log.Error($"DailyAchievementSlot.SetAchievementGauge Error : {code}");
                Say(Texts.OnlineRefused);
                break;
        }
    }
}
