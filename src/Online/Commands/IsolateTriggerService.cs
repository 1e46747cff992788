/*
 * Sends one trigger request through Ask, with the caller's options for this call only.
 */
namespace Fair.Game.Online;

public sealed class IsolateTriggerService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Trigger_ActivateTriggerProductR>> ActivateTriggerProduct(Trigger_ActivateTriggerProduct data, CmdOption opt = default) =>
        Ask(data, opt);
}
