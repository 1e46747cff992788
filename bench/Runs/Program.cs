using System.Diagnostics;
using Fair.Robots;
using Fair.Tables;

// Robots play first runs: dotnet run -c Release --project bench/Runs
int runs = args.Length > 0 ? int.Parse(args[0], System.Globalization.CultureInfo.InvariantCulture) : 10;
for (int seed = 1; seed <= runs; seed++)
{
    long start = Stopwatch.GetTimestamp();
    var run = new RobotRun(new Growth(), eBattleMode.NORMAL, seed);
    run.Play(new Beginner());
    var log = run.Battle.BattleLog;
    double real = Stopwatch.GetElapsedTime(start).TotalSeconds;
    Console.WriteLine($"seed {seed}: wave {run.Battle.Wave.ClearWave}, {run.Seconds / 60:0.0} min, {log.TotalSpinCount} spins, {log.TotalGoldCount} coins, x{run.Seconds / real:0}");
}
