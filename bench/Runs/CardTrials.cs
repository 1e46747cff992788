using Fair.Robots;
using Fair.Tables;

namespace Fair.Runs;

/// <summary>The same runs with a card as a present and without it: the difference is what the card is worth.</summary>
internal static class CardTrials
{
    public static void Play(int inRuns, int inSeed, int inAtOnce, string inOnly)
    {
        Console.WriteLine(Series.Heading);
        int[] without = WavesWith(eUpgradeType.NONE);
        var gains = new List<(eUpgradeType Card, double Gain, double Error)>();
        foreach (var card in Enum.GetValues<eUpgradeType>().Where(card => card != eUpgradeType.NONE && inOnly.Split(',').Any(name => $"{card}".Contains(name, StringComparison.Ordinal))))
        {
            double[] more = [.. WavesWith(card).Zip(without, static (with, wave) => (double)(with - wave))];
            double mean = more.Average();
            gains.Add((card, mean, Math.Sqrt(more.Sum(one => (one - mean) * (one - mean)) / Math.Max(1, more.Length - 1) / more.Length)));
        }
        Console.WriteLine($"\n{"card, a present in wave 10",-46} {"waves more",11} {"give or take",13}");
        foreach (var (card, gain, error) in gains.OrderBy(static one => one.Gain)) Console.WriteLine($"{card,-46} {gain,11:+0.0;-0.0;0.0} {error,13:0.0}");

        int[] WavesWith(eUpgradeType inCard)
        {
            var series = new Series(inCard == eUpgradeType.NONE ? "no present" : $"{inCard}", Growth.DayThirty, eBattleMode.NORMAL, () => new GoodPlayer { Present = inCard });
            series.Play(inRuns, inSeed, inAtOnce);
            return series.Waves;
        }
    }
}
