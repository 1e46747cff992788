/*
 * Keeps a list of handlers per event name and calls them on Emit. On and Once both go through Add,
 * which first lets FollowStage tie the shared table to the current Stage. A name stays in the
 * table only while it has listeners, so Has needs to look at the keys alone; whoever removes a
 * listener must keep that true.
 */
namespace Fair.Game.Common;

/// <summary>Tells news to whoever wants to hear them, without either side knowing the other. A scene takes its listeners along when it goes.</summary>
public static class EventManager
{
    private static readonly Dictionary<eEventName, List<Listener>> events = [];
    private static Stage? stage;

    /// <summary>
    /// Record equality covers both fields: the same action may stand once under On and once under
    /// Once, while a repeat of either is a duplicate. Off compares the Handler alone and removes
    /// both.
    /// </summary>
    private sealed record Listener(Action Handler, bool IsOnce);

    public static void On(eEventName eventName, Action action) => Add(eventName, new Listener(action, IsOnce: false));

    /// <summary>Hears the next time only.</summary>
    public static void Once(eEventName eventName, Action action) => Add(eventName, new Listener(action, IsOnce: true));

    public static void Off(eEventName eventName, Action action)
    {
        if (!events.TryGetValue(eventName, out var listeners) || listeners.RemoveAll(listener => listener.Handler == action) == 0) return;
        Log.Info($"[EventManager] 移除Action: {eventName}, Action: {action.Method.Name}, 剩余监听数: {listeners.Count}");
        if (listeners.Count == 0) events.Remove(eventName);
    }

    public static void OffAll(eEventName eventName)
    {
        if (events.Remove(eventName, out var listeners)) Log.Info($"[EventManager] 移除所有Action事件: {eventName}, 移除数量: {listeners.Count}");
    }

    public static bool Has(eEventName eventName) => events.ContainsKey(eventName);

    /// <summary>Tells everyone who listens now; who comes or goes meanwhile counts from the next time on.</summary>
    public static void Emit(eEventName eventName)
    {
        Log.Info($"[EventManager] 触发事件: {eventName}");
        if (!events.TryGetValue(eventName, out var listeners))
        {
            Log.Warning($"[EventManager] 事件不存在: {eventName}");
            return;
        }
        // Handlers may call On, Once or Off, and changing the list during the loop would make
        // foreach throw. A listener removed by an earlier handler is still called in this round.
        foreach (var listener in listeners.ToArray())
        {
            // Removed before its call, so a handler that emits the same event does not hear it
            // again, and one that calls Once anew is not refused as a duplicate.
            if (listener.IsOnce) Forget(eventName, listener);
            try
            {
                listener.Handler();
            }
            catch (Exception fault)
            {
                // Caught for each listener, so one that fails does not keep the rest from hearing.
                Log.Error($"[EventManager] 执行Action事件出错: {eventName}, Action: {listener.Handler.Method.Name}, 错误: {fault}");
            }
        }
    }

    public static void ClearAllListeners()
    {
        Log.Info($"[EventManager] 清理所有事件监听器, 移除Action: {events.Values.Sum(listeners => listeners.Count)}, Function: 0");
        events.Clear();
    }

    private static void Add(eEventName eventName, Listener inListener)
    {
        FollowStage();
        if (!events.TryGetValue(eventName, out var listeners)) events[eventName] = listeners = [];
        if (listeners.Contains(inListener))
        {
            Log.Warning($"[EventManager] 事件重复注册: {eventName}, Action: {inListener.Handler.Method.Name}");
            return;
        }
        listeners.Add(inListener);
        Log.Info($"[EventManager] 注册Action: {eventName}, Action: {inListener.Handler.Method.Name}, 当前监听数: {listeners.Count}");
    }

    private static void Forget(eEventName eventName, Listener inListener)
    {
        if (events.TryGetValue(eventName, out var listeners) && listeners.Remove(inListener) && listeners.Count == 0) events.Remove(eventName);
    }

    private static void FollowStage()
    {
        if (stage == Stage.Current) return;
        // Without this, a later unload of the old stage would clear the listeners of the new one.
        if (stage != null) stage.SceneUnloaded -= ClearAllListeners;
        events.Clear();
        stage = Stage.Current;
        stage.SceneUnloaded += ClearAllListeners;
    }
}
