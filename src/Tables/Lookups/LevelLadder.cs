namespace Fair.Tables;

internal static class LevelLadder
{
    /// <summary>The level that an amount of experience reaches, and what is left towards the next.</summary>
    public static (int Level, long Exp) Climb<T>(this IReadOnlyList<T> inRows, long inExp, Func<T, int> inLevel, Func<T, int> inNeeds)
    {
        long rest = inExp;
        foreach (var row in inRows)
        {
            if (rest < inNeeds(row)) return (inLevel(row), rest);
            rest -= inNeeds(row);
        }
        // At the top, players see all they ever earned.
        return (inRows.Count, inExp);
    }
}
