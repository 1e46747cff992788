using System.Globalization;
using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Game.Common;
using Fair.Game.Host;
using Fair.Game.Player;
using Fair.Game.Startup;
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
    private bool isCopyWanted, isOpen;

    private static string SavedGame => UserFiles.PathOf("fair.db");

    public void Open()
    {
        running = Start();
        Device.IsNetworkReachable = static () => true; // nothing leaves this machine
        PlatformController.ProductionServer = async () =>
        {
            if (running is not { IsFaulted: false }) running = Start();
            var server = await Explained(running);
            if (!isOpen) TakeOver();
            isOpen = true;
            return server.Url;
        };
        EarlierState.Find = async player =>
        {
            var server = await running;
            return await server.TimeOfEarlierRole(player) is { } time ? new EarlierState(time, () => server.TakeEarlierRole(player)) : null;
        };
    }

    /// <summary>Plays on a server elsewhere.</summary>
    public void UseOther(string inAddress) => PlatformController.ProductionServer = () => Task.FromResult(inAddress);

    /// <summary>Another window may have had the saved game until now, and has kept its last wishes and choices in the preferences.</summary>
    private static void TakeOver()
    {
        string before = NLocalization.CurrentLanguage;
        SPlayerPrefs.Store.ReadAnew();
        if (!NLocalization.IsCurrentLanguage(before)) NLocalization.ChangeLanguage(NLocalization.CurrentLanguage); // whatever shows was written in the old one
    }

    /// <summary>Lets the server finish what it has begun, away from the main thread, whose frames have ended.</summary>
    public void Dispose()
    {
        if (running is { IsCompletedSuccessfully: true }) Task.Run(running.Result.StopAsync).GetAwaiter().GetResult();
    }

    /// <summary>
    /// Says what is wrong with the saved game. If there is a copy, the next attempt goes on with it: whoever asks for one has read that.
    /// Otherwise a damaged one makes room for a new one.
    /// </summary>
    private async Task<GameServer> Explained(Task<GameServer> inStart)
    {
        try
        {
            return await inStart;
        }
        catch (SavedGameException fault)
        {
            if (fault.Trouble is eSavedGameTrouble.Damaged or eSavedGameTrouble.Lost && GameServer.TimeOfCopy(SavedGame) is { } time)
            {
                isCopyWanted = true;
                throw new KnownTrouble(Texts.SavedCopy(time.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture)), fault) { Yes = Texts.Yes };
            }
            throw new KnownTrouble(fault.Trouble switch
            {
                eSavedGameTrouble.InUse => Texts.SavedInUse,
                eSavedGameTrouble.Damaged => Texts.SavedDamaged(MakeRoom()),
                _ => Texts.SavedNotWritable,
            }, fault);
        }
    }

    /// <returns>What the damaged saved game is called now.</returns>
    private static string MakeRoom()
    {
        ContentsPartSystem.Instance.Reward.Forget(); // the new one does not hold what waited to be shown
        return Path.GetFileName(GameServer.PutAside(SavedGame));
    }

    private Task<GameServer> Start()
    {
        bool isCopyTaken = isCopyWanted, isPlayed = LocalPlayers.IsAnybodyKnown;
        isCopyWanted = false;
        if (isCopyTaken) ContentsPartSystem.Instance.Reward.Forget();
        return Task.Run(() =>
        {
            if (isCopyTaken) GameServer.TakeCopy(SavedGame);
            return GameServer.Start(new ServerOptions { Database = SavedGame, IsPlayed = isPlayed, Log = Log.Error });
        });
    }
}
