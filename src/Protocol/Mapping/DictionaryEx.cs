namespace Fair.Protocol;

public static class DictionaryEx
{
    /// <summary>What the map holds for the key, made and kept if there is nothing yet.</summary>
    public static TValue GetOrAdd<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey key, Func<TKey, TValue> factory) where TKey : notnull
    {
        map.GetOrAdd(key, factory, out var value);
        return value;
    }

    /// <summary>True when it had to be made.</summary>
    public static bool GetOrAdd<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey key, Func<TKey, TValue> factory, out TValue value) where TKey : notnull
    {
        if (map.TryGetValue(key, out value!)) return false;
        map[key] = value = factory(key);
        return true;
    }
}
