using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>The whole game from its first scene on, the server behind it, and somebody sensible who can play in it.</summary>
public sealed class GrownFair : IDisposable
{
    private readonly List<string> faults = [];

    public GrownFair(int inSeed = 1, bool isDoorUsed = false)
    {
        Days = new PlayerDays(isDoorUsed);
        Keeper = new Keeper(Days.Player);
        (Luck.Well512, Luck.Chance) = (new Well512(inSeed), new Chance(inSeed));
        PlatformController.ProductionServer = () => Task.FromResult(Days.Url);
        LocalPlayers.Add("");
        Device.IsNetworkReachable = static () => true;
        Log.Sink = line =>
        {
            if (line.StartsWith("error", StringComparison.Ordinal)) faults.Add($"{Keeper.Place}: {line}");
        };
        ScenebaseSystem.BackToTitle();
    }

    public PlayerDays Days { get; }

    public Keeper Keeper { get; }

    /// <summary>What went wrong without stopping the game.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>Everything is open, and the purse is full.</summary>
    public void GrowUp()
    {
        Keeper.ComeHome();
        foreach (var asset in (eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) Days.Give(asset, 100_000);
        foreach (int wave in (int[])[12, 20, 30, 45, 60])
        {
            Days.Give(eAssetType.STAMINA, 50);
            Days.Play(wave);
        }
        Keeper.ComeHome();
    }

    public void Dispose() => Days.Dispose();
}
