namespace Fair.Game.Online;

/// <summary>One call to the server.</summary>
public sealed record SendMsg(string cmd, ReqBase? data = null)
{
    /// <summary>A channel; 0 for none.</summary>
    public long c { get; init; }

    public string? hint { get; init; }

    /// <summary>For senders that must tell such calls apart; ours have a method for them.</summary>
    public bool oneWay { get; init; }

    /// <summary>Goes as a call of its own, not over the connection.</summary>
    public bool useHttp { get; init; }

    /// <summary>For a call over HTTP only.</summary>
    public IReadOnlyDictionary<string, string>? headers { get; init; }

    /// <summary>For a call over HTTP only, in milliseconds; 0 for the usual.</summary>
    public long timeout { get; init; }

    /// <summary>The log-in's commands carry passwords and tokens, which no log may hold.</summary>
    public bool IsSecret => cmd.StartsWith("login_", StringComparison.Ordinal);

    /// <summary>Never the headers: they can hold a token.</summary>
    public string ToLogString(int seq) => Logger.ToLogString(new { cmd, c, hint, seq, data = IsSecret ? null : data });

    /// <summary>The call as the server reads it.</summary>
    internal byte[] Encode(int inSeq, long inTime, int inAck)
    {
        var document = new QevDocument { ["seq"] = inSeq, ["time"] = inTime };
        if (inAck != 0) document["ack"] = inAck;
        if (cmd != "") document["cmd"] = cmd;
        if (c != 0) document["c"] = c;
        if (!string.IsNullOrEmpty(hint)) document["hint"] = hint;
        if (data != null) document["body"] = QevUtils.O2D(data);
        return QevUtils.Q2D(document);
    }
}
