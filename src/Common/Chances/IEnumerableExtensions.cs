namespace Fair.Game.Common;

/// <summary>A seed other than 0 makes a draw depend on it alone; without one the game's own generator rolls.</summary>
public static class IEnumerableExtensions
{
    /// <summary>Any of the elements, or of those that fit; the default if there is none.</summary>
    public static T? GetRandomValue<T>(this IReadOnlyList<T>? originList, Func<T, bool>? predicate = null, int seed = 0)
    {
        var fitting = originList.WhereFits(predicate);
        return fitting.Count == 0 ? default : fitting[Draw(fitting.Count, seed == 0 ? null : seed)];
    }

    /// <summary>Swaps each element with any other. Some orders come up a little more often than others; players are used to that.</summary>
    /// <param name="inLuck">A fight has a generator of its own, so that it can be repeated.</param>
    public static void Shuffle<T>(this IList<T> originList, Well512? inLuck = null, int seed = 0)
    {
        for (int i = 0; i < originList.Count; i++)
        {
            int other = Draw(originList.Count, seed == 0 ? null : seed + i, inLuck);
            (originList[i], originList[other]) = (originList[other], originList[i]);
        }
    }

    private static IReadOnlyList<T> WhereFits<T>(this IReadOnlyList<T>? inList, Func<T, bool>? inPredicate) =>
        inList == null ? [] : inPredicate == null ? inList : [.. inList.Where(inPredicate)];

    private static int Draw(int inCount, int? inSeed, Well512? inLuck = null) =>
        (int)(inSeed is { } seed ? Well512.GetRandomWithSeed(0, inCount, seed) : (inLuck ?? Luck.Well512).Next(0, inCount));
}
