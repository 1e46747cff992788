/*
 * Logs a player in to a real server and then disturbs him: the server falls, forgets him,
 * dismisses him, or he logs in elsewhere. The class itself plays the shell and the platform that
 * LoginManager talks to, so its counters and its dialog show what the player would have met. The
 * constructor ends only when the player is in, and each test starts from there. Log, shell,
 * platform, options and state are static, so Dispose has to put them back.
 */
namespace Fair.Game.Tests.Online;

public sealed class LoginTests : IDisposable, ILoginShell, ILoginPlatform
{
    private const string PROOF = """{"id":"the proof"}""";

    private readonly Stage stage = new();
    private readonly HomeServer server = new();
    /// <summary>
    /// A second connection beside the game's own, for the same player in another place.
    /// </summary>
    private readonly MsgConnDelegate elsewhere = new(standalone: true);
    private readonly TestKit.Player player;
    private readonly List<string> log = [];
    private readonly List<string> toasts = [];
    /// <summary>
    /// Taken before the constructor puts its own sink in, so that Dispose can give it back.
    /// </summary>
    private readonly Action<string> sink = Log.Sink;
    /// <summary>
    /// Null until a dialog is shown. Completing Closed is the press on its button.
    /// </summary>
    private (string Message, string Button, TaskCompletionSource Closed)? dialog;
    /// <summary>
    /// The number of blocks goes down again when one is disposed, so 0 means that the player can
    /// touch the game. platformFaults says how many platform logins are still to fail.
    /// </summary>
    private int blocks, reloads, comebacks, platformFaults;
    private bool hasQuit;

    /// <summary>No answer can come, so that nobody need wait for it.</summary>
    private bool isHopeless;

    public LoginTests()
    {
        // The hopeless flag silences only the game's own sender, because && binds tighter than ||.
        // A waiting second connection counts in either case.
        player = new TestKit.Player(stage) { IsWaitingOutside = () => !isHopeless && Sender.Default.IsWaiting || elsewhere.client is { IsWaiting: true } };
        Log.Sink = log.Add;
        LocalizationManager.Load();
        Ux3.Startup(new StartupOptions { debug = true, url = server.Url });
        LoginManager.Shell = this;
        LoginManager.Platform = this;
        // Counts the reload and reports success, as the count is above 0 by then.
        LoginManager.ReloadPlayer = () => Task.FromResult(++reloads > 0);
        EventManager.On(eEventName.NETWORK_RECONNECT_OK, () => comebacks++);
        var entering = LoginManager.TryAutoLogin(false);
        player.WaitUntil(() => entering.IsCompleted, "the player is in");
        Assert.True(entering.Ended(), string.Join('\n', log));
    }

    public string GetServerPlatform => "test";

    public void Dispose()
    {
        LoginManager.Leave();
        elsewhere.Close();
        LoginManager.Shell = null;
        LoginManager.Platform = null;
        LoginManager.ReloadPlayer = static () => Task.FromResult(true);
        SyncData.Default.root = null;
        TimeStandard.Reset();
        Ux3.Startup(new StartupOptions());
        Log.Sink = sink;
        server.Dispose();
    }

    [Fact]
    public void TheRoleIsThereAndNoSecretIsInTheLog()
    {
        Assert.Equal(30, Store.Role!.asset.stamina);
        Assert.Equal(Store.RoleName, Store.Role.account.userNickname);
        Assert.NotEqual(default, TimeStandard.NextDay);
        // This shows that the login was logged at all. Without it the next check would also pass
        // on an empty log.
        Assert.Contains(log, static line => line.Contains("role_login"));
        Assert.DoesNotContain(log, static line => line.Contains("roleToken") || line.Contains("the proof"));
        Assert.Equal((0, 0), (blocks, toasts.Count));
    }

    [Fact]
    public void PullingTheServerDownAndUpLosesAndDoublesNothing()
    {
        // Five rounds of twice 12 calls make 120, half of them begun while the server is down. The
        // answers must count 1 to 120 in the order of the calls: a lost call would leave the total
        // short, a doubled one would skip a number.
        var calls = new List<Task<ReceiveMsg<Ad_AddAdCompleteCountR>>>();
        for (int round = 0; round < 5; round++)
        {
            Watch();
            server.Stop();
            Watch();
            server.Start();
        }
        player.WaitUntil(() => calls.TrueForAll(static call => call.IsCompleted), "everything is answered");
        Assert.All(calls, static call => Assert.Equal(0, call.Ended().code));
        Assert.Equal(Enumerable.Range(1, calls.Count), calls.Select(static call => call.Ended().GetData()!.adCompleteCount));
        Assert.Equal(calls.Count, Store.Role!.userAd.adCompletedCount);
        // No reload means that the old session went on and nobody had to log in again.
        Assert.Equal((0, 0), (blocks, reloads));
        Assert.NotEmpty(toasts);

        void Watch()
        {
            for (int i = 0; i < 12; i++)
            {
                calls.Add(AdService.AddAdCompleteCount(new Ad_AddAdCompleteCount()));
                player.Watch(0.05);
            }
        }
    }

