namespace Fair.Game.Bridge.Backend;

/// <summary>How a connection can be tried hard.</summary>
public interface IOptionalSetting
{
    bool IsConnected { get; }

    void CheckPingPong(bool enable);

    void SetDelay_Test(TimeSpan reconnWait, TimeSpan sendQueue, TimeSpan rpcResponse, TimeSpan pong);
}
