/*
 * Sends one reward request through Ask; the answer comes back as a typed message.
 */
namespace Fair.Game.Online;

public sealed class IsolateMonsterCollectionService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<MonsterCollection_ConfirmRewardR>> ConfirmReward(MonsterCollection_ConfirmReward data, CmdOption opt = default) =>
        Ask(data, opt);
}
