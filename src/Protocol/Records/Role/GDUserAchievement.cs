/*
 * Lists achievement progress by id; the unit replies send the same GDAchievementUserData records
 * as their updates.
 */
namespace Fair.Protocol;

public sealed class GDUserAchievement : DataBase
{
    public List<GDAchievementUserData> userAchievements = [];
}

public sealed class GDAchievementUserData : DataBase
{
    public bool applyValue;
    public bool isActive;
    public int achievementId;
    public bool isRewarded;
    public int progressValue;
}
