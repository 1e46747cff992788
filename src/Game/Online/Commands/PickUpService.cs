/*
 * Sends the pick-up command through the shared Isolate and returns its answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class PickUpService
{
    public static Task<ReceiveMsg<PickUp_PickUpAssetsR>> PickUpAssets(PickUp_PickUpAssets data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
