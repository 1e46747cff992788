using System.Diagnostics;
using Fair.Robots;
using Fair.Tables;

namespace Fair.Runs;

/// <summary>Many runs of the same player, and how they went.</summary>
public sealed class Series(string inPlayer, Growth inGrowth, eBattleMode inMode, Func<Robot> inRobot)
{
    public static string Heading => $"{"player",-26} {"waves cleared: 10 25 50 75 90 %",-32} {"minutes",8} {"to wave 20",11} {"spins/wave",11} {"coins/wave",11} {"x real time",12}";

    public string Name => $"{inPlayer}, {inGrowth.Name}, {inMode.ToString().ToLowerInvariant()}";

    /// <param name="inAtOnce">So many runs play side by side.</param>
    public void Play(int inRuns, int inSeed, int inAtOnce, Takings outTaken)
    {
        var waves = new List<int>();
        double seconds = 0, spins = 0, coins = 0, fought = 0;
        long start = Stopwatch.GetTimestamp();
        Parallel.For(0, inRuns, new ParallelOptions { MaxDegreeOfParallelism = inAtOnce }, i =>
        {
            var robot = inRobot();
            var run = new RobotRun(inGrowth, inMode, inSeed + i, robot);
            run.Play(robot);
            var log = run.Battle.BattleLog;
            int wave = run.Battle.Wave.ClearWave;
            lock (waves)
            {
                waves.Add(wave);
                (seconds, spins, coins, fought) = (seconds + run.Seconds, spins + log.TotalSpinCount, coins + log.TotalGoldCount, fought + wave + 1);
                outTaken.Add(run.Battle, robot, Name);
            }
        });
        double real = Stopwatch.GetElapsedTime(start).TotalSeconds;
        waves.Sort();
        string spread = string.Concat(((double[])[0.1, 0.25, 0.5, 0.75, 0.9]).Select(share => $"{waves[(int)(share * (inRuns - 1))],5}"));
        Console.WriteLine($"{Name,-26} {spread,-32} {seconds / 60 / inRuns,8:0.0} {seconds / 60 / fought * 20,11:0.0} "
            + $"{spins / fought,11:0.0} {coins / fought,11:0} {seconds / real,12:0}");
    }
}
