using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Game.Common;
using Fair.Server;
using Fair.Tables;

namespace Fair.Desktop;

/// <summary>
/// The game's own server, on this machine only. It starts while the window opens;
/// a start that failed is tried again when asked for.
/// </summary>
internal sealed class HomeServer : IDisposable
{
    private Task<GameServer>? running;

    private static string SavedGame => UserFiles.PathOf("fair.db");

    public void Open()
    {
        running = Start();
        Device.IsNetworkReachable = static () => true; // nothing leaves this machine
        PlatformController.ProductionServer = async () =>
        {
            if (running is not { IsFaulted: false }) running = Start();
            return (await Explained(running)).Url;
        };
    }

    /// <summary>Plays on a server elsewhere.</summary>
    public void UseOther(string inAddress) => PlatformController.ProductionServer = () => Task.FromResult(inAddress);

    /// <summary>Lets the server finish what it has begun, away from the main thread, whose frames have ended.</summary>
    public void Dispose()
    {
        if (running is { IsCompletedSuccessfully: true }) Task.Run(running.Result.StopAsync).GetAwaiter().GetResult();
    }

    /// <summary>Says what is wrong with the saved game. A damaged one makes room for a new one, which begins at the next attempt.</summary>
    private static async Task<GameServer> Explained(Task<GameServer> inStart)
    {
        try
        {
            return await inStart;
        }
        catch (SavedGameException fault)
        {
            throw new KnownTrouble(fault.Trouble switch
            {
                eSavedGameTrouble.InUse => Texts.SavedInUse,
                eSavedGameTrouble.Damaged => Texts.SavedDamaged(Path.GetFileName(GameServer.PutAside(SavedGame))),
                _ => Texts.SavedNotWritable,
            }, fault);
        }
    }

    private static Task<GameServer> Start() => Task.Run(static () => GameServer.Start(new ServerOptions { Database = SavedGame, Log = Log.Error }));
}
