/*
 * Keeps no quest state: each method sends the given record and hands back the answer, which the
 * caller must apply.
 */
namespace Fair.Game.Online;

public sealed class IsolateQuestService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Quest_GetAchievementRewardR>> GetAchievementReward(Quest_GetAchievementReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Quest_GetQuestRewardR>> GetQuestReward(Quest_GetQuestReward data, CmdOption opt = default) => Ask(data, opt);

    /// <summary>
    /// The request record selects the command, so the method of the same name for rotate events
    /// does not collide with it.
    /// </summary>
    public Task<ReceiveMsg<Quest_RefreshAllR>> RefreshAll(Quest_RefreshAll data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Quest_SetQuestGaugeR>> SetQuestGauge(Quest_SetQuestGauge data, CmdOption opt = default) => Ask(data, opt);
}
