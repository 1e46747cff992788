/*
 * Typed entry points for the rotating event commands, sent through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class RotateEventService
{
    public static Task<ReceiveMsg<RotateEvent_RefreshAllR>> RefreshAll(RotateEvent_RefreshAll data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<RotateEvent_SetLuckyRewardR>> SetLuckyReward(RotateEvent_SetLuckyReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// The outcome arrives with the reply, so await it and check its code first.
    /// </summary>
    public static Task<ReceiveMsg<RotateEvent_SpinWheelR>> SpinWheel(RotateEvent_SpinWheel data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
