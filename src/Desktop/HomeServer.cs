using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Server;

namespace Fair.Desktop;

/// <summary>
/// The game's own server, on this machine only. It starts while the window opens;
/// a start that failed is tried again when asked for.
/// </summary>
internal sealed class HomeServer : IDisposable
{
    private Task<GameServer>? running;

    public void Open()
    {
        running = Start();
        Device.IsNetworkReachable = static () => true; // nothing leaves this machine
        PlatformController.ProductionServer = async () =>
        {
            if (running is not { IsFaulted: false }) running = Start();
            return (await running).Url;
        };
    }

    /// <summary>Plays on a server elsewhere.</summary>
    public void UseOther(string inAddress) => PlatformController.ProductionServer = () => Task.FromResult(inAddress);

    /// <summary>Lets the server finish what it has begun, away from the main thread, whose frames have ended.</summary>
    public void Dispose()
    {
        if (running is { IsCompletedSuccessfully: true }) Task.Run(running.Result.StopAsync).GetAwaiter().GetResult();
    }

    private static Task<GameServer> Start() => Task.Run(static async () =>
    {
        Directory.CreateDirectory(UserFiles.Folder);
        return await GameServer.Start(new ServerOptions { Database = UserFiles.PathOf("fair.db"), Log = Log.Error });
    });
}
