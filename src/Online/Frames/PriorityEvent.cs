namespace Fair.Game.Online;

/// <summary>Handlers of one moment, the highest priority first. Who comes or goes during a pass counts from the next one on.</summary>
public sealed class PriorityEvent
{
    private readonly CachedList<Item> handles = [];
    private bool dirty;

    private readonly record struct Item(Action Action, int Priority);

    public void Add(Action action, int priority = 0)
    {
        handles.Add(new Item(action, priority));
        dirty = true;
    }

    /// <summary>Takes away one entry of a handler that may have several.</summary>
    public void Remove(Action action)
    {
        int at = Array.FindIndex(handles.ToArray(), item => item.Action == action);
        if (at >= 0) handles.RemoveAt(at);
    }

    public void Clear() => handles.Clear();

    /// <summary>A handler's fault ends the pass and is the caller's.</summary>
    public void Invoke()
    {
        if (dirty) handles.Sort(static (one, other) => other.Priority.CompareTo(one.Priority));
        dirty = false;
        foreach (var item in handles.ToArray()) item.Action();
    }
}
