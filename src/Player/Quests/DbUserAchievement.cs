/*
 * Stores the player's achievements, one entry for each with its progress and its active and
 * rewarded flags.
 */
namespace Fair.Game.Player;

public sealed class DbUserAchievement
{
    public List<AchievementUserData> userAchievements { get; set; } = [];
}

public sealed class AchievementUserData
{
    public bool ApplyValue { get; set; }
    public bool isActive { get; set; }
    public int achievementId { get; set; }
    public bool isRewarded { get; set; }
    public int progressValue { get; set; }
}
