using System.Runtime.CompilerServices;
using Fair.ServerKit;

namespace Fair.Game.Tests.Startup;

/// <summary>The game as it starts on a desktop, with the real server behind a door. Everything that can go wrong on the way can be made to.</summary>
public sealed class GameStart : IDisposable
{
    /// <summary>Frames pass much faster than the server can answer.</summary>
    private static readonly StartupRpcOptions patient =
        new() { httpTimeout = 600_000, connectTimeoutTotal = 600_000, connectTimeoutOnce = 300_000, heartbeatTimeout = 600_000, answerTimeout = 600_000 };

    private readonly Stage stage = PlayerFolder.NewStage();
    private readonly string content = ContentFiles.Folder;
    private readonly DirectoryInfo otherContent = Directory.CreateTempSubdirectory("moonlit-fair-content");

    public GameStart()
    {
        SceneParts.Include(typeof(GameStart).Assembly);
        Log.Sink = Told.Add;
        LocalPlayers.Add("");
        Server = Task.Run(() => TestServer.Start()).GetAwaiter().GetResult();
        PlatformController.ProductionServer = () => Task.FromResult(Server.Url);
        Device.IsNetworkReachable = static () => true;
        Ux3.Startup(new StartupOptions { rpc = patient });
        Player = new TestKit.Player(stage) { IsWaitingOutside = static () => Sender.Default.IsWaiting };
    }

    public TestServer Server { get; }

    public TestKit.Player Player { get; }

    public List<string> Told { get; } = [];

    public NoWindow Window => (NoWindow)Player.Stage.Window;

    public void Begin() => Player.Stage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));

    public void BeginAndWait()
    {
        Begin();
        WaitFor(static () => Texts.PressToStart);
    }

    /// <summary>The text is read at each look, as the game has none before its start.</summary>
    public void WaitFor(Func<string> inText, [CallerArgumentExpression(nameof(inText))] string inName = "")
    {
        try
        {
            Player.WaitUntil(() => Player.Sees(inText()), $"{inName} shows");
        }
        catch (TimeoutException fault)
        {
            throw new TimeoutException($"{fault.Message} The log ends with:\n{string.Join('\n', Told.TakeLast(12))}");
        }
    }

    /// <summary>The same files, but for one, which now holds this. Nothing puts the right one back.</summary>
    public void ChangeContent(string inFile, string inText)
    {
        string changed = Path.GetDirectoryName(inFile)!;
        foreach (string folder in Directory.GetDirectories(content))
            if (Path.GetFileName(folder) != changed) Directory.CreateSymbolicLink(Path.Combine(otherContent.FullName, Path.GetFileName(folder)), folder);
        Directory.CreateDirectory(Path.Combine(otherContent.FullName, changed));
        foreach (string file in Directory.GetFiles(Path.Combine(content, changed))) File.Copy(file, Path.Combine(otherContent.FullName, changed, Path.GetFileName(file)));
        File.WriteAllText(Path.Combine(otherContent.FullName, inFile), inText);
        ContentFiles.Folder = otherContent.FullName;
    }

    public void RepairContent() => ContentFiles.Folder = content;

    /// <summary>From now on nobody can read what the server keeps of this player.</summary>
    public void Spoil(GDRole inRole) => Task.Run(() => Server.Spoil(inRole.id)).GetAwaiter().GetResult();

    public void Dispose()
    {
        otherContent.Delete(recursive: true);
        LoginManager.Leave();
        Task.Run(async () => await Server.DisposeAsync()).GetAwaiter().GetResult();
    }
}
