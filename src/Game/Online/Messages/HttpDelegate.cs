/*
 * Sends a request as one encrypted HTTP POST and turns what comes back, or the failure, into
 * messages for DelegateBase. SendAsync lets Post make the call and Open unpack the bytes, then
 * runs each message through DoReceiveMsg, so the clock, the player's state and the listeners are
 * served before the caller gets the first message. Calls may overlap; they share the HTTP client,
 * the running number and the count of pending calls.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>Single calls over HTTP, for whoever has no connection yet. A call never throws: what went wrong is in its answer.</summary>
public sealed class HttpDelegate : DelegateBase
{
    /// <summary>
    /// Must stay in lower case, because Decode lowers the command before Open compares it.
    /// </summary>
    private const string PACK = "_resppak";
    private const string ENCODING = "x";

    private static readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false, AllowAutoRedirect = false })
    {
        Timeout = Timeout.InfiniteTimeSpan, // every call has its own, on the game's clock
        MaxResponseContentBufferSize = Gzip.MostUnpacked,
    };

    private static readonly Dictionary<string, string> defaultHeaders = new()
    {
        ["Ux3-Encoding"] = ENCODING,
        ["Content-Type"] = "application/octet-stream",
    };

    private readonly IEncryptor enc = Encryptor.GetEncryptor(ENCODING);
    private int seq;
    private int pending;

    /// <summary>An answer is due.</summary>
    public bool IsWaiting => pending > 0;

    public async Task<ReceiveMsg> SendAsync(SendMsg sendMsg)
    {
        long start = TimeUtil.LocalTime;
        List<ReceiveMsg> answers;
        pending++;
        try
        {
            answers = Open(await Post(sendMsg, ++seq));
        }
        catch (Exception fault)
        {
            string reason = fault is OperationCanceledException ? "timeout" : fault.Message;
            Log.Error($"{sendMsg.cmd}: {reason}");
            // The made-up answer has no cmd and no time, so DoReceiveMsg leaves the clock alone
            // and no listener by name hears it, though OnMsg does.
            answers = [new ReceiveMsg { code = ErrorCode.UNKNOWN, error = reason }];
        }
        // Falls before the listeners run, so a listener no longer finds its own call counted as
        // waiting.
        pending--;
        answers[0].sendMsg = sendMsg;
        foreach (var msg in answers)
        {
            msg.Rtt = TimeUtil.LocalTime - start;
            Ux3.Debug(() => $"<<<< http {(sendMsg.IsSecret ? sendMsg.cmd : msg)}");
            DoReceiveMsg(msg);
        }
        return answers[0];
    }

    private async Task<byte[]> Post(SendMsg sendMsg, int inNumber)
    {
        // Battle_SetBattleResult as the first call ends in /battle/setbattleresult?_seq=1. A
        // failed call uses up its number too.
        string url = $"{Ux3.options.url}/{sendMsg.cmd.Replace('_', '/').ToLowerInvariant()}?_seq={inNumber}";
        if (!string.IsNullOrEmpty(sendMsg.hint)) url += "&_hint=" + Uri.EscapeDataString(sendMsg.hint);
        using var request = new HttpRequestMessage(HttpMethod.Post, ServerAddress.Of(url));
        request.Content = new ByteArrayContent(enc.Encrypt(QevUtils.O2D(sendMsg.data)));
        var headers = new Dictionary<string, string>(defaultHeaders);
        foreach (var (name, value) in sendMsg.headers ?? defaultHeaders) headers[name] = value;
        // The request's own headers refuse names that describe the content, such as Content-Type;
        // those go to the content instead.
        foreach (var (name, value) in headers)
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content.Headers.TryAddWithoutValidation(name, value);
        Ux3.Debug(() => $">>>> http {inNumber} {sendMsg}");

        using var end = new CancellationTokenSource(TimeLimit(sendMsg), Stage.Current.Clock.Real);
        using var response = await http.SendAsync(request, end.Token);
        response.EnsureSuccessStatusCode();
        return await response.Content.ReadAsByteArrayAsync(end.Token);
    }

    private List<ReceiveMsg> Open(byte[] inAnswer)
    {
        var msg = ReceiveMsg.Decode(inAnswer, enc);
        if (msg.cmd != PACK) return [msg];
        var pack = QevUtils.D2O<List<ReceiveMsg>>(msg.body);
        if (pack is not { Count: > 0 }) throw new FormatException("The answer is an empty pack");
        // Decode lowered the name of the pack only; the messages inside come straight from its
        // body and need the same.
        foreach (var one in pack) one.cmd = one.cmd?.ToLowerInvariant();
        return pack;
    }

    /// <summary>Whole seconds; a limit of a second or less is none.</summary>
    private static TimeSpan TimeLimit(SendMsg sendMsg)
    {
        // A message without a limit of its own takes the general one. 2500 gives 2 seconds, 1000
        // gives no limit.
        int limit = sendMsg.timeout >= 1 ? sendMsg.timeout : Ux3.options.rpc.httpTimeout;
        return limit > 1000 ? TimeSpan.FromSeconds(limit / 1000) : Timeout.InfiniteTimeSpan;
    }
}
