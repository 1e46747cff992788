using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Common;

/// <summary>A seed other than 0 makes a draw depend on it alone; without one the game's own generator rolls.</summary>
public static class IEnumerableExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? data) => data == null || !data.Any();

    public static void ForEach<T>(this IEnumerable<T> source, Action<T> action)
    {
        foreach (var item in source) action(item);
    }

    public static bool Exists<T>(this IReadOnlyList<T> source, Predicate<T> match) => source.Any(item => match(item));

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

    /// <summary>The elements, or those that fit, in another order; null if there is none.</summary>
    public static List<T>? GetShuffledList<T>(this IReadOnlyList<T>? originList, Func<T, bool>? predicate = null, int seed = 0)
    {
        List<T> shuffled = [.. originList.WhereFits(predicate)];
        shuffled.Shuffle(seed: seed);
        return shuffled.Count == 0 ? null : shuffled;
    }

    /// <summary>The places 0, 1, 2 … of as many elements as fit, in another order; null if there is none.</summary>
    public static List<int>? GetShuffledIndices<T>(this IReadOnlyList<T>? originList, Func<T, bool>? predicate = null, int seed = 0) =>
        Enumerable.Range(0, originList.WhereFits(predicate).Count).ToArray().GetShuffledList(seed: seed);

    /// <summary>Drops what is nothing or destroyed.</summary>
    public static void RemoveNullValues<T>(this List<T> originList) => originList.RemoveAll(static value => value.IsNull());

    /// <summary>Drops the first entry that holds the value.</summary>
    public static void RemoveValue<TKey, TValue>(this Dictionary<TKey, TValue> originDictionary, TValue value) where TKey : notnull where TValue : class
    {
        foreach (var (key, known) in originDictionary)
        {
            if (!ReferenceEquals(known, value) && !(known.IsNull() && value.IsNull())) continue;
            originDictionary.Remove(key);
            return;
        }
    }

    private static IReadOnlyList<T> WhereFits<T>(this IReadOnlyList<T>? inList, Func<T, bool>? inPredicate) =>
        inList == null ? [] : inPredicate == null ? inList : [.. inList.Where(inPredicate)];

    private static int Draw(int inCount, int? inSeed, Well512? inLuck = null) =>
        (int)(inSeed is { } seed ? Well512.GetRandomWithSeed(0, inCount, seed) : (inLuck ?? Luck.Well512).Next(0, inCount));
}
