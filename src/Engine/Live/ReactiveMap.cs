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

    public IReadOnlyCollection<Reactive<int>> Values => values.Values;

    public List<Reactive<int>> All => [.. values.Values];

    public bool TryGet(TKey inKey, [NotNullWhen(true)] out Reactive<int>? outValue) => values.TryGetValue(inKey, out outValue);

    public void Clear() => values.Clear();
}
