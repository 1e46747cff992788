namespace Fair.Game.Online;

public sealed class DefaultSender : ISender
{
    public HttpDelegate http { get; } = new();

    public MsgConnDelegate conn { get; } = new();

    /// <summary>The server's turn: whoever runs the game faster than the world must let some real time pass.</summary>
    public bool IsWaiting => http.IsWaiting || conn.client is { IsWaiting: true };

    public Task<bool> Connect(ConnectOptions options) => conn.Connect(options);

    public void Send(SendMsg sendMsg) => conn.Send(sendMsg);

    public Task<ReceiveMsg> SendAsync(SendMsg sendMsg) => conn.SendAsync(sendMsg);

    public Task<ReceiveMsg> SendHttpAsync(SendMsg sendMsg) => http.SendAsync(sendMsg);
}
