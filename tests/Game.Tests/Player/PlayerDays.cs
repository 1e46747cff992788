using System.Globalization;
using Fair.Game.Battle.Tasks;
using Fair.Game.Tests.Online;
using Fair.Game.Tests.Shell;
using Fair.Robots;
using Fair.Server;
using Fair.ServerKit;

namespace Fair.Game.Tests.Player;

/// <summary>
/// Days of a player's life against the real server, over real bytes. It begins on a Monday at noon, and the clock is turned by hand.
/// After every step of a test, <see cref="AssertInStep"/> holds what the game believes against what a new log-in would load.
/// </summary>
public sealed class PlayerDays : IDisposable, ILoginPlatform
{
    private static readonly DateTime firstNoon = new(2030, 1, 7, 4, 0, 0, DateTimeKind.Utc);

    /// <summary>Frames pass much faster than the server can answer.</summary>
    private static readonly StartupRpcOptions patient =
        new() { httpTimeout = 600_000, connectTimeoutTotal = 600_000, connectTimeoutOnce = 300_000, heartbeatTimeout = 600_000, answerTimeout = 600_000 };

    /// <summary>On a busy machine the server may answer too late, and a player would press once more.</summary>
    private const int TRIES = 5;

    private readonly TestServer? door;
    private readonly GameServer? server;
    private TestKit.Player player;
    private double lived;
    private Task? reading;

    /// <param name="isDoorUsed">The server stands behind a door that can fail in every way, and the game is as patient as it always is.</param>
    public PlayerDays(bool isDoorUsed = false)
    {
        player = Begin();
        var options = new ServerOptions { Seed = 1, Time = new StageTime(this), Refuse = Judge };
        if (isDoorUsed) door = Task.Run(() => TestServer.Start(options)).GetAwaiter().GetResult();
        else server = Task.Run(() => GameServer.Start(options)).GetAwaiter().GetResult();
        LogIn();
    }

    public static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>Presses what the player presses.</summary>
    public TestKit.Player Player => player;

    /// <summary>Lets tests reach into the fair: its sheets, its clock, its luck.</summary>
    public GameServer Server => server ?? Door.Server;

    public TestServer Door => door ?? throw new InvalidOperationException("This server has no door.");

    public string Url => door?.Url ?? Server.Url;

    /// <summary>The server is silent on purpose: time need not wait for it.</summary>
    public bool IsNothingExpected { get; set; }

    string ILoginPlatform.GetServerPlatform => "test";

    Task<string> ILoginPlatform.Login() => Task.FromResult("""{"id":"the player of the tests"}""");

    Task ILoginPlatform.Leave() => Task.CompletedTask;

    /// <summary>While this popup of each flow is open, the first being 1, the game reads the player's state anew, as it does at midnight.</summary>
    public int ReadsAnewUnder { get; set; }

    /// <summary>The server says no to this command.</summary>
    public string Refused { get; set; } = "";

    /// <summary>Hears of each command before the server does it, on the server's thread.</summary>
    public Action? CommandComing { get; set; }

    /// <summary>Those of the flow that was done last.</summary>
    public int PopupsSeen { get; private set; }

    /// <summary>Everything that popups have shown so far, in words.</summary>
    public List<string> Shown { get; } = [];

    /// <summary>Starts something the game does and lets frames pass until it has ended.</summary>
    public T Do<T>(Func<Task<T>> inFlow)
    {
        PopupsSeen = 0;
        var flow = inFlow();
        player.WaitUntil(() => !Answer() && flow.IsCompleted, "it has ended");
        return flow.Ended();
    }

    public void Do(Func<Task> inFlow) => Do(async () =>
    {
        await inFlow();
        return true;
    });

    /// <summary>The game is gone from one moment to the next, whatever it was doing, and starts anew on the same machine.</summary>
    public void StartAnew()
    {
        door?.Drop();
        lived += player.Stage.Clock.RealTime;
        reading = null;
        player = Begin(UserFiles.Folder);
        LogIn();
    }

    /// <summary>Puts the clocks of both sides forward. Midnights do what they always do.</summary>
    public void Pass(double inHours)
    {
        var nextDay = TimeStandard.NextDay;
        Server.Game.Clock.Offset += TimeSpan.FromHours(inHours);
        TimeStandard.Initialize(TimeStandard.Now.AddHours(inHours), player.Stage.Clock.RealTime);
        if (TimeStandard.Now >= nextDay) Assert.True(Do(Hub.RefreshUser));
    }

    /// <summary>The fair sends a present, and the player takes it out of the mail.</summary>
    public void Give(eAssetType inAsset, int inAmount) => Give(1, (int)inAsset, inAmount);

