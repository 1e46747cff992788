/*
 * Puts the test in the place of the web socket: constructing it registers a factory under
 * WEB_SOCKET that gives the game a new ScriptedLine per call, and Dispose registers WSMsgConn
 * again. Answer decides how a connect ends, Say and Beat queue frames that ReadMsg hands out, and
 * Heard keeps what the client wrote.
 */
namespace Fair.Game.Tests.Online;

/// <summary>A server that does exactly what the test says, on the game's own clock.</summary>
internal sealed class ScriptedServer : IDisposable
{
    public ScriptedServer() => MsgConnFactory.Register(MsgConnFactory.WEB_SOCKET, () =>
    {
        Lines.Add(new ScriptedLine(this));
        return Line;
    });

    public enum Mood { Open, Refuse, Hang }

    public Mood Answer { get; set; }

    public List<ScriptedLine> Lines { get; } = [];

    /// <summary>
    /// Throws while no line has been made; after a reconnect this is the newest one, and the older
    /// stay in Lines.
    /// </summary>
    public ScriptedLine Line => Lines[^1];

    public void Dispose() => MsgConnFactory.Register(MsgConnFactory.WEB_SOCKET, static () => new WSMsgConn());

    internal sealed class ScriptedLine(ScriptedServer inServer) : IMsgConn
    {
        private readonly Queue<byte[]> said = new();
        private string? failure;

        public double OpenedAt { get; } = Stage.Current.Clock.RealTime;

        public string Url { get; private set; } = "";

        /// <summary>Everything the client sent over this line; none for a bare heartbeat.</summary>
        public List<QevDocument?> Heard { get; } = [];

        public IEnumerable<int> Numbers => Heard.OfType<QevDocument>().Select(static heard => heard.GetInt("seq"));

        public Task ConnectAsync(string url)
        {
            Url = url;
            // Hang gives a task that nothing completes, so only the caller's own limit can end the
            // wait.
            return inServer.Answer switch
            {
                Mood.Open => Task.CompletedTask,
                Mood.Refuse => Task.FromException(new IOException("refused")),
                _ => new TaskCompletionSource().Task,
            };
        }

        public void WriteMsg(byte[] data)
        {
            if (failure != null) throw new IOException(failure);
            Heard.Add(data.Length < 2 ? null : (QevDocument)QevUtils.D2Q(data));
        }

        /// <summary>
        /// A failure comes before frames still queued, so nothing is delivered after Close or
        /// Break; null means that nothing has arrived yet.
        /// </summary>
        public byte[]? ReadMsg() => failure != null ? throw new IOException(failure) : said.TryDequeue(out byte[]? frame) ? frame : null;

        /// <summary>
        /// Keeps an earlier failure, whereas Break replaces it.
        /// </summary>
        public void Close() => failure ??= "closed";

        public void Break() => failure = "broken";

        public void Say(int seq = 0, int resp = 0, int ack = 0, string cmd = "", int code = 0, string error = "", RespBase? body = null) => Say(new QevDocument
        {
            ["seq"] = seq,
            ["resp"] = resp,
            ["ack"] = ack,
            ["cmd"] = cmd,
            ["code"] = code,
            ["error"] = error,
            ["body"] = body == null ? null : QevUtils.O2D(body),
        });

        public void Beat() => said.Enqueue([0]);

        private void Say(QevDocument inMessage) => said.Enqueue(QevUtils.Q2D(inMessage));
    }
}
