/*
 * Sends one reward request; Ask consults the table for its name, route and payment mark.
 */
namespace Fair.Game.Online;

public sealed class IsolatePurchaseService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Purchase_GetFirstPayRewardR>> GetFirstPayReward(Purchase_GetFirstPayReward data, CmdOption opt = default) =>
        Ask(data, opt);
}
