using System.Collections;

namespace Fair.Game.Online;

/// <summary>A list that can change while somebody walks through it: the walk goes over a copy, made only after a change.</summary>
public sealed class CachedList<T> : IEnumerable<T>
{
    private readonly List<T> list = [];
    private T[]? cache;

    public int Count => list.Count;

    public T this[int index]
    {
        get => list[index];
        set
        {
            list[index] = value;
            cache = null;
        }
    }

    public void Add(T item)
    {
        list.Add(item);
        cache = null;
    }

    public bool Remove(T item)
    {
        bool isGone = list.Remove(item);
        if (isGone) cache = null;
        return isGone;
    }

    public void RemoveAt(int index)
    {
        list.RemoveAt(index);
        cache = null;
    }

    public void Clear()
    {
        list.Clear();
        cache = null;
    }

    public void Sort(Comparison<T> comparison)
    {
        list.Sort(comparison);
        cache = null;
    }

    /// <summary>The same array until the next change; nobody writes into it.</summary>
    public T[] ToArray() => cache ??= [.. list];

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)ToArray()).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
