namespace Fair.Game.Online;

/// <summary>Tells events to whoever listens to their type, in the order in which they came.</summary>
public class EventEmitter
{
    // A listener that leaves is replaced by nothing, so that others keep their places while an event is told.
    private readonly Dictionary<string, List<EventListener?>> listeners = [];

    public bool IsEmpty => listeners.Values.All(static list => list.Count == 0);

    public EventListener On(string type, Action<EventArgs> listener, bool once = false)
    {
        var added = new EventListener(this, type, listener, once);
        listeners.GetOrAdd(type, static _ => []).Add(added);
        return added;
    }

    public EventListener Once(string type, Action<EventArgs> listener) => On(type, listener, once: true);

    public void Off(EventListener listener)
    {
        if (!listeners.TryGetValue(listener.type, out var list)) return;
        for (int i = 0; i < list.Count; i++)
            if (list[i] == listener) list[i] = null;
    }

    public void Clear(string type) => listeners.Remove(type);

    public void Clear() => listeners.Clear();

    /// <summary>Who comes while an event is told hears of it, too.</summary>
    public void Emit(string type, object? data)
    {
        if (!listeners.TryGetValue(type, out var list)) return;
        var args = new EventArgs(type, data);
        for (int i = 0; i < list.Count && !args.cancel;)
        {
            var listener = list[i];
            if (listener is { once: false }) i++;
            else list.RemoveAt(i);
            listener?.listener(args);
        }
    }
}
