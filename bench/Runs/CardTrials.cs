using Fair.Robots;
using Fair.Tables;

namespace Fair.Runs;

/// <summary>The same runs with a card as a present and without it: the difference is what the card is worth.</summary>
internal static class CardTrials
{
    /// <summary>All cards are held against the same runs without one: luck in those would shift them all.</summary>
    private const int MORE_WITHOUT = 4;

    public static void Play(int inRuns, int inSeed, int inAtOnce, string inOnly)
    {
        Console.WriteLine(Series.Heading);
        var (usual, usualError) = WavesWith(eUpgradeType.NONE, inRuns * MORE_WITHOUT);
        var gains = new List<(eUpgradeType Card, double Gain, double Error)>();
        foreach (var card in Enum.GetValues<eUpgradeType>().Where(card => card != eUpgradeType.NONE && inOnly.Split(',').Any(name => $"{card}".Contains(name, StringComparison.Ordinal))))
        {
            var (mean, error) = WavesWith(card, inRuns);
            gains.Add((card, mean - usual, Math.Sqrt(error * error + usualError * usualError)));
        }
        Console.WriteLine($"\n{"card, a present in wave 10",-46} {"waves more",11} {"give or take",13}");
        foreach (var (card, gain, error) in gains.OrderBy(static one => one.Gain)) Console.WriteLine($"{card,-46} {gain,11:+0.0;-0.0;0.0} {error,13:0.0}");

        (double Mean, double Error) WavesWith(eUpgradeType inCard, int inHowMany)
        {
            var series = new Series(inCard == eUpgradeType.NONE ? "no present" : $"{inCard}", Growth.DayThirty, eBattleMode.NORMAL, () => new GoodPlayer { Present = inCard });
            series.Play(inHowMany, inSeed, inAtOnce);
            double mean = series.Waves.Average();
            return (mean, Math.Sqrt(series.Waves.Sum(one => (one - mean) * (one - mean)) / Math.Max(1, inHowMany - 1) / inHowMany));
        }
    }
}
