/*
 * Sends the ad count command through the shared Isolate and hands back its answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class AdService
{
    public static Task<ReceiveMsg<Ad_AddAdCompleteCountR>> AddAdCompleteCount(Ad_AddAdCompleteCount data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
