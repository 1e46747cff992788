/*
 * Sends the command that activates a trigger product through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class TriggerService
{
    public static Task<ReceiveMsg<Trigger_ActivateTriggerProductR>> ActivateTriggerProduct(Trigger_ActivateTriggerProduct data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
