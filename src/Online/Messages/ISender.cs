/*
 * Separates callers from the transport: DefaultSender passes SendHttpAsync to HTTP, the rest to
 * the connection.
 */
namespace Fair.Game.Online;

/// <summary>The ways to the server.</summary>
public interface ISender
{
    Task<bool> Connect(ConnectOptions options);

    void Send(SendMsg sendMsg);

    Task<ReceiveMsg> SendAsync(SendMsg sendMsg);

    Task<ReceiveMsg> SendHttpAsync(SendMsg sendMsg);
}
