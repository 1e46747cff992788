/*
 * Tests the client that keeps one session alive over many lines. The scripted server opens,
 * refuses or hangs as told, says what a test puts in its mouth, and keeps each line with its
 * address and the messages heard on it. Messages are numbered on both sides: seq is a message's
 * own number, ack the last one that came, resp the call being answered. A test usually calls Run
 * to connect, then lets the server speak or break the line, and calls Play so that frames pass
 * before it looks.
 */
using State = Fair.Game.Online.MsgConnClient.State;

namespace Fair.Game.Tests.Online;

public sealed class MsgConnClientTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly ScriptedServer server = new();
    private readonly List<CloseReason> closes = [];
    private readonly MsgConnClient client;

    public MsgConnClientTests()
    {
        client = new MsgConnClient();
        client.OnClose += closes.Add;
    }

    public void Dispose()
    {
        client.Destroy();
        server.Dispose();
        Ux3.Startup(new StartupOptions());
    }

    /// <summary>
    /// Both rows share a limit of about 10 seconds. A refusal is followed by a new attempt each
    /// second, at 0 to 9, which makes 10. A hanging attempt takes 3.1 seconds with its pause, so
    /// they start at 0, 3.1, 6.2 and 9.3, which makes 4.
    /// </summary>
    [Theory]
    [InlineData("Refuse", 1.0, 10)]
    [InlineData("Hang", 3.1, 4)]
    public void AttemptsFollowEachOtherUntilTimeIsUp(string inAnswer, double inPause, int inAttempts)
    {
        server.Answer = Enum.Parse<ScriptedServer.Mood>(inAnswer);
        var connecting = Connect();
        Play(9.9);
        Assert.Empty(closes);
        Assert.Equal(inAttempts, server.Lines.Count);
        Assert.All(server.Lines.Zip(server.Lines.Skip(1)), pair => Assert.Equal(inPause, pair.Second.OpenedAt - pair.First.OpenedAt, 0.05));
        Play(0.3);
        Assert.Equal([new CloseReason(-2, "connect timeout")], closes);
        Assert.False(connecting.Ended());
        // After the timeout the client is finished, and connecting again fails at once.
        Assert.False(client.Connect(new ConnectOptions()).Ended());
    }

    [Fact]
    public void ABreakLosesAndDoublesNothing()
    {
        Run();
        var (first, second) = (Ask(), Ask());
        server.Line.Say(seq: 1, resp: 1, ack: 1);
        Play(0.1);
        server.Line.Break();
        Play(0.1);
        var third = Ask();

        // Call 1 was confirmed before the break and stays away. Call 2 is sent again, and 3, asked
        // after the break, comes behind it.
        Assert.Equal([2, 3], server.Line.Numbers);
        var (before, after) = (Parameters(0), Parameters(1));
        Assert.Equal("1", after["ack"]);
        var (old, young) = (Hello(before), Hello(after));
        // The new line asks to restore the same session, under a higher connection number.
        Assert.Equal((0, 1), (old.GetInt("isRestore"), young.GetInt("isRestore")));
        Assert.Equal(old.GetLong("sessId"), young.GetLong("sessId"));
        Assert.True(young.GetLong("connId") > old.GetLong("connId"));

        // Number 1 comes a second time and must be dropped, or the answers behind it would go to
        // the wrong calls.
        server.Line.Say(seq: 1, resp: 1); // the server did not know that it had come
        server.Line.Say(seq: 2, resp: 2);
        server.Line.Say(seq: 3, resp: 3);
        Play(0.1);
        Assert.Equal([1, 2, 3], new[] { first, second, third }.Select(static call => call.Ended().seq));
    }

    [Fact]
    public void ACallOutlivesALongBreak()
    {
        Run();
        var call = Ask();
        server.Line.Break();
        server.Answer = ScriptedServer.Mood.Refuse;
        // With the 20 seconds below this makes 75, longer than a call may wait on a running line.
        Play(55);
        server.Answer = ScriptedServer.Mood.Open;
        Play(20);
        server.Line.Say(seq: 1, resp: 1);
        Play(0.1);
        Assert.Equal(0, call.Ended().code);
    }

    [Fact]
    public void AServerThatDropsEveryLineAtOnceIsAskedMoreAndMoreRarely()
    {
        Run();
        // The line breaks every 0.1 seconds for a minute. If the client came back at once each
        // time there would be hundreds of lines, so at most 12 show that its pauses grow.
        for (double end = stage.Clock.RealTime + 60; stage.Clock.RealTime < end; Play(0.1)) server.Line.Break();
        Assert.InRange(server.Lines.Count, 5, 12);
    }

    [Theory]
    [InlineData(2, new[] { 3, 4 })]
    [InlineData(9, new int[0])] // more than was ever sent
    [InlineData(0, new[] { 1, 2, 3, 4 })]
    public void OnlyWhatTheServerConfirmedIsNotSentAgain(int inConfirmed, int[] inSentAgain)
    {
        Run();
        for (int i = 0; i < 4; i++) client.Send(new SendMsg("role_ping"));
        server.Line.Say(ack: inConfirmed, cmd: "_sys/ack");
        Play(0.1);
        // Forces a new line, on which the client sends again whatever it still holds as
        // unconfirmed.
        client.Interrupt();
        Play(0.1);
        Assert.Equal(inSentAgain, server.Line.Numbers);
    }

    [Fact]
    public void AMessageWithAGapBeforeItIsNeitherTakenNorConfirmed()
    {
        var told = new List<int>();
        client.OnMsg += msg => told.Add(msg.seq);
        Run();
        server.Line.Say(seq: 1);
        server.Line.Say(seq: 1);
        // Number 2 is missing, so 3 is not told. The client opens a second line instead and
        // confirms only 1, which lets the server send the rest again.
        server.Line.Say(seq: 3);
        Play(0.1);
        Assert.Equal([1], told);
        Assert.Equal("1", Parameters(1)["ack"]);
        client.Send(new SendMsg("role_ping"));
        Assert.Equal(1, server.Line.Heard[^1]!.GetInt("ack"));
    }

    [Fact]
    public void AnAnswerSkipsOlderCallsAndMeetsNoOther()
    {
        Run();
        var calls = new[] { Ask(), Ask(), Ask() };
        server.Line.Say(seq: 1, resp: 2);
        server.Line.Say(seq: 2, resp: 1); // nobody waits for it any more
        Play(0.1);
        // The answer to call 2 means that none will come for call 1, which ends with 6. Call 3 is
        // younger and goes on waiting.
        Assert.Equal((6, 0), (calls[0].Ended().code, calls[1].Ended().code));
        Assert.False(calls[2].IsCompleted);
    }

    [Fact]
    public void AListenerThatSendsDoesNotDisturbTheCallThatIsBeingAnswered()
    {
        Run();
        var first = Ask();
        Task<ReceiveMsg>? nested = null;
        // Asks only once, in the middle of handling the first answer. That answer must still go to
        // the first call and not to the one just added.
        client.OnMsg += _ => nested ??= Ask();
        server.Line.Say(seq: 1, resp: 1);
        Play(0.1);
        Assert.Equal(1, first.Ended().resp);
        Assert.False(nested!.IsCompleted);
        server.Line.Say(seq: 2, resp: 2);
        Play(0.1);
        Assert.Equal(2, nested.Ended().resp);
    }

    [Fact]
    public void ACallThatIsNeverAnsweredEnds()
    {
        Run();
        var call = Ask();
        for (int second = 0; second < 59; second++) Beat();
        Assert.False(call.IsCompleted);
        Beat();
        Beat();
        Assert.Equal(-2, call.Ended().code);
        Assert.Equal(State.Running, client.Current);

        // Each second the server gives a sign of life, because silence would break the line after
        // about ten seconds and the test is about the call's own limit of about sixty.
        void Beat()
        {
            server.Line.Beat();
            Play(1);
        }
    }

    [Fact]
    public void AHeartbeatConfirmsWhatCame()
    {
        Run();
        Play(5.1);
        // With nothing to confirm, the heartbeat is an empty message, heard as null. Once
        // something has come, it is an ack without a number of its own.
        Assert.Equal([null], server.Line.Heard);
        server.Line.Say(seq: 1);
        Play(5.1);
        var confirmed = server.Line.Heard[^1]!;
        Assert.Equal(("_sys/ack", 1, 0), (confirmed.GetString("cmd"), confirmed.GetInt("ack"), confirmed.GetInt("seq")));
    }

    [Fact]
    public void SilenceBreaksTheLineAndTheSessionGoesOn()
    {
        Run();
        Play(9.9);
        Assert.Single(server.Lines);
        Play(0.3);
        Assert.Equal((2, State.Running), (server.Lines.Count, client.Current));
    }

    /// <summary>
    /// The first two commands end the session: the reason is told, and open and new calls get -5.
    /// The third costs only the line, so nobody is told and the call stays open.
    /// </summary>
    [Theory]
    [InlineData("_sys/fatal", -1, true)]
    [InlineData("session", -5, true)]
    [InlineData("_sys/error", -1, false)]
    public void TheServerEndsASessionOrOnlyALine(string inCommand, int inCode, bool isFinal)
    {
        Run();
        var call = Ask();
        server.Line.Say(cmd: inCommand, code: inCode, error: "why");
        Play(0.1);
        Assert.Equal(isFinal ? [new CloseReason(inCode, "why")] : [], closes);
        Assert.Equal(isFinal, call.IsCompleted);
        if (isFinal) Assert.Equal((-5, -5), (call.Ended().code, Ask().Ended().code));
    }

    [Fact]
    public void NobodyWaitsForADestroyedClient()
    {
        var connecting = Connect();
        // Asked before there is a line. Destroying the client has to end this call as well as the
        // connecting.
        var call = Ask();
        client.Destroy();
        Play(0.1);
        Assert.False(connecting.Ended());
        Assert.Equal(-5, call.Ended().code);
        Assert.Equal([new CloseReason(-1, "destroy")], closes);
    }

    [Fact]
    public void AResetClientBeginsAnotherSession()
    {
        Run();
        var call = Ask();
        server.Line.Say(seq: 1);
        Play(0.1);
        client.Reset();
        Assert.Equal((-5, State.Idle), (call.Ended().code, client.Current));
        Assert.Equal([new CloseReason(-1, "reset")], closes);
        // Unlike a client that timed out, a reset one can connect again. It counts from 1 and has
        // another session number.
        Run();
        Ask();
        Assert.Equal([1], server.Line.Numbers);
        Assert.NotEqual(Hello(Parameters(0)).GetLong("sessId"), Hello(Parameters(1)).GetLong("sessId"));
    }

    [Fact]
    public void AnotherNetworkNeedsAnotherLine()
    {
        int network = 1;
        Ux3.Startup(new StartupOptions { rpc = new StartupRpcOptions { networkState = () => network } });
        // Created after Startup has set the network state, whereas the shared client was made
        // before it.
        using var other = new Client();
        Run(other.Connection);
        network = 0;
        Play(0.1);
        // While the state is 0 the message is held back. State 2 brings a second line, and the
        // message goes out there.
        other.Connection.Send(new SendMsg("role_ping"));
        Assert.Empty(server.Line.Heard);
        network = 2;
        Play(0.1);
        Assert.Equal((2, 1), (server.Lines.Count, server.Line.Heard.Count));
    }

    [Fact]
    public void AnAddressIsEscapedWhateverItHolds()
    {
        Connect(new ConnectOptions { url = "ws://localhost/agent", token = "a&b=\"c d\"", sid2 = "1&2", lang = "zh cn" });
        Play(0.1);
        var parameters = Parameters(0);
        // The token is no parameter of its own but travels inside p, as roleToken.
        Assert.Equal(["p", "e", "sid2", "lang"], parameters.Keys);
        Assert.Equal(("1&2", "zh cn"), (parameters["sid2"], parameters["lang"]));
        Assert.Equal("a&b=\"c d\"", Hello(parameters).GetString("roleToken"));
    }

    private Task<bool> Connect(ConnectOptions? inOptions = null) => client.Connect(inOptions ?? new ConnectOptions { url = "ws://localhost/agent" });

    private void Run(MsgConnClient? inClient = null)
    {
        var connecting = (inClient ?? client).Connect(new ConnectOptions { url = "ws://localhost/agent" });
        Play(0.1);
        Assert.True(connecting.Ended());
    }

    private Task<ReceiveMsg> Ask() => client.SendAsync(new SendMsg("role_ping", new Role_Ping()));

    private void Play(double inSeconds)
    {
        // The tiny amount taken off keeps rounding in the summed steps of 0.02 from adding one
        // frame too many.
        for (double end = stage.Clock.RealTime + inSeconds - 1e-6; stage.Clock.RealTime < end;) stage.Advance(0.02);
    }

    /// <summary>
    /// Splitting comes before unescaping, so that a &amp; or = inside a value cannot cut it.
    /// </summary>
    private Dictionary<string, string> Parameters(int inLine) => server.Lines[inLine].Url.Split('?')[1].Split('&')
        .Select(static part => part.Split('=')).ToDictionary(static part => part[0], static part => Uri.UnescapeDataString(part[1]));

    private static QevDocument Hello(Dictionary<string, string> inParameters) => (QevDocument)QevUtils.J2Q(inParameters["p"]);

    private sealed class Client : IDisposable
    {
        public MsgConnClient Connection { get; } = new();

        public void Dispose() => Connection.Destroy();
    }
}
