using Fair.Desktop;

namespace Fair.Walkthrough;

/// <summary>A game with its own server and nobody to see it. Several can be open in one folder.</summary>
internal sealed class HomeGame : IDisposable
{
    /// <summary>Frames pass much faster than the server can answer.</summary>
    private static readonly StartupRpcOptions patient =
        new() { httpTimeout = 600_000, connectTimeoutTotal = 600_000, connectTimeoutOnce = 300_000, heartbeatTimeout = 600_000, answerTimeout = 600_000 };

    private readonly HomeServer home = new();
    private readonly Stage stage;
    private readonly ExecutionContext inside;
    private readonly TestKit.Player player;
    private bool isClosed;

    public HomeGame(string inFolder)
    {
        var outside = SynchronizationContext.Current;
        stage = new Stage();
        UserFiles.Folder = inFolder;
        Log.Sink = static _ => { };
        Ux3.Startup(new StartupOptions { rpc = patient });
        home.Open();
        player = new TestKit.Player(stage) { IsWaitingOutside = static () => Sender.Default.IsWaiting };
        stage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));
        inside = ExecutionContext.Capture()!;
        SynchronizationContext.SetSynchronizationContext(outside);
    }

    /// <summary>Whatever asks for the game's own things finds those of this one.</summary>
    public void Do(Action<TestKit.Player> inDeed) => ExecutionContext.Run(inside, _ =>
    {
        SynchronizationContext.SetSynchronizationContext(stage.Context);
        inDeed(player);
    }, null);

    public void Dispose()
    {
        if (isClosed) return;
        isClosed = true;
        Do(_ =>
        {
            LoginManager.Leave();
            home.Dispose();
        });
    }
}
