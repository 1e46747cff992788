/*
 * Sends two daily requests, each a command of its own: neither method calls the other, so the
 * caller decides the order.
 */
namespace Fair.Game.Online;

public sealed class IsolateSubscribeService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Subscribe_CheckDailyUpdateR>> CheckDailyUpdate(Subscribe_CheckDailyUpdate data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Subscribe_GetDailyRewardR>> GetDailyReward(Subscribe_GetDailyReward data, CmdOption opt = default) =>
        Ask(data, opt);
}
