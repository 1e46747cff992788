/*
 * Posts a single command over HTTP and returns the first message of the server's answer. SendAsync
 * has Post encrypt and send the request, has Open decode the reply into one or more messages, and
 * hands each to DoReceiveMsg of the base class before it returns. A failure on the way becomes a
 * message with an error code and takes the same path to the listeners. The header must name the
 * scrambler in use, so the setter of Encoding changes both together.
 */
namespace Fair.Game.Online;

/// <summary>Single calls over HTTP, for whoever has no connection yet. A call never throws: what went wrong is in its answer.</summary>
public sealed class HttpDelegate : DelegateBase
{
    private static State Own => Stage.Current.Get<State>();

    public const string ENCODING_KEY = "Ux3-Encoding";
    public const string TOKEN_KEY = "Ux3-Token";
    public const string VERSION_KEY = "Ux3-Version";
    public const string CONTENT_TYPE_KEY = "Content-Type";
    private const string PACK = "_resppak";

    /// <summary>
    /// Shared by all instances. A redirect is not followed, so it fails at EnsureSuccessStatusCode
    /// like an error status.
    /// </summary>
    private static readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false, AllowAutoRedirect = false })
    {
        Timeout = Timeout.InfiniteTimeSpan, // every call has its own, on the game's clock
        MaxResponseContentBufferSize = Gzip.MOST_UNPACKED,
    };

    private IEncryptor enc = new NullEncryptor();
    private int seq;
    private int pending;

    /// <param name="standalone">Not the game's own one.</param>
    public HttpDelegate(bool standalone = false)
    {
        Encoding = Encryptor.Encoding.X;
        if (!standalone) current = this;
    }

    public static HttpDelegate? current { get => Own.current; private set => Own.current = value; }

    /// <summary>Another address than the server's usual one.</summary>
    public string? url { get; set; }

    /// <summary>Sent with every call, unless the call has its own.</summary>
    public Dictionary<string, string> defaultHeaders { get; } = new(StringComparer.OrdinalIgnoreCase) { [CONTENT_TYPE_KEY] = "application/octet-stream" };

    /// <summary>The name of the scrambler, which the server must know.</summary>
    public string Encoding
    {
        get => defaultHeaders.GetValueOrDefault(ENCODING_KEY, "");
        set
        {
            defaultHeaders[ENCODING_KEY] = value;
            enc = Encryptor.GetEncryptor(value);
        }
    }

    public string Token
    {
        get => defaultHeaders.GetValueOrDefault(TOKEN_KEY, "");
        set => defaultHeaders[TOKEN_KEY] = value;
    }

    public string Version
    {
        get => defaultHeaders.GetValueOrDefault(VERSION_KEY, "");
        set => defaultHeaders[VERSION_KEY] = value;
    }

    /// <summary>An answer is due.</summary>
    public bool IsWaiting => pending > 0;

    public async Task<ReceiveMsg> SendAsync(SendMsg sendMsg)
    {
        long start = TimeUtil.LoaclTime;
        List<ReceiveMsg> answers;
        pending++;
        try
        {
            // The number is taken before the call goes out, so a failed call uses one up, too.
            answers = Open(await Post(sendMsg, ++seq));
        }
        catch (Exception fault)
        {
            // Running out of time cancels the token in Post. UNKNOWN is negative, so IsAnswer
            // counts this as no answer.
            string reason = fault is OperationCanceledException ? "timeout" : fault.Message;
            Logger.Error($"{sendMsg.cmd}: {reason}");
            answers = [new ReceiveMsg { code = ErrorCode.UNKNOWN, error = reason }];
        }
        // Reached after a failed call too, since the catch turns the exception into an answer;
        // otherwise IsWaiting would stay true.
        pending--;

        foreach (var msg in answers)
        {
            msg.sendMsg = sendMsg;
            msg.rtt = TimeUtil.LoaclTime - start;
            Logger.Debug(() => $"<<<< http recieve: {msg.ToLogString()}", Logger.CYAN);
            DoReceiveMsg(msg);
        }
        // Open throws on an empty pack and the catch makes one answer, so there is a first one.
        return answers[0];
    }

    private async Task<byte[]> Post(SendMsg sendMsg, int inNumber)
    {
        // A cmd of Role_Login as the seventh call ends in /role/login?_seq=7.
        string address = $"{url ?? Ux3.options.url}/{sendMsg.cmd.Replace('_', '/').ToLowerInvariant()}?_seq={inNumber}";
        if (!string.IsNullOrEmpty(sendMsg.hint)) address += "&_hint=" + Uri.EscapeDataString(sendMsg.hint);
        using var request = new HttpRequestMessage(HttpMethod.Post, ServerAddress.Of(address));
        request.Content = new ByteArrayContent(enc.Encrypt(QevUtils.O2D(sendMsg.data)));
        // A copy, so that the headers of one call don't stay in the defaults; the comparer lets
        // them replace a default whatever their case.
        var headers = new Dictionary<string, string>(defaultHeaders, defaultHeaders.Comparer);
        foreach (var (name, value) in sendMsg.headers ?? defaultHeaders) headers[name] = value;
        // Request headers refuse content headers such as Content-Type; those go to the content
        // instead.
        foreach (var (name, value) in headers)
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content.Headers.TryAddWithoutValidation(name, value);
        Logger.Debug(() => $">>>> http send: {sendMsg.ToLogString(inNumber)}", Logger.GREEN);

        // The limit covers both sending and reading the body, as both take this token.
        using var end = new CancellationTokenSource(TimeLimit(sendMsg), Stage.Current.Clock.Real);
        using var response = await http.SendAsync(request, end.Token);
        response.EnsureSuccessStatusCode();
        return await response.Content.ReadAsByteArrayAsync(end.Token);
    }

    private List<ReceiveMsg> Open(byte[] inAnswer)
    {
        var msg = Encryptor.DecodeMsg(inAnswer, enc);
        if (msg.cmd != PACK) return [msg];
        var pack = QevUtils.D2O<List<ReceiveMsg>>(msg.body);
        if (pack is not { Count: > 0 }) throw new FormatException("The answer is an empty pack");
        // DecodeMsg has lowered only the cmd of the outer message.
        foreach (var one in pack) one.cmd = one.cmd?.ToLowerInvariant();
        return pack;
    }

    /// <summary>Whole seconds; a limit of a second or less is none.</summary>
    private static TimeSpan TimeLimit(SendMsg sendMsg)
    {
        // 2500 gives 2 seconds, 1001 gives 1, and 1000 gives no limit; below 1 the options decide.
        long limit = sendMsg.timeout >= 1 ? sendMsg.timeout : Ux3.options.rpc.httpTimeout;
        return limit > 1000 ? TimeSpan.FromSeconds(limit / 1000) : Timeout.InfiniteTimeSpan;
    }

    private sealed class State
    {
        public HttpDelegate? current;
    }
}
