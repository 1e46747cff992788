using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Common;

/// <summary>What can be asked of lists, and nobody asks.</summary>
public static class FurtherCollections
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? data) => data == null || !data.Any();

    public static void ForEach<T>(this IEnumerable<T> source, Action<T> action)
    {
        foreach (var item in source) action(item);
    }

    public static bool Exists<T>(this IReadOnlyList<T> source, Predicate<T> match) => source.Any(item => match(item));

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

    /// <summary>The elements, or those that fit, in another order; null if there is none.</summary>
    public static List<T>? GetShuffledList<T>(this IReadOnlyList<T>? originList, Func<T, bool>? predicate = null, int seed = 0)
    {
        List<T> shuffled = [.. (originList ?? []).Where(predicate ?? (static _ => true))];
        shuffled.Shuffle(seed: seed);
        return shuffled.Count == 0 ? null : shuffled;
    }

    /// <summary>The places 0, 1, 2 … of as many elements as fit, in another order; null if there is none.</summary>
    public static List<int>? GetShuffledIndices<T>(this IReadOnlyList<T>? originList, Func<T, bool>? predicate = null, int seed = 0) =>
        Enumerable.Range(0, originList?.Count(predicate ?? (static _ => true)) ?? 0).ToArray().GetShuffledList(seed: seed);
}
