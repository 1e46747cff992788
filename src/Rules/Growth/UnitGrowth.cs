namespace Fair.Rules;

/// <summary>What holds for the units of every player.</summary>
public static class UnitGrowth
{
    /// <summary>Myth units grow by stones; whoever owns one gets stones for each further copy.</summary>
    public const int MYTH_GRADE = 5;

    /// <summary>What a value has grown to at a level. Each level adds the same whole amount.</summary>
    public static int ValueAt(int inLevel, int inFirst, float inShareOfLevel) => inFirst + (inLevel - 1) * Ratio.Share(inFirst, inShareOfLevel);

    /// <summary>
    /// Units that fight beside a myth unit. They come with it, not marked as new, and always have its level.
    /// </summary>
    public static IReadOnlyList<int> CompanionsOf(int inUnitId) => inUnitId switch
    {
        UnitIds.HAMSTER => [UnitIds.WINDUP_BOT, UnitIds.COPPER_BOT],
        UnitIds.BEAVER => [UnitIds.TURTLE],
        _ => [],
    };
}
