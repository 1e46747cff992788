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

    /// <summary>Milliseconds between the question and this answer.</summary>
    public long rtt;

    /// <summary>Room for whoever passes the message on.</summary>
    public long receiveTime;

    private QevValue? _rawData;

    /// <summary>The request that it answers, as it was sent.</summary>
    [QevProp(ignore = true)]
    public SendMsg? sendMsg { get; internal set; }

    /// <summary>The body as a tree of values.</summary>
    [QevProp(ignore = true)]
    public QevValue rawData => _rawData ??= body == null ? QevNull.Null : QevUtils.D2Q(body);

    /// <summary>The body as a record; none without a body.</summary>
    public T? GetData<T>() where T : class => QevUtils.D2O<T>(body);

    /// <summary>Merges the body into a record.</summary>
    public void GetData<T>(ref T? obj) where T : class
    {
        if (body != null) QevUtils.D2O(body, ref obj);
    }

    public string ToLogString()
    {
        string text = Logger.ToLogString(new { seq, resp, cmd, code, error, time, rtt });
        if (body == null || sendMsg is { IsSecret: true }) return text;
        return $"{text[..^1]},\"data\":{QevUtils.D2J(body, new JsonEncoderConfig(format: false, simpleBinary: true))}}}";
    }
}

/// <summary>A message whose body is known to be this record.</summary>
public sealed class ReceiveMsg<T>(ReceiveMsg inMsg) where T : class
{
    private T? data;

    public ReceiveMsg msg { get; } = inMsg;

    public string? cmd => msg.cmd;

    /// <summary>0 is success; otherwise there may be no record.</summary>
    public int code => msg.code;

    /// <summary>The server has said yes or no. Otherwise nobody knows whether it has done what was asked.</summary>
    public bool IsAnswered => ErrorCode.IsAnswer(code);

    /// <summary>Why not, in words for the player.</summary>
    public string error => IsAnswered ? msg.error ?? "" : msg.sendMsg?.data?.order == null ? Texts.OnlineNoAnswer : Texts.OnlineOrderOpen;

    public long time => msg.time;

    public long receiveTime => msg.receiveTime;

    public long rtt => msg.rtt;

    public byte[]? body => msg.body;

    public QevValue rawData => msg.rawData;

    /// <summary>The record; none if the server sent none.</summary>
    public T? GetData() => data ??= msg.GetData<T>();

    /// <inheritdoc cref="ReceiveMsg.GetData{T}(ref T)"/>
    public void GetData(ref T? obj) => msg.GetData(ref obj);
}
