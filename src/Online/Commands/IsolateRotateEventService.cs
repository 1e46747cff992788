/*
 * Forwards event requests to Ask. Options count for one call only; the default leaves them unset,
 * so the command's entry in the table decides the route.
 */
namespace Fair.Game.Online;

public sealed class IsolateRotateEventService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<RotateEvent_RefreshAllR>> RefreshAll(RotateEvent_RefreshAll data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<RotateEvent_SetLuckyRewardR>> SetLuckyReward(RotateEvent_SetLuckyReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<RotateEvent_SpinWheelR>> SpinWheel(RotateEvent_SpinWheel data, CmdOption opt = default) => Ask(data, opt);
}
