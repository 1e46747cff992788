using System.Globalization;
using Fair.Robots;
using Fair.Runs;
using Fair.Tables;

// Robots play runs at several stages of a player's growth: dotnet run -c Release --project bench/Runs [runs of each kind] [first seed] [runs at once] [only kinds named so]
int runs = Number(0, 40), seed = Number(1, 1), atOnce = Number(2, 3);

var taken = new Takings();
Console.WriteLine(Series.Heading);
Series[] all =
[
    new("beginner", Growth.FirstRun, eBattleMode.NORMAL, static () => new Beginner()),
    .. ((Growth[])[Growth.FirstRun, Growth.DayOne, Growth.DaySeven, Growth.DayThirty]).Select(static growth => Good(growth, eBattleMode.NORMAL)),
    .. ((Growth[])[Growth.DaySeven, Growth.DayThirty]).Select(static growth => Good(growth, eBattleMode.HARD)),
];
foreach (var series in all.Where(series => series.Name.Contains(args.ElementAtOrDefault(3) ?? "", StringComparison.Ordinal))) series.Play(runs, seed, atOnce, taken);
taken.Tell();

int Number(int inPlace, int inOtherwise) => args.Length > inPlace ? int.Parse(args[inPlace], CultureInfo.InvariantCulture) : inOtherwise;

static Series Good(Growth inGrowth, eBattleMode inMode) => new("good", inGrowth, inMode, static () => new GoodPlayer());
