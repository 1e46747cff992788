/*
 * Sends the monster collection's reward command through the shared Isolate and returns the answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class MonsterCollectionService
{
    public static Task<ReceiveMsg<MonsterCollection_ConfirmRewardR>> ConfirmReward(MonsterCollection_ConfirmReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
