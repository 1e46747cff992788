/*
 * Plays one kind of player many times in parallel and prints a single table row about it. Play
 * gives every run its own robot and seed, adds up the results under a lock, and leaves Waves and
 * LastWave for callers to read afterwards. The columns follow Heading, so a change to one needs
 * the same change in the other. At least one run is needed, since averages and shares are taken
 * from Waves.
 */
using System.Diagnostics;
using Fair.Game.Shell;
using Fair.Robots;
using Fair.Tables;

namespace Fair.Runs;

/// <summary>Many runs of the same player, and how they went.</summary>
/// <param name="inGoal">So many waves half of the runs should clear; 0 where there is no goal.</param>
public sealed class Series(string inPlayer, Growth inGrowth, eBattleMode inMode, Func<Robot> inRobot, int inGoal = 0)
{
    /// <summary>As many waves should take a quarter of an hour.</summary>
    private const int TWENTY = 20;

    public static string Heading => $"{"player",-34} {"goal",4} {"waves cleared: 10 25 50 75 90 %",-32} {"mean",5} {"minutes",8} {"20 waves",9} "
        + $"{"s/wave: board, march, fight, rest",34} {"spins/wave",11} {"coins/wave",11} {"x real time",12}";

    public string Name => $"{inPlayer}, {inGrowth.Name}, {inMode.ToString().ToLowerInvariant()}";

    public eBattleMode Mode => inMode;

    public bool HasGoal => inGoal > 0;

    /// <summary>Waves cleared in each run, in the order of the seeds.</summary>
    public int[] Waves { get; private set; } = [];

    /// <summary>Whoever clears this one has won.</summary>
    public int LastWave { get; private set; }

    /// <param name="inAtOnce">So many runs play side by side.</param>
    public void Play(int inRuns, int inSeed, int inAtOnce, Takings? outTaken = null)
    {
        Waves = new int[inRuns];
        double seconds = 0, spins = 0, coins = 0, fought = 0;
        var twenty = new List<double>();
        double[] phases = new double[4];
        long start = Stopwatch.GetTimestamp();
        Parallel.For(0, inRuns, new ParallelOptions { MaxDegreeOfParallelism = inAtOnce }, i =>
        {
            var robot = inRobot();
            // Seeds count up from the first, so two series with the same first seed meet the same
            // seeds run by run.
            var run = new RobotRun(inGrowth, inMode, inSeed + i, robot);
            run.Play(robot);
            var log = run.Battle.BattleLog;
            int wave = run.Battle.Wave.ClearWave;
            lock (twenty)
            {
                // Runs finish in any order, but each writes to its own index. For the averages per
                // wave a run counts one wave more than it cleared: 12 cleared are 13 fought.
                Waves[i] = wave;
                LastWave = run.Battle.Wave.MaxWave;
                (seconds, spins, coins, fought) = (seconds + run.Seconds, spins + log.TotalSpinCount, coins + log.TotalGoldCount, fought + wave + 1);
                // Index 20 exists only with 21 starts noted, so shorter runs stay out of this
                // average.
                if (run.WaveStarts.Count > TWENTY) twenty.Add(run.WaveStarts[TWENTY]);
                foreach (var (phase, time) in run.SecondsOf) phases[PartOf(phase)] += time;
                // Still inside the lock, so the runs of this series add to the takings one at a
                // time.
                outTaken?.Add(run.Battle, robot, Name);
            }
        });
        // Game seconds are summed over all runs but real time passes once, so runs side by side
        // raise the last column: three of 600 s within 60 s give 30.
        double real = Stopwatch.GetElapsedTime(start).TotalSeconds;
        int[] sorted = [.. Waves.Order()];
        // With 40 runs the indices are 3, 9, 19, 29 and 35, since fractions are cut off.
        string spread = string.Concat(((double[])[0.1, 0.25, 0.5, 0.75, 0.9]).Select(share => $"{sorted[(int)(share * (inRuns - 1))],5}"));
        Console.WriteLine($"{Name,-34} {(inGoal > 0 ? $"{inGoal}" : "-"),4} {spread,-32} {Waves.Average(),5:0.0} {seconds / 60 / inRuns,8:0.0} "
            + $"{(twenty.Count > 0 ? $"{twenty.Average() / 60:0.0}" : "-"),9} {string.Concat(phases.Select(time => $"{time / fought,6:0.0}")),34} "
            + $"{spins / fought,11:0.0} {coins / fought,11:0} {seconds / real,12:0}");
    }

    /// <summary>
    /// The numbers are positions in phases and follow the heading: board, march, fight, rest. Any
    /// phase not named here counts as rest.
    /// </summary>
    private static int PartOf(eSceneTaskType inPhase) => inPhase switch
    {
        eSceneTaskType.BATTLE_READY => 0,
        eSceneTaskType.BATTLE_RUN_START or eSceneTaskType.BATTLE_RUN_END => 1,
        eSceneTaskType.BATTLE_SIMULATE => 2,
        _ => 3,
    };
}
