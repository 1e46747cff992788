using Fair.Server;

namespace Fair.Game.Tests.Online;

/// <summary>The real game server with a memory on the disk, which can be pulled down and up again at the same address.</summary>
internal sealed class HomeServer : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("moonlit-fair-server");
    private ServerOptions options;
    private GameServer? running;

    public HomeServer()
    {
        options = new ServerOptions { Database = Path.Combine(folder.FullName, "fair.db") };
        Start();
        Url = Running.Url;
        options = options with { Port = new Uri(Url).Port };
    }

    public string Url { get; }

    public GameServer Running => running ?? throw new InvalidOperationException("The server is down.");

    public void Start() => running = Task.Run(() => GameServer.Start(options)).GetAwaiter().GetResult();

    public void Stop()
    {
        if (running is { } server) Task.Run(server.StopAsync).GetAwaiter().GetResult();
        running = null;
    }

    /// <summary>It comes back without knowing anybody.</summary>
    public void ForgetEverybody()
    {
        Stop();
        foreach (var file in folder.EnumerateFiles()) file.Delete();
        Start();
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }
}
