/*
 * Typed entry points for quest and achievement commands, all handed to the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class QuestService
{
    /// <summary>
    /// Achievements and quests have separate request types, and that type alone decides which
    /// command is sent.
    /// </summary>
    public static Task<ReceiveMsg<Quest_GetAchievementRewardR>> GetAchievementReward(Quest_GetAchievementReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Quest_GetQuestRewardR>> GetQuestReward(Quest_GetQuestReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Quest_RefreshAllR>> RefreshAll(Quest_RefreshAll data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// The answer may be a refusal, so a finished task does not prove the gauge was accepted.
    /// </summary>
    public static Task<ReceiveMsg<Quest_SetQuestGaugeR>> SetQuestGauge(Quest_SetQuestGauge data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
