namespace Fair.Rules;

/// <summary>Ratios are whole numbers in 1/10000. Whole amounts are always rounded up, so that no bonus vanishes.</summary>
public static class Ratio
{
    public const int One = 10000;

    /// <summary>The share <paramref name="inRatio"/> of <paramref name="inValue"/>, rounded up.</summary>
    public static int Of(int inValue, int inRatio) => (int)Of((long)inValue, inRatio);

    /// <inheritdoc cref="Of(int, int)"/>
    public static long Of(long inValue, long inRatio)
    {
        long product = inValue * inRatio;
        // Division cuts towards zero, which already is upwards below zero.
        return product > 0 ? (product + One - 1) / One : product / One;
    }
}
