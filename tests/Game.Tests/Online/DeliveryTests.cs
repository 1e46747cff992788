/*
 * Checks that what the server says has changed the shared state before the waiting caller goes on,
 * and that news reaches its listeners the right number of times. The constructor hangs a fresh
 * store on the static SyncData root and connects to a scripted server. Each test lets that server
 * speak and then plays a few frames, without which nothing is delivered. Dispose takes the store
 * off again.
 */
namespace Fair.Game.Tests.Online;

public sealed class DeliveryTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly ScriptedServer server = new();
    private readonly MsgConnDelegate conn = new(standalone: true);
    private readonly Store state = new();

    public DeliveryTests()
    {
        SyncData.Default.root = state;
        conn.Connect(new ConnectOptions { url = "ws://localhost/agent" });
        Play();
    }

    public void Dispose()
    {
        conn.Close();
        server.Dispose();
        SyncData.Default.root = null;
    }

    [Fact]
    public void ThePlayersStateIsUpToDateWhenTheCallerGoesOn()
    {
        // Ask fills this directly after its await, so it is "Mo" only if the answer was merged
        // into the store before the caller resumed.
        string? seen = null;
        var asking = Ask();
        server.Line.Say(seq: 1, resp: 1, body: new RespSync { role = new GDRole { id = 7, account = new GDAccount { userNickname = "Mo" } } });
        Play();
        Assert.True(asking.IsCompletedSuccessfully);
        Assert.Equal("Mo", seen);

        var role = state.role;
        server.Line.Say(seq: 2); // a refusal has no body
        Play();
        Assert.Same(role, state.role);
        Assert.Equal(7, role!.id);

        async Task Ask()
        {
            await conn.SendAsync(new SendMsg("role_refreshuser", new Role_RefreshUser()));
            seen = state.role?.account?.userNickname;
        }
    }

    [Fact]
    public void NewsReachWhoeverListensAndNobodyTwice()
    {
        var heard = new List<string>();
        conn.On<UMail_NewMailNotify>(news => heard.Add($"always {news.GetData()!.mail!.id}"));
        conn.Once<UMail_NewMailNotify>(_ => heard.Add("once"));
        // On hands back the listener and Off removes it at once, so "gone" must stay unheard.
        conn.On<UMail_NewMailNotify>(_ => heard.Add("gone")).Off();
        for (int i = 1; i <= 2; i++)
            server.Line.Say(seq: i, cmd: "UMail_NewMailNotify", body: new UMail_NewMailNotify { mail = new UMailUserMail { id = i } });
        Play();
        Assert.Equal(["always 1", "once", "always 2"], heard);
    }

    private void Play()
    {
        for (int i = 0; i < 5; i++) stage.Advance(0.02);
    }
}