    /// <param name="inType">1 asset, 2 unit, 4 artifact.</param>
    public void Give(int inType, int inId, int inAmount)
    {
        Task.Run(() => Server.SendMail(new UMailUserMail
        {
            roleId = Store.Role!.id,
            haveAttachments = true,
            attachments = [new UMailAttachment { type = Text(inType), id = Text(inId), num = inAmount }],
        })).GetAwaiter().GetResult();
        Assert.True(Do(MailManager.LoadMail));
        Assert.True(Do(() => MailManager.Receive(MailManager.MailList[^1].id, ShowAnimation: true)));

        static string Text(int inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Plays a run that clears some waves, from its start to the rewards in the lobby.</summary>
    public void Play(int inClearWave, bool isWatchedRewardAd = false, RunStatistics? inRun = null)
    {
        Assert.NotNull(Do(Hub.Battle.TryBattleStart));
        Assert.Equal(0, Do(() => Hub.Battle.TryBattleResult(inClearWave, 60 * inClearWave, isWatchedRewardAd, inRun ?? new RunStatistics())).Code);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        OpenContents();
    }

    /// <summary>Has a robot play a run, and sends its result if the server shall have it.</summary>
    public BattleManager PlayRun(Robot inRobot, bool isSent = true)
    {
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        var scene = (BattleScene)ScenebaseSystem.CurrentScene!;
        Do(() => inRobot.Play(scene));
        if (!isSent) return scene.Battle;
        if (scene.TaskSystem.GetCurrentTask<BattleTaskExit>() is { } exit) Do(() => exit.Finish());
        player.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the lobby opens");
        return scene.Battle;
    }

    /// <summary>Opens what the player has come far enough for, as the lobby does, and gives what it announces.</summary>
    public IReadOnlyList<eOutGameOpenWaveType> OpenContents()
    {
        List<eOutGameOpenWaveType> opened = [];
        while (Hub.OpenedContents.TakeNext() is { } next) opened.Add(next);
        Do(Hub.RotateEvent.AwaitCheckNewEvent);
        return opened;
    }

    /// <summary>The game believes what a new log-in would load.</summary>
    public void AssertInStep(ContentsPartSystem? inGame = null)
    {
        var game = inGame ?? Hub;
        Do(() => player.Stage.Waits.Milliseconds(300)); // what nobody awaits comes to its end
        var fresh = new ContentsPartSystem();
        fresh.Load(FetchRole());
        Do(fresh.RotateEvent.RefreshAll);
        Do(game.RotateEvent.RefreshAll);
        StateOfPlayer.AssertSame(fresh, game);
    }

    /// <summary>The role as a new log-in would bring it.</summary>
    public GDRole FetchRole() => Do(() => RoleService.RefreshUser(new Role_RefreshUser())).GetData()!.role!;

    public void Dispose()
    {
        LoginManager.Leave();
        Task.Run(async () => await (door?.DisposeAsync() ?? server!.DisposeAsync())).GetAwaiter().GetResult();
    }

    private TestKit.Player Begin(string? inFolder = null)
    {
        Log.Sink = static _ => { };
        var stage = TestScene.Start(inFolder).Stage;
        ScenebaseSystem.Initialize();
        stage.ShowScene(static () => new TestScene());
        return new TestKit.Player(stage) { IsWaitingOutside = () => !IsNothingExpected && Sender.Default.IsWaiting };
    }

    private void LogIn()
    {
        Ux3.Startup(new StartupOptions { url = Url, rpc = door != null ? new StartupRpcOptions() : patient });
        LoginManager.Platform = this;
        Hub.Screen = new PlayerScreen();
        Hub.Init();
        Assert.Contains(Enumerable.Range(0, TRIES), _ => Do(() => LoginManager.TryAutoLogin(false)) && Do(Hub.Load));
        Hub.Reward.SetLoaded();
        Assert.True(Do(MailManager.LoadMail)); // as the lobby does when it opens
    }

    private GameServerError Judge(string inCommand)
    {
        CommandComing?.Invoke();
        return inCommand == Refused ? GameServerError.COMMON_TABLE_ERROR : GameServerError.SUCCESS;
    }

    /// <summary>The player has seen what shows, and says yes to every question; false when nothing shows.</summary>
    private bool Answer()
    {
        if (ScenebaseSystem.CurrentScene?.PopupSystem is not { } popups) return false;
        if ((popups.CurrentAddPopup ?? popups.CurrentPopup) is not { } popup) return false;
        if (reading == null)
        {
            Shown.AddRange(popup.FindAll<Label>().Select(static label => label.Text));
            PopupsSeen++;
            reading = PopupsSeen == ReadsAnewUnder ? Hub.RefreshUser() : Task.CompletedTask;
        }
        if (!reading.IsCompleted) return true;
        reading = null;
        if (popup is CommonDialogPopup question) question.Close(true);
        else popup.Close();
        return true;
    }

    /// <summary>The server's time goes as the game's frames do.</summary>
    private sealed class StageTime(PlayerDays inDays) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => firstNoon.AddSeconds(inDays.lived + inDays.player.Stage.Clock.RealTime);
    }
}
