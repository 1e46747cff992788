/*
 * Declares the claims for quests and achievements and a refresh of all quests. Quest points come
 * first, through Quest_SetQuestGauge, and the chests on their bar are then claimed through
 * Quest_GetQuestReward. Each answer brings the role.
 */
namespace Fair.Protocol;

public sealed class Quest_GetAchievementReward : ReqBase<Quest_GetAchievementRewardR>
{
    public int achievementId;
}

public sealed class Quest_GetAchievementRewardR : RespBase
{
    public GDRole? role;
    /// <summary>
    /// The one achievement that was claimed, not a list of changed ones as in updateAchievement.
    /// </summary>
    public GDAchievementUserData? rewardedAchievementData;
}

/// <summary>Claims a chest on the bar of quest points.</summary>
public sealed class Quest_GetQuestReward : ReqBase<Quest_GetQuestRewardR>
{
    /// <summary>
    /// Names a chest here, but a finished quest in Quest_SetQuestGauge.
    /// </summary>
    public int tableId;
}

public sealed class Quest_GetQuestRewardR : RespBase
{
    public GDRole? role;
    public List<GDAchievementUserData>? updateAchievement;
    public long targetTicks;
}

public sealed class Quest_RefreshAll : ReqBase<Quest_RefreshAllR>;

public sealed class Quest_RefreshAllR : RespBase
{
    public GDRole? role;
}

/// <summary>Claims the points of a finished quest.</summary>
public sealed class Quest_SetQuestGauge : ReqBase<Quest_SetQuestGaugeR>
{
    public int tableId;
}

public sealed class Quest_SetQuestGaugeR : RespBase
{
    public GDRole? role;
    public long targetTicks;
}
