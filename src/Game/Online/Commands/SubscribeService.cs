/*
 * Typed entry points for the subscription commands, passed to the shared Isolate, which picks the
 * transport and wraps the answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class SubscribeService
{
    public static Task<ReceiveMsg<Subscribe_CheckDailyUpdateR>> CheckDailyUpdate(Subscribe_CheckDailyUpdate data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Subscribe_GetDailyRewardR>> GetDailyReward(Subscribe_GetDailyReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
