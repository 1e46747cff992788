using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>A monkey plays in each scene. Whoever sits down after it can play on, and the game and the server still agree.</summary>
public sealed class MonkeyTests : IDisposable
{
    public enum Cage
    {
        Title,
        FirstBattle,
        Lobby,
        Battle,
        HardBattle,
    }

    /// <summary>More of it: MONKEY=60:5 is an hour in each scene, by five monkeys.</summary>
    private static readonly int[] wish = [.. (Environment.GetEnvironmentVariable("MONKEY") ?? "1:1").Split(':').Select(int.Parse)];

    private readonly PlayerDays days = new();
    private readonly List<string> faults = [];
    private readonly Keeper keeper;

    public MonkeyTests()
    {
        keeper = new Keeper(days.Player);
        PlatformController.ProductionServer = () => Task.FromResult(days.Server.Url);
        LocalPlayers.Add("");
        Device.IsNetworkReachable = static () => true;
        Log.Sink = line =>
        {
            if (line.StartsWith("error", StringComparison.Ordinal)) faults.Add($"{Keeper.Place}: {line}");
        };
    }

    public static TheoryData<Cage, int> Visits => [.. from seed in Enumerable.Range(1, wish[1]) from cage in Enum.GetValues<Cage>() select new TheoryDataRow<Cage, int>(cage, seed)];

    public void Dispose() => days.Dispose();

    [Theory]
    [MemberData(nameof(Visits))]
    public void NothingBreaksUnderAMonkey(Cage inCage, int inSeed)
    {
        (Luck.Well512, Luck.Chance) = (new Well512(inSeed), new Chance(inSeed));
        ScenebaseSystem.BackToTitle();
        if (inCage >= Cage.Lobby)
        {
            keeper.ComeHome();
            GrowUp();
        }
        var monkey = new Monkey(days.Player, inSeed);
        try
        {
            for (int minute = 0; minute < wish[0]; minute++)
            {
                Enter(inCage);
                monkey.Play(60);
                keeper.ComeHome();
                days.AssertInStep();
                days.Give(eAssetType.STAMINA, 50);
                keeper.BeginRun();
            }
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"{fault.Message}\nThe monkey\n{monkey.Story}\n{string.Join('\n', faults)}", fault);
        }
        Assert.True(faults.Count == 0, $"{string.Join('\n', faults)}\nThe monkey\n{monkey.Story}");
    }

    /// <summary>To the place where the monkey plays. In the title and in the first battle everybody is new.</summary>
    private void Enter(Cage inCage)
    {
        switch (inCage)
        {
            case Cage.Title or Cage.FirstBattle:
                LocalPlayers.Add("");
                ScenebaseSystem.BackToTitle();
                if (inCage == Cage.FirstBattle) keeper.BeginLesson();
                break;
            case Cage.Lobby:
                keeper.ComeHome();
                break;
            default:
                keeper.ComeHome();
                PlayerDays.Hub.Battle.SetBattleMode(inCage == Cage.HardBattle ? eBattleMode.HARD : eBattleMode.NORMAL);
                days.Give(eAssetType.STAMINA, 50);
                keeper.BeginRun();
                break;
        }
    }

    /// <summary>Everything is open, and the purse is full.</summary>
    private void GrowUp()
    {
        foreach (var asset in (eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) days.Give(asset, 100_000);
        foreach (int wave in (int[])[12, 20, 30, 45, 60])
        {
            days.Give(eAssetType.STAMINA, 50);
            days.Play(wave);
        }
    }
}
