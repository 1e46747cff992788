/*
 * Checks that an http call ends by itself when the server stays silent, and that calls to another
 * machine without encryption are refused. The time limit follows the stage's clock, while the end
 * of a call arrives from another thread, so the first test moves both. Dispose puts default
 * options back, since Ux3 is static.
 */
using System.Net;
using System.Net.Sockets;

namespace Fair.Game.Tests.Online;

public sealed class HttpDelegateTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly HttpDelegate http = new(standalone: true);
    private readonly List<int> told = [];

    public HttpDelegateTests() => http.OnMsg += msg => told.Add(msg.code);

    public void Dispose() => Ux3.Startup(new StartupOptions());

    /// <summary>
    /// A timeout of 0 means 15 seconds here, and milliseconds are cut to whole seconds: 2999 gives
    /// up after 2, not 3.
    /// </summary>
    [Theory]
    [InlineData(0, 15)]
    [InlineData(2999, 2)]
    public void AServerThatNeverAnswersIsGivenUp(int inTimeout, int inSeconds)
    {
        // It listens but never accepts or reads, so a caller can connect and then hears nothing.
        using var deaf = new TcpListener(IPAddress.Loopback, 0);
        deaf.Start();
        Ux3.Startup(new StartupOptions { url = $"http://{deaf.LocalEndpoint}" });
        var call = http.SendAsync(new SendMsg("login_manifest", new Login_Manifest()) { timeout = inTimeout });
        stage.Advance(inSeconds - 0.1);
        stage.Advance(0);
        Assert.False(call.IsCompleted);
        stage.Advance(0.2);
        Assert.True(SpinWait.SpinUntil(() => Goes(call), TimeSpan.FromMinutes(1)));
        Assert.Equal((-1, "timeout"), (call.Ended().code, call.Ended().error));
        Assert.Equal([-1], told);
    }

    private bool Goes(Task inCall)
    {
        stage.Advance(0); // the end of the call comes from another thread
        return inCall.IsCompleted;
    }

    [Fact]
    public void NoTokenLeavesThisMachineInTheOpen()
    {
        Ux3.Startup(new StartupOptions { url = "http://192.0.2.1" });
        var call = http.SendAsync(new SendMsg("login_sauth", new Login_SAuth()));
        // Http reports the refusal as an answer with code -1, whereas the socket's task fails with
        // an exception.
        Assert.Equal(-1, call.Ended().code);
        Assert.Contains("only for a server on this machine", call.Ended().error);
        var line = new WSMsgConn().ConnectAsync("ws://192.0.2.1/agent");
        Assert.IsType<NotSupportedException>(line.Exception?.InnerException);
    }
}
