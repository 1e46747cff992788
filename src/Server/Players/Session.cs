namespace Fair.Server;

/// <summary>
/// One client's numbered talk with the server. It is kept with the role, so that neither a broken connection
/// nor a stopped server loses an answer or runs a request twice.
/// </summary>
internal sealed class Session
{
    /// <summary>More answers than any client leaves unconfirmed.</summary>
    public const int MOST_WAITING = 300;

    public long id;

    /// <summary>The number of the connection that speaks for it; each new one is higher.</summary>
    public long connection;

    /// <summary>The last request that was carried out.</summary>
    public int received;

    /// <summary>The last message that was sent.</summary>
    public int sent;

    /// <summary>The talk before ended without the client's word that it had heard of the run it had paid for.</summary>
    public bool hasUnheardStart;

    /// <summary>What the client has not confirmed yet, oldest first.</summary>
    public List<SentReply> waiting = [];

    public bool HasUnheard(string inCommand) => waiting.Exists(reply => reply.cmd == inCommand && reply.code == 0);

    /// <summary>Forgets what the client has; false if that was known.</summary>
    public bool Confirm(int inSeq) => waiting.RemoveAll(reply => reply.seq <= inSeq) > 0;
}

/// <summary>An answer as it is kept until the client has it. The role in it is always the newest.</summary>
internal sealed class SentReply
{
    public int seq;
    public int resp;
    public string cmd = "";
    public int code;
    public string error = "";
    public byte[] body = [];
}
