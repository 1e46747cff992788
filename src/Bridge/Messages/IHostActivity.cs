namespace Fair.Game.Bridge;

/// <summary>
/// The platform's side of the bridge. It answers through <see cref="SDK.NativeSendMsgToOSDK"/>, on the main thread,
/// and never before the call that asked has returned.
/// </summary>
public interface IHostActivity
{
    void Receive(string inMessage);
}
