namespace Fair.Game.Online;

/// <summary>A line to the server that carries whole messages. It serves one attempt; once broken, every call on it throws.</summary>
public interface IMsgConn
{
    Task ConnectAsync(string url);

    /// <summary>Hands the message over without waiting until it has left.</summary>
    void WriteMsg(byte[] data);

    /// <summary>The oldest message that nobody took; none if there is none.</summary>
    byte[]? ReadMsg();

    void Close();
}
