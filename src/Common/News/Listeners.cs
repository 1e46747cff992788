/*
 * Keeps a list of handlers for each event and calls them in the order of their registration. A
 * list exists only while it has an entry: Add creates it together with the first, and DropIfEmpty
 * removes it after the last, so Has needs only the key. Emit walks a copy of the list, takes a
 * one-time listener out before calling it, and catches faults so that the next handler still gets
 * its turn.
 */
namespace Fair.Game.Common;

/// <summary>Who hears which news, in the order in which they came.</summary>
/// <param name="isTold">The log hears who comes and goes.</param>
internal sealed class Listeners(string inKind, bool isTold)
{
    private readonly Dictionary<eEventName, List<Listener>> events = [];

    /// <summary>
    /// Handler is what callers are matched by, Call is what Emit runs.
    /// </summary>
    private sealed record Listener(Delegate Handler, Action<object?[]> Call, bool IsOnce);

    public bool Has(eEventName eventName) => events.ContainsKey(eventName);

    public void Add(eEventName eventName, Delegate inHandler, Action<object?[]> inCall, bool isOnce = false)
    {
        bool isPlain = TakesNothing(inHandler);
        string who = $"{eventName}, {inKind}: {inHandler.Method.Name}";
        // Only lasting entries block a new one. On twice with the same handler leaves one entry,
        // but Once twice leaves two, and the next Emit calls the handler twice.
        if (events.TryGetValue(eventName, out var listeners) && listeners.Exists(known => !known.IsOnce && known.Handler == inHandler))
        {
            if (isPlain) Log.Info($"[EventManager] 检查{inKind}是否存在: {eventName}, 已存在");
            if (isOnce) Tell($"Once事件已存在: {who}");
            else if (isTold) Log.Warning($"[EventManager] 事件重复注册: {who}");
            return;
        }
        if (isPlain && !isOnce) Tell($"注册{inKind}: {who}");
        if (listeners == null)
        {
            events[eventName] = listeners = [];
            Tell($"创建新事件列表: {eventName}");
        }
        listeners.Add(new Listener(inHandler, inCall, isOnce));
        Tell($"注册{inKind}: {who}, 当前监听数: {listeners.Count}");
    }

    public void Remove(eEventName eventName, Delegate inHandler)
    {
        // Takes out lasting and one-time entries of this handler alike; an unknown handler ends
        // here without a log line.
        if (!events.TryGetValue(eventName, out var listeners) || listeners.RemoveAll(known => known.Handler == inHandler) == 0) return;
        string who = $"{eventName}, {inKind}: {inHandler.Method.Name}";
        if (TakesNothing(inHandler)) Tell($"移除{inKind}: {who}");
        Tell($"移除{inKind}: {who}, 剩余监听数: {listeners.Count}");
        DropIfEmpty(eventName, listeners);
    }

    public void RemoveAll(eEventName eventName)
    {
        if (events.Remove(eventName, out var listeners)) Log.Info($"[EventManager] 移除所有{inKind}事件: {eventName}, 移除数量: {listeners.Count}");
    }

    /// <summary>False when nobody listens.</summary>
    public bool Emit(eEventName eventName, object?[] args)
    {
        if (!events.TryGetValue(eventName, out var listeners)) return false;
        Log.Info($"[EventManager] 执行{inKind}事件: {eventName}, 监听数: {listeners.Count}");
        // Handlers may add or remove listeners, and changing a list during its own foreach throws.
        // A handler removed during the round is therefore still called in it.
        foreach (var listener in listeners.ToArray())
        {
            if (listener.IsOnce)
            {
                Tell($"触发Once事件: {eventName}, {inKind}: {listener.Handler.Method.Name}");
                // Before the call, so that a handler emitting the same event does not find this
                // entry again, and one that throws is gone as well.
                Forget(eventName, listener);
            }
            try
            {
                listener.Call(args);
            }
            catch (Exception fault)
            {
                Log.Error($"[EventManager] 执行{inKind}事件出错: {eventName}, {inKind}: {listener.Handler.Method.Name}, 错误: {fault}");
            }
        }
        return true;
    }

    /// <returns>How many there were.</returns>
    public int Clear()
    {
        int count = events.Values.Sum(static listeners => listeners.Count);
        events.Clear();
        return count;
    }

    private void Forget(eEventName eventName, Listener inListener)
    {
        // Looks the list up anew, since an earlier handler of the round may have removed or
        // replaced it.
        if (events.TryGetValue(eventName, out var listeners) && listeners.Remove(inListener)) DropIfEmpty(eventName, listeners);
    }

    private void DropIfEmpty(eEventName eventName, List<Listener> inListeners)
    {
        if (inListeners.Count > 0) return;
        events.Remove(eventName);
        Tell($"移除空事件列表: {eventName}");
    }

    private void Tell(string inText)
    {
        if (isTold) Log.Info("[EventManager] " + inText);
    }

    private static bool TakesNothing(Delegate inHandler) => inHandler is Action or Func<object?>;
}
