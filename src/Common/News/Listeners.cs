namespace Fair.Game.Common;

/// <summary>Who hears which news, in the order in which they came.</summary>
internal sealed class Listeners(string inKind)
{
    private readonly Dictionary<eEventName, List<Listener>> events = [];

    private sealed record Listener(Delegate Handler, Action<object?[]> Call, bool IsOnce);

    public bool Has(eEventName eventName) => events.ContainsKey(eventName);

    public void Add(eEventName eventName, Delegate inHandler, Action<object?[]> inCall, bool isOnce = false)
    {
        string name = inHandler.Method.Name;
        if (events.TryGetValue(eventName, out var listeners) && listeners.Exists(known => !known.IsOnce && known.Handler == inHandler))
        {
            Log.Info($"[EventManager] 检查{inKind}是否存在: {eventName}, 已存在");
            if (isOnce) Log.Info($"[EventManager] Once事件已存在: {eventName}, {inKind}: {name}");
            else Log.Warning($"[EventManager] 事件重复注册: {eventName}, {inKind}: {name}");
            return;
        }
        if (listeners == null)
        {
            events[eventName] = listeners = [];
            Log.Info($"[EventManager] 创建新事件列表: {eventName}");
        }
        listeners.Add(new Listener(inHandler, inCall, isOnce));
        Log.Info($"[EventManager] 注册{inKind}: {eventName}, {inKind}: {name}, 当前监听数: {listeners.Count}");
    }

    public void Remove(eEventName eventName, Delegate inHandler)
    {
        if (!events.TryGetValue(eventName, out var listeners) || listeners.RemoveAll(known => known.Handler == inHandler) == 0) return;
        Log.Info($"[EventManager] 移除{inKind}: {eventName}, {inKind}: {inHandler.Method.Name}, 剩余监听数: {listeners.Count}");
        DropIfEmpty(eventName, listeners);
    }

    public void RemoveAll(eEventName eventName)
    {
        if (events.Remove(eventName, out var listeners)) Log.Info($"[EventManager] 移除所有{inKind}事件: {eventName}, 移除数量: {listeners.Count}");
    }

    /// <summary>False when nobody listens.</summary>
    public bool Tell(eEventName eventName, object?[] args)
    {
        if (!events.TryGetValue(eventName, out var listeners)) return false;
        Log.Info($"[EventManager] 执行{inKind}事件: {eventName}, 监听数: {listeners.Count}");
        foreach (var listener in listeners.ToArray())
        {
            if (listener.IsOnce)
            {
                Log.Info($"[EventManager] 触发Once事件: {eventName}, {inKind}: {listener.Handler.Method.Name}");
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
        if (events.TryGetValue(eventName, out var listeners) && listeners.Remove(inListener)) DropIfEmpty(eventName, listeners);
    }

    private void DropIfEmpty(eEventName eventName, List<Listener> inListeners)
    {
        if (inListeners.Count > 0) return;
        events.Remove(eventName);
        Log.Info($"[EventManager] 移除空事件列表: {eventName}");
    }
}
