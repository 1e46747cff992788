using System.Net.WebSockets;
using Fair.Protocol;
using Fair.Server;

namespace Fair.ServerKit;

/// <summary>A client without any cleverness: it numbers, confirms and remembers, and leaves all mistakes to its test.</summary>
public sealed class RawClient(string inUrl, string inToken, long inRole) : IDisposable
{
    private static readonly HttpClient http = new();
    private static readonly IEncryptor scrambler = Encryptor.GetEncryptor(Encryptor.Encoding.X);
    private static long lastConnection = TimeProvider.System.GetUtcNow().ToUnixTimeMilliseconds();

    private CancellationTokenSource patience = new();
    private ClientWebSocket socket = new();
    private byte[] buffer = new byte[16 * 1024];

    /// <summary>Where it connects next.</summary>
    public string Url { get; set; } = inUrl;

    public string Token => inToken;
    public long Role => inRole;

    /// <summary>The number of the last request, and of the last message received.</summary>
    public int Sent { get; set; }
    public int Received { get; set; }

    public long Session { get; set; }

    /// <summary>What came while an answer was awaited.</summary>
    public List<Reply> Others { get; } = [];

    /// <summary>Logs a user in and connects.</summary>
    public static async Task<RawClient> Enter(string inUrl, string inUser)
    {
        var reply = await Post(inUrl, new Login_AuthUser { platform = "test", info = $$"""{"id":"{{inUser}}"}""" });
        var admitted = QevUtils.D2O<Login_AuthUserR>(reply.body)!;
        var client = new RawClient(inUrl, admitted.roleToken, admitted.roleId);
        await client.Connect();
        await client.Send([0]); // The server knows the player once it answers
        await client.Read();
        return client;
    }

    /// <summary>One call outside any connection.</summary>
    public static async Task<Reply> Post(string inUrl, ReqBase inRequest, string inToken = "")
    {
        var command = CommandTable.Of(inRequest);
        using var message = new HttpRequestMessage(HttpMethod.Post, $"{inUrl}/{command.Name.Replace('_', '/')}?_seq=1");
        message.Headers.Add("Ux3-Encoding", "x");
        message.Headers.Add("Ux3-Token", inToken);
        message.Content = new ByteArrayContent(scrambler.Encrypt(QevUtils.O2D(inRequest)));
        using var response = await http.SendAsync(message);
        response.EnsureSuccessStatusCode();
        return QevUtils.D2O<Reply>(scrambler.Decrypt(await response.Content.ReadAsByteArrayAsync()))!;
    }

    public async Task Connect(bool isRestore = false, string inLanguage = "en")
    {
        socket.Dispose();
        socket = new ClientWebSocket();
        long number = Interlocked.Increment(ref lastConnection);
        if (!isRestore) (Session, Sent, Received) = (number, 0, 0);
        string who = QevUtils.O2J(new ConnectParam { roleToken = inToken, sessId = Session, connId = number, isRestore = isRestore ? 1 : 0 });
        string address = $"{Url.Replace("http:", "ws:")}/agent?p={Uri.EscapeDataString(who)}&e=x&lang={inLanguage}";
        if (isRestore) address += $"&ack={Received}";
        await socket.ConnectAsync(new Uri(address), Soon());
    }

    /// <summary>Asks and waits for the answer.</summary>
    public async Task<(Reply Reply, TReply Body)> Ask<TReply>(ReqBase<TReply> inRequest) where TReply : RespBase
    {
        await Send(inRequest);
        return await AnswerTo<TReply>(Sent);
    }

    public async Task<(Reply Reply, TReply Body)> AnswerTo<TReply>(int inSeq) where TReply : RespBase
    {
        while (true)
        {
            var reply = await Read() ?? throw new WebSocketException("The server has closed the connection");
            if (reply.code == -5) throw new InvalidOperationException("The server has lost the session");
            if (reply.resp == inSeq) return (reply, QevUtils.D2O<TReply>(reply.body)!);
            Others.Add(reply);
        }
    }

    public Task Send(ReqBase inRequest) => Send(inRequest, ++Sent);

    public Task Send(ReqBase inRequest, int inSeq) =>
        Send(new Request { seq = inSeq, ack = Received, cmd = CommandTable.Of(inRequest).Name, body = QevUtils.O2D(inRequest) });

    public Task Send(Request inFrame) => Send(scrambler.Encrypt(QevUtils.O2D(inFrame)));

    public Task Send(byte[] inBytes) => socket.SendAsync(inBytes.AsMemory(), WebSocketMessageType.Binary, true, Soon()).AsTask();

    /// <summary>The next message, or none when the server has closed the connection.</summary>
    public async Task<Reply?> Read()
    {
        if (await ReadBytes() is not { } length) return null;
        var reply = QevUtils.D2O<Reply>(scrambler.Decrypt(buffer[..length]))!;
        Received = Math.Max(Received, reply.seq);
        return reply;
    }

    /// <summary>Takes the next message without a look at it, and gives its length.</summary>
    public async Task<int?> ReadBytes()
    {
        for (int length = 0; ;)
        {
            if (length == buffer.Length) Array.Resize(ref buffer, buffer.Length * 2);
            var part = await socket.ReceiveAsync(buffer.AsMemory(length), Soon());
            if (part.MessageType == WebSocketMessageType.Close) return null;
            length += part.Count;
            if (part.EndOfMessage) return length;
        }
    }

    /// <summary>Breaks the connection without a word.</summary>
    public void Drop() => socket.Abort();

    public void Dispose()
    {
        socket.Dispose();
        patience.Dispose();
    }

    /// <summary>One clock for all waiting: thousands of forgotten ones slow everything down.</summary>
    private CancellationToken Soon()
    {
        if (patience.IsCancellationRequested) patience = new();
        patience.CancelAfter(TimeSpan.FromSeconds(20));
        return patience.Token;
    }
}
