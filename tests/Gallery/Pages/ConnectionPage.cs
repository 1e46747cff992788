/*
 * Starts and stops a GameServer in the same process and shows how the client connection copes.
 * PullUp starts the server and, where no usable client exists, logs in, connects and sets Ping
 * going. Ping collects round trips, and OnUpdate copies these and the client's counters to the
 * labels each frame. The server field also decides which of the two server buttons can be pressed.
 */
using Fair.Server;
using static Fair.Gallery.Words;
using State = Fair.Game.Online.MsgConnClient.State;

namespace Fair.Gallery.Pages;

/// <summary>A game server of the page's own, the connection to it, and buttons to give both a hard time.</summary>
public sealed class ConnectionPage : GalleryPage
{
    private const double PING_PAUSE = 250;

    private readonly Label state = Value(), sent = Value(), received = Value(), open = Value(), roundTrip = Value();
    private readonly FairButton up, down;
    /// <summary>
    /// The latest 20 round trips at most, averaged for the label.
    /// </summary>
    private readonly Queue<long> rtts = new();
    private GameServer? server;
    /// <summary>
    /// Zero until the first start, then the port that server really got. Later starts ask for the
    /// same one, so a client that is reconnecting finds the server where it left it.
    /// </summary>
    private int port;

    public ConnectionPage()
    {
        Add(Backdrop.Night());
        Add(new ScreenBox
        {
            new PopupFrame(Say("Connection", "연결"), eMood.Neutral, width: 960, gap: 20)
            {
                Line(Icons.Speed, Say("State", "상태"), state),
                Line(Icons.Chat, Say("Requests sent", "보낸 요청"), sent),
                Line(Icons.Mail, Say("Messages received", "받은 메시지"), received),
                Line(Icons.Eye, Say("Unconfirmed / unanswered", "미확인 / 미응답"), open),
                Line(Icons.Clock, Say("Round trip", "왕복 시간"), roundTrip),
                new Row(gap: 24)
                {
                    (up = new FairButton(eButtonKind.Mint, Say("Server up", "서버 켜기"), style: Lettering.Small) { OnClick = PullUp }.Sized(250, 104)),
                    (down = new FairButton(eButtonKind.Coral, Say("Server down", "서버 끄기"), style: Lettering.Small) { OnClick = PullDown }.Sized(250, 104)),
                    new FairButton(eButtonKind.Cream, Say("Cut the line", "선 끊기"), style: Lettering.Small) { OnClick = Connection.Interrupt }.Sized(250, 104),
                },
            },
        });
    }

    private static MsgConnDelegate Connection => Sender.Default.conn;

    protected override void OnUpdate()
    {
        var client = Connection.client;
        (up.IsEnabled, down.IsEnabled) = (server == null, server != null);
        // No client yet counts as idle, and a state without a case of its own reads as closed.
        state.Text = client?.Current switch
        {
            null or State.Idle => Say("Idle", "대기"),
            State.Connecting => Say("Connecting", "연결 중"),
            State.Running => Say("Running", "연결됨"),
            State.Reconnecting => Say("Reconnecting", "다시 연결 중"),
            _ => Say("Closed", "닫힘"),
        };
        sent.Text = $"{client?.Sent ?? 0}";
        received.Text = $"{client?.Received ?? 0}";
        open.Text = $"{client?.Unconfirmed ?? 0} / {client?.Unanswered ?? 0}";
        // Average throws on an empty queue, so a dash stands there until the first answer.
        roundTrip.Text = rtts.Count == 0 ? "-" : $"{rtts.Average():0} ms";
    }

    protected override void OnDestroy()
    {
        // The connection is closed before the server goes, and the stop is not waited for because
        // this method cannot wait.
        Connection.Close();
        server?.StopAsync().Forget("stopping the server");
    }

    private async Task PullUp()
    {
        Directory.CreateDirectory(UserFiles.Folder);
        server = await GameServer.Start(new ServerOptions { Port = port, Database = UserFiles.PathOf("gallery.db") });
        // OnDestroy may have run during the wait, when the field was still null and there was
        // nothing to stop. This method then has to stop the server itself.
        if (!IsLive)
        {
            await server.StopAsync(); // the page was left meanwhile
            return;
        }
        port = new Uri(server.Url).Port;
        // Only a missing client or one in the error state goes on to a new login.
        if (Connection.client is { Current: not State.Error }) return; // it finds the way by itself
        Ux3.Startup(new StartupOptions { url = server.Url, rpc = new() { connectTimeoutTotal = 600_000 } }); // the server may stay down as long as one likes
        var login = await LoginService.AuthUser(new Login_AuthUser { platform = "gallery", info = """{"id":"gallery"}""" });
        // Without role data there is no token to connect with; the server stays up all the same.
        if (login.GetData() is not { } role) return;
        // Ping is not waited for, since it runs as long as the answers come.
        if (await Connection.Connect(new ConnectOptions { encoding = Encryptor.Encoding.X, token = role.roleToken })) Ping().Forget();
    }

    private async Task PullDown()
    {
        // The field is emptied before the wait, so the buttons change at once and neither a second
        // press nor OnDestroy stops the same server again.
        var old = server;
        server = null;
        if (old != null) await old.StopAsync();
    }

    /// <summary>Asks again and again, until the connection is closed.</summary>
    private async Task Ping()
    {
        // Ends at the first missing answer or the first code other than 0. PullUp starts it again
        // only after a new connect.
        while (await RoleService.Ping(new Role_Ping()) is { code: 0 } answer)
        {
            rtts.Enqueue(answer.rtt);
            if (rtts.Count > 20) rtts.Dequeue();
            await Waits.Milliseconds(PING_PAUSE, Ended);
        }
    }

    private static Label Value() => new("", Lettering.Number.In(Colors.Ink));

    private static ListRow Line(string inIcon, string inText, Label inValue) => new ListRow(inIcon, inText, isOnPaper: true) { inValue }.Filling();
}
