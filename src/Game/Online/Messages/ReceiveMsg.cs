using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>A message of the server: an answer, or news that nobody asked for.</summary>
public sealed class ReceiveMsg
{
    /// <summary>Its place in the server's row of messages; 0 for one outside.</summary>
    public int seq;

    /// <summary>The request that it answers; 0 for none.</summary>
    public int resp;

    /// <summary>The server has every request up to this one.</summary>
    public int ack;

    public string? cmd;
    public int code;
    public string? error;

    /// <summary>The server's clock, in milliseconds since 1970.</summary>
    public long time;

    public byte[]? body;

    internal SendMsg? sendMsg;

    /// <summary>Milliseconds between the question and this answer.</summary>
    public long Rtt { get; internal set; }

    /// <summary>The body as a record; none without a body.</summary>
    public T? GetData<T>() where T : class => QevUtils.D2O<T>(body);

    public override string ToString()
    {
        string text = $"{cmd} seq {seq} resp {resp} code {code} {error} rtt {Rtt}";
        return body == null || sendMsg is { IsSecret: true } ? text : $"{text} {QevUtils.D2J(body)}";
    }

    internal static ReceiveMsg Decode(byte[] inFrame, IEncryptor inEncryptor)
    {
        var msg = QevUtils.D2O<ReceiveMsg>(inEncryptor.Decrypt(inFrame)) ?? throw new FormatException("The message is no document");
        msg.cmd = msg.cmd?.ToLowerInvariant();
        return msg;
    }
}

/// <summary>A message whose body is known to be this record.</summary>
public sealed class ReceiveMsg<T>(ReceiveMsg inMsg) where T : class
{
    private T? data;

    public ReceiveMsg msg { get; } = inMsg;

    /// <summary>0 is success; otherwise there may be no record.</summary>
    public int code => msg.code;

    /// <summary>Why not, in words for the player.</summary>
    public string error => msg.error ?? "";

    public long time => msg.time;

    /// <summary>The record; none if the server sent none.</summary>
    public T? GetData() => data ??= msg.GetData<T>();
}
