namespace Fair.Tables;

internal static class Grouping
{
    /// <summary>The rows of each key, in the sheet's order.</summary>
    public static IReadOnlyDictionary<TKey, IReadOnlyList<T>> ToLists<T, TKey>(this IEnumerable<T> inRows, Func<T, TKey> inKey)
        where TKey : notnull
        => inRows.GroupBy(inKey).ToDictionary(rows => rows.Key, IReadOnlyList<T> (rows) => [.. rows]);
}
