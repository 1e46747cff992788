/*
 * Sends the first payment reward command through the shared Isolate and returns the answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class PurchaseService
{
    public static Task<ReceiveMsg<Purchase_GetFirstPayRewardR>> GetFirstPayReward(Purchase_GetFirstPayReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
