using System.Diagnostics.CodeAnalysis;

namespace Fair.Engine;

/// <summary>Values by key that screens listen to. A value stays the same object for as long as it is there.</summary>
public sealed class ReactiveMap<TKey> where TKey : notnull
{
    private readonly Dictionary<TKey, Reactive<int>> values = [];

    public int this[TKey inKey]
    {
        set
        {
            if (values.TryGetValue(inKey, out var known)) known.Value = value;
            else values[inKey] = new Reactive<int>(value);
        }
    }

    public List<Reactive<int>> All => [.. values.Values];

    public bool TryGet(TKey inKey, [NotNullWhen(true)] out Reactive<int>? outValue) => values.TryGetValue(inKey, out outValue);

    /// <summary>Makes the value if it is new; what is there keeps its value.</summary>
    public void Ensure(TKey inKey) => values.TryAdd(inKey, new Reactive<int>(0));

    public void Clear() => values.Clear();
}
