using System.Globalization;
using Fair.Engine;
using Fair.Robots;
using Fair.Runs;
using Fair.Tables;

// Robots play runs at several stages of a player's growth: dotnet run -c Release --project bench/Runs [runs of each kind] [first seed] [runs at once] [only kinds named so]
// Or a restless player and a fickle server soak it: dotnet run -c Release --project bench/Runs soak [waves in each mode] [first seed]
UserFiles.Folder = Directory.CreateTempSubdirectory("fair-runs").FullName;
if (args.FirstOrDefault() == "soak")
{
    foreach (var mode in (eBattleMode[])[eBattleMode.NORMAL, eBattleMode.HARD])
    {
        var soak = new Soak(Growth.DayNinety, mode, Number(2, 1));
        soak.Play(Number(1, 500));
        Console.WriteLine($"{mode}: {soak.Waves} waves in {soak.Runs} runs, {soak.GivenUp} given up, {soak.Server.Results} results taken, {soak.Pauses} pauses; the server said {string.Join(", ", soak.Server.Said)}; "
            + $"{soak.Faults.Count} faults, {soak.LeftBehind} battles left behind");
        foreach (string fault in soak.Faults.Distinct().Take(20)) Console.WriteLine(fault);
    }
    return;
}

int runs = Number(0, 40), seed = Number(1, 1), atOnce = Number(2, 3);

var taken = new Takings();
Console.WriteLine(Series.Heading);
Series[] all =
[
    new("beginner", Growth.FirstRun, eBattleMode.NORMAL, static () => new Beginner()),
    .. ((Growth[])[Growth.FirstRun, Growth.DayOne, Growth.DaySeven, Growth.DayFourteen, Growth.DayThirty, Growth.DayNinety]).Select(static growth => Good(growth, eBattleMode.NORMAL)),
    .. ((Growth[])[Growth.DayFourteen, Growth.DayThirty, Growth.DayNinety]).Select(static growth => Good(growth, eBattleMode.HARD)),
];
foreach (var series in all.Where(series => series.Name.Contains(args.ElementAtOrDefault(3) ?? "", StringComparison.Ordinal))) series.Play(runs, seed, atOnce, taken);
taken.Tell();
Directory.Delete(UserFiles.Folder, recursive: true);

int Number(int inPlace, int inOtherwise) => args.Length > inPlace ? int.Parse(args[inPlace], CultureInfo.InvariantCulture) : inOtherwise;

static Series Good(Growth inGrowth, eBattleMode inMode) => new("good", inGrowth, inMode, static () => new GoodPlayer());
