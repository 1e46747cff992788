/*
 * Keeps one entry per Add and prints, for each thing taken, its share of the runs and how far its
 * runs came compared with their own series. Add reads the battle as it stands at the call, so it
 * belongs at the end of a run. Tell only reads the list, so it comes after the last Add.
 */
using Fair.Game.Battle.Control;
using Fair.Robots;

namespace Fair.Runs;

/// <summary>How often cards, myths, items and modifiers were taken, and how much farther than others of their kind those runs came.</summary>
public sealed class Takings
{
    private readonly List<(string Series, int Wave, HashSet<string> Things)> runs = [];

    public void Add(BattleManager inBattle, Robot inRobot, string inSeries)
    {
        var myths = inBattle.Unit.SpawnedPlayerUnits.Where(static unit => unit.UnitGrade >= 5).ToArray();
        runs.Add((inSeries, inBattle.Wave.ClearWave,
        [
            .. inBattle.Upgrade.CurrentActiveUpgradeDic.Keys.Select(static card => $"card {card}"),
            .. myths.Select(static myth => $"myth {myth.UnitId}"),
            .. myths.SelectMany(static myth => myth.Equipment.MountEquipSlotDic.Values).Where(static item => item != null).Select(static item => $"item {item!.Id}"),
            .. inRobot.Modifiers.Select(static modifier => $"modifier {modifier}"),
        ]));
    }

    public void Tell()
    {
        // The mean of the same series is the yardstick, so an easy series does not flatter what
        // was taken in it. Runs of 10 and 20 waves have a mean of 15; a thing taken only in the
        // second shows +5.0.
        var means = runs.GroupBy(static run => run.Series).ToDictionary(static series => series.Key, static series => series.Average(static run => run.Wave));
        Console.WriteLine($"\n{"taken",-46} {"% of runs",10} {"waves more",11}");
        foreach (string thing in runs.SelectMany(static run => run.Things).Distinct().Order(StringComparer.Ordinal))
        {
            var with = runs.Where(run => run.Things.Contains(thing)).ToArray();
            Console.WriteLine($"{thing,-46} {100d * with.Length / runs.Count,10:0.0} {Math.Round(with.Average(run => run.Wave - means[run.Series]), 1),11:+0.0;-0.0;0.0}");
        }
    }
}
