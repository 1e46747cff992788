/*
 * Sends its single command through Ask, which names and routes it.
 */
namespace Fair.Game.Online;

public sealed class IsolatePickUpService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<PickUp_PickUpAssetsR>> PickUpAssets(PickUp_PickUpAssets data, CmdOption opt = default) => Ask(data, opt);
}
