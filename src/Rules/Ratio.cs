namespace Fair.Rules;

/// <summary>Ratios are whole numbers in 1/10000. Whole amounts are always rounded up, so that no bonus vanishes.</summary>
public static class Ratio
{
    public const int ONE = 10000;

    /// <summary>The share <paramref name="inRatio"/> of <paramref name="inValue"/>, rounded up.</summary>
    public static int Of(int inValue, int inRatio) => (int)Of((long)inValue, inRatio);

    /// <inheritdoc cref="Of(int, int)"/>
    public static long Of(long inValue, long inRatio)
    {
        long product = inValue * inRatio;
        // Division cuts towards zero, which already is upwards below zero.
        return product > 0 ? (product + ONE - 1) / ONE : product / ONE;
    }

    /// <summary>
    /// A share written with a point, like 0.25, rounded up. It counts in decimals, so that 10 % of 300 are 30 and never 31.
    /// </summary>
    public static int Share(long inValue, float inShare)
        => (int)Math.Clamp(Math.Ceiling(inValue * (decimal)Math.Clamp(inShare, -1e9f, 1e9f)), int.MinValue, int.MaxValue);
}
