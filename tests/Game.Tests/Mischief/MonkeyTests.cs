using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>A monkey plays in each scene. Whoever sits down after it can play on, and the game and the server still agree.</summary>
public sealed class MonkeyTests
{
    public enum Cage
    {
        Title,
        FirstBattle,
        Lobby,
        Battle,
        HardBattle,
    }

    /// <summary>Minutes in each scene, and how many monkeys. MONKEY=60:5 is an hour in each scene, by five monkeys.</summary>
    private static readonly int[] wish = [.. (Environment.GetEnvironmentVariable("MONKEY") ?? "1:1").Split(':').Select(int.Parse)];

    public static TheoryData<Cage, int> Visits => [.. from seed in Enumerable.Range(1, wish[1]) from cage in Enum.GetValues<Cage>() select new TheoryDataRow<Cage, int>(cage, seed)];

    [Theory]
    [MemberData(nameof(Visits))]
    public void NothingBreaksUnderAMonkey(Cage inCage, int inSeed)
    {
        using var fair = new GrownFair(inSeed);
        if (inCage >= Cage.Lobby) fair.GrowUp();
        var monkey = new Monkey(fair.Days.Player, inSeed);
        try
        {
            for (int minute = 0; minute < wish[0]; minute++)
            {
                Enter(fair, inCage);
                monkey.Play(60);
                fair.Keeper.ComeHome();
                fair.Days.AssertInStep();
                fair.Days.Give(eAssetType.STAMINA, 50);
                fair.Keeper.BeginRun();
            }
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"{fault.Message}\nThe monkey\n{monkey.Story}\n{string.Join('\n', fair.Faults)}", fault);
        }
        Assert.True(fair.Faults.Count == 0, $"{string.Join('\n', fair.Faults)}\nThe monkey\n{monkey.Story}");
    }

    /// <summary>To the place where the monkey plays. In the title and in the first battle everybody is new.</summary>
    private static void Enter(GrownFair inFair, Cage inCage)
    {
        switch (inCage)
        {
            case Cage.Title or Cage.FirstBattle:
                LocalPlayers.Add("");
                ScenebaseSystem.BackToTitle();
                if (inCage == Cage.FirstBattle) inFair.Keeper.BeginLesson();
                break;
            case Cage.Lobby:
                inFair.Keeper.ComeHome();
                break;
            default:
                inFair.Keeper.ComeHome();
                PlayerDays.Hub.Battle.SetBattleMode(inCage == Cage.HardBattle ? eBattleMode.HARD : eBattleMode.NORMAL);
                inFair.Days.Give(eAssetType.STAMINA, 50);
                inFair.Keeper.BeginRun();
                break;
        }
    }
}
