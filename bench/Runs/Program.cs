using System.Globalization;
using Fair.Runs;
using Fair.Robots;
using Fair.Tables;

// Robots play runs at several stages of a player's growth: dotnet run -c Release --project bench/Runs [runs of each kind] [first seed]
int runs = args.Length > 0 ? int.Parse(args[0], CultureInfo.InvariantCulture) : 40;
int seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : 1;

var taken = new Takings();
Console.WriteLine(Series.Heading);
new Series("beginner", Growth.FirstRun, eBattleMode.NORMAL, static () => new Beginner()).Play(runs, seed, taken);
foreach (var growth in (Growth[])[Growth.FirstRun, Growth.DayOne, Growth.DaySeven, Growth.DayThirty])
    new Series("good", growth, eBattleMode.NORMAL, static () => new GoodPlayer()).Play(runs, seed, taken);
foreach (var growth in (Growth[])[Growth.DaySeven, Growth.DayThirty])
    new Series("good", growth, eBattleMode.HARD, static () => new GoodPlayer()).Play(runs, seed, taken);
taken.Tell();
