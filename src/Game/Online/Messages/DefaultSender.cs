/*
 * Passes each call straight on to one of two delegates it owns: SendHttpAsync goes by single HTTP
 * calls, everything else over the connection.
 */
namespace Fair.Game.Online;

public sealed class DefaultSender : ISender
{
    public HttpDelegate http { get; } = new();

    public MsgConnDelegate conn { get; } = new();

    public Task<bool> Connect(ConnectOptions options) => conn.Connect(options);

    public void Send(SendMsg sendMsg) => conn.Send(sendMsg);

    public Task<ReceiveMsg> SendAsync(SendMsg sendMsg) => conn.SendAsync(sendMsg);

    public Task<ReceiveMsg> SendHttpAsync(SendMsg sendMsg) => http.SendAsync(sendMsg);
}
