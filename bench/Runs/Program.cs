using System.Globalization;
using Fair.Engine;
using Fair.Robots;
using Fair.Runs;
using Fair.Tables;

// Robots play runs at several stages of a player's growth, and in several ways: dotnet run -c Release --project bench/Runs [runs of each kind] [first seed] [runs at once] [only kinds named so]
// They are given a card in the middle of a run, to see what it is worth: ... cards [runs with each card] [first seed] [runs at once] [only cards named so, or so]
// Or a restless player and a fickle server soak it: ... soak [waves in each mode] [first seed]
UserFiles.Folder = Directory.CreateTempSubdirectory("fair-runs").FullName;
string[] numbers = args.FirstOrDefault() is "soak" or "cards" ? args[1..] : args;
int first = Number(0, 40), seed = Number(1, 1), atOnce = Number(2, 3);
string only = numbers.ElementAtOrDefault(3) ?? "";
switch (args.FirstOrDefault())
{
    case "soak":
        Soak(Number(0, 500));
        break;
    case "cards":
        CardTrials.Play(first, seed, atOnce, only);
        break;
    default:
        PlayAll();
        break;
}
Directory.Delete(UserFiles.Folder, recursive: true);

int Number(int inPlace, int inOtherwise) => numbers.Length > inPlace ? int.Parse(numbers[inPlace], CultureInfo.InvariantCulture) : inOtherwise;

void PlayAll()
{
    var taken = new Takings();
    Console.WriteLine(Series.Heading);
    Series[] all =
    [
        new("beginner", Growth.FirstRun, eBattleMode.NORMAL, static () => new Beginner()),
        Good(Growth.FirstRun, 11), Good(Growth.DayOne, 17), Good(Growth.DaySeven, 26), Good(Growth.DayFourteen, 31), Good(Growth.DayThirty, 39), Good(Growth.DayNinety, 57),
        Good(Growth.DayFourteen, 11, eBattleMode.HARD), Good(Growth.DayThirty, 19, eBattleMode.HARD), Good(Growth.DayNinety, 43, eBattleMode.HARD),
        Way("merges at once", static () => new GoodPlayer { Merging = eMerging.AtOnce }),
        Way("never merges", static () => new GoodPlayer { Merging = eMerging.Never }),
        Way("ignores items", static () => new GoodPlayer { IsUsingItems = false }),
        Way("at random", static () => new Scatterbrain()),
    ];
    Series[] played = [.. all.Where(series => series.Name.Contains(only, StringComparison.Ordinal))];
    foreach (var series in played) series.Play(first, seed, atOnce, taken);
    foreach (var mode in played.Where(static series => series.HasGoal).GroupBy(static series => series.Mode)) Hurdles.Tell(mode.Key, [.. mode.SelectMany(static series => series.Waves)], mode.First().LastWave);
    taken.Tell();
}

void Soak(int inWaves)
{
    foreach (var mode in (eBattleMode[])[eBattleMode.NORMAL, eBattleMode.HARD])
    {
        var soak = new Soak(Growth.DayNinety, mode, seed);
        soak.Play(inWaves);
        Console.WriteLine($"{mode}: {soak.Waves} waves in {soak.Runs} runs, {soak.GivenUp} given up, {soak.Server.Results} results taken, {soak.Pauses} pauses; "
            + $"the server said {string.Join(", ", soak.Server.Said)}; "
            + $"{soak.Faults.Count} faults, {soak.LeftBehind} battles left behind");
        foreach (string fault in soak.Faults.Distinct().Take(20)) Console.WriteLine(fault);
    }
}

static Series Good(Growth inGrowth, int inGoal, eBattleMode inMode = eBattleMode.NORMAL) => new("good", inGrowth, inMode, static () => new GoodPlayer(), inGoal);

static Series Way(string inPlayer, Func<Robot> inRobot) => new(inPlayer, Growth.DayThirty, eBattleMode.NORMAL, inRobot);
