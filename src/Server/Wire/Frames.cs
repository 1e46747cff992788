namespace Fair.Server;

/// <summary>A message from a client.</summary>
public sealed class Request
{
    public int seq;
    public int ack;
    public string cmd = "";
    public string? hint;
    public byte[]? body;
}

/// <summary>A message to a client.</summary>
public sealed class Reply
{
    public int seq;
    public int resp;
    public int ack;
    public string cmd = "";
    public int code;
    public string error = "";
    public long time;
    public byte[]? body;
}

/// <summary>Who connects.</summary>
public sealed class ConnectParam
{
    public string? roleToken;
    public long sessId;
    public long connId;
    public int isRestore;
}
