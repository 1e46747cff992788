using Fair.Tables;

namespace Fair.Runs;

/// <summary>Of a hundred runs that reach a wave, whatever the player's growth, so many end there.</summary>
internal static class Hurdles
{
    private const int ROW = 10;

    /// <summary>Of fewer runs that come so far it cannot be told how hard a wave is.</summary>
    private const int FEW = 10;

    public static void Tell(eBattleMode inMode, int[] inCleared, int inLastWave)
    {
        Console.WriteLine($"\n{inMode.ToString().ToLowerInvariant()}: % of the runs that end in a wave they reach");
        for (int wave = 1; wave <= inLastWave && inCleared.Count(cleared => cleared >= wave - 1) >= FEW; wave += ROW)
            Console.WriteLine($"{wave,3}-{wave + ROW - 1,-3} {string.Concat(Enumerable.Range(wave, ROW).Select(Share))}");

        string Share(int inWave)
        {
            int reached = inCleared.Count(cleared => cleared >= inWave - 1);
            return $"{(reached < FEW ? "." : $"{100 * inCleared.Count(cleared => cleared == inWave - 1) / reached}"),5}";
        }
    }
}