    [Fact]
    public void AServerThatStaysAwayFreezesNothingAndIsFoundAgain()
    {
        server.Stop();
        var call = RoleService.Ping(new Role_Ping());
        player.WaitUntil(() => blocks > 0, "the player sees that it connects");
        // Set once the game is seen connecting. With the server down, waiting for an answer from
        // outside would hold up the clock that has to end the call.
        isHopeless = true;
        player.WaitUntil(() => call.IsCompleted, "the call ends");
        isHopeless = false;
        Assert.Equal((-5, 0), (call.Ended().code, blocks));
        platformFaults = 1; // a fault on the way is one more failed attempt
        player.Watch(7);
        server.Start();
        player.WaitUntil(() => comebacks > 0, "the game is back by itself");
        // The platform's fault has been used up, and still there was one return and one reload.
        Assert.Equal((1, 1, 0), (comebacks, reloads, platformFaults));
        Assert.Null(dialog);
        Assert.Equal(0, Ping());
    }

    [Fact]
    public void ALostSessionIsReplacedWithoutAQuestion()
    {
        string before = Store.RoleId;
        // The database is gone, so the old session cannot go on. The game has to log in anew,
        // which shows as one reload.
        server.ForgetEverybody();
        player.WaitUntil(() => comebacks > 0, "the game is back by itself");
        Assert.Equal((1, 1, 0), (comebacks, reloads, blocks));
        Assert.Null(dialog);
        Assert.Equal(0, Ping());
        Assert.NotEqual("", before);
    }

    /// <summary>
    /// After either reason the game stays out by itself: 30 seconds bring no return, and a call
    /// ends with -5. Only closing the dialog logs the player in again.
    /// </summary>
    [Theory]
    [InlineData("kick", "online_offline")]
    [InlineData("session busy", "online_crowded")]
    public void TheReasonIsToldAndAPressLogsInAgain(string inReason, string inText)
    {
        Dismiss(inReason);
        Assert.Equal((Texts.Of(inText), Texts.OnlineLogInAgain), (dialog!.Value.Message, dialog.Value.Button));
        player.Watch(30);
        Assert.Equal(0, comebacks);
        Assert.Equal(-5, Ping());
        dialog.Value.Closed.SetResult();
        player.WaitUntil(() => comebacks > 0, "the player is in again");
        Assert.Equal(0, Ping());

        // ShowDialog insists that no dialog is there, so the old one is cleared first. A listener
        // registered twice by the new login would open two and fail there.
        dialog = null;
        Dismiss(inReason); // everyone still listens, and only once
        Assert.NotNull(dialog);
    }

    [Fact]
    public void OnlyOneOfTwoPlacesKeepsThePlayer()
    {
        string? end = null;
        elsewhere.OnClose += reason => end = reason.error;
        // The same proof leads to the same player, so the second place pushes this one out.
        // Pressing the button here then does the same to the second, which hears "other login".
        var entering = Enter();
        player.WaitUntil(() => dialog != null && entering.IsCompleted, "this place is told");
        Assert.Equal(Texts.OnlineElsewhere, dialog!.Value.Message);
        Assert.True(entering.Ended());
        dialog.Value.Closed.SetResult();
        player.WaitUntil(() => comebacks > 0 && end != null, "the player is back and the other place is told");
        Assert.Equal("other login", end);
        Assert.Equal(0, Ping());

        async Task<bool> Enter()
        {
            var user = await LoginService.AuthUser(new Login_AuthUser { platform = GetServerPlatform, info = PROOF });
            return await elsewhere.Connect(new ConnectOptions { encoding = "x", token = user.GetData()!.roleToken });
        }
    }

    [Theory]
    [InlineData("stopped", "online_closed")]
    [InlineData("服务器正在停机维护中 12:00", "服务器正在停机维护中 12:00")]
    public void AClosedFairSendsThePlayerHome(string inReason, string inMessage)
    {
        Dismiss(inReason);
        Assert.Equal((Texts.Of(inMessage), Texts.Quit), (dialog!.Value.Message, dialog.Value.Button));
        dialog.Value.Closed.SetResult();
        player.Watch(0.1);
        Assert.True(hasQuit);
    }

    IDisposable ILoginShell.BlockTouch()
    {
        blocks++;
        return new Unblock(this);
    }

    IDisposable? ILoginShell.Busy() => null;

    void ILoginShell.ShowToast(string text) => toasts.Add(text);

    Task ILoginShell.ShowDialog(string title, string message, string button)
    {
        // One dialog at a time, and none while touch is blocked, since the player could not press
        // its button.
        Assert.Null(dialog);
        Assert.Equal(0, blocks);
        dialog = (message, button, new TaskCompletionSource());
        return dialog.Value.Closed.Task;
    }

    void ILoginShell.BackToTitle() { }

    void ILoginShell.Quit() => hasQuit = true;

    Task<string> ILoginPlatform.Login()
    {
        if (platformFaults == 0) return Task.FromResult(PROOF);
        platformFaults--;
        // Thrown before there is a task, so LoginManager has to cope with a fault from the call
        // itself and not only from awaiting it.
        throw new IOException("The platform is away.");
    }

    Task ILoginPlatform.Leave() => Task.CompletedTask;

    private void Dismiss(string inReason)
    {
        // Not awaited, because the game learns of it only while frames pass, and those pass in the
        // wait below.
        _ = server.Running.DismissAll(inReason);
        player.WaitUntil(() => dialog != null, "the reason is told");
    }

    /// <summary>
    /// Returns the code of a fresh call, so 0 proves that the session works and -5 that there is
    /// none.
    /// </summary>
    private int Ping()
    {
        var call = RoleService.Ping(new Role_Ping());
        player.WaitUntil(() => call.IsCompleted, "the server answers");
        return call.Ended().code;
    }

    private sealed class Unblock(LoginTests inTests) : IDisposable
    {
        public void Dispose() => inTests.blocks--;
    }
}
