/*
 * Passes events from whoever emits them to the handlers registered under the same name. Each
 * handler goes into one of two Listeners tables, one for actions and one for functions, wrapped
 * into a call that takes the argument array. Both tables live in the State kept by the current
 * stage, and the unloading of a scene empties them. Emit runs the actions before the functions.
 */
namespace Fair.Game.Common;

/// <summary>Tells news to whoever wants to hear them, without either side knowing the other. A scene takes its listeners along when it goes.</summary>
public static class EventManager
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>
    /// The handler is passed beside its wrapper because Off finds it by delegate equality, same
    /// method and same target, and the wrapper is a new delegate at each call.
    /// </summary>
    public static void On(eEventName eventName, Action action) => Own.actions.Add(eventName, action, _ => action());

    public static void On(eEventName eventName, Action<object?[]> action) => Own.actions.Add(eventName, action, action);

    /// <summary>What a function answers is dropped.</summary>
    public static void On(eEventName eventName, Func<object?> func) => Own.functions.Add(eventName, func, _ => func());

    public static void On(eEventName eventName, Func<object?[], object?> func) => Own.functions.Add(eventName, func, args => func(args));

    /// <summary>Hears the next time only.</summary>
    public static void Once(eEventName eventName, Action action) => Own.actions.Add(eventName, action, _ => action(), isOnce: true);

    public static void Once(eEventName eventName, Func<object?> func) => Own.functions.Add(eventName, func, _ => func(), isOnce: true);

    public static void Off(eEventName eventName, Action action) => Own.actions.Remove(eventName, action);

    public static void Off(eEventName eventName, Action<object?[]> action) => Own.actions.Remove(eventName, action);

    public static void Off(eEventName eventName, Func<object?> func) => Own.functions.Remove(eventName, func);

    public static void Off(eEventName eventName, Func<object?[], object?> func) => Own.functions.Remove(eventName, func);

    public static void OffAll(eEventName eventName)
    {
        Own.actions.RemoveAll(eventName);
        Own.functions.RemoveAll(eventName);
    }

    public static bool Has(eEventName eventName)
    {
        // Both tables are asked before the return, so the log shows both answers even when the
        // first is already true.
        var (isAction, isFunction) = (Own.actions.Has(eventName), Own.functions.Has(eventName));
        Log.Info($"[EventManager] 检查事件是否存在: {eventName}, Action: {isAction}, Function: {isFunction}");
        return isAction || isFunction;
    }

    /// <summary>Tells everyone who listens now; who comes or goes meanwhile counts from the next time on.</summary>
    public static void Emit(eEventName eventName, params object?[] args)
    {
        Log.Info($"[EventManager] 触发事件: {eventName}");
        if (!Own.actions.Emit(eventName, args)) Log.Warning($"[EventManager] 事件不存在: {eventName}");
        Own.functions.Emit(eventName, args);
    }

    /// <summary>
    /// The clearing happens while the log text is put together: without the log call no listener
    /// would be removed.
    /// </summary>
    public static void ClearAllListeners() =>
        Log.Info($"[EventManager] 清理所有事件监听器, 移除Action: {Own.actions.Clear()}, Function: {Own.functions.Clear()}");

    private sealed class State
    {
        public Listeners actions = new("Action", isTold: true), functions = new("Function", isTold: false);

        /// <summary>
        /// Subscribes when the state is made, thus before its tables can hold a listener.
        /// </summary>
        public State() => Stage.Current.SceneUnloaded += static scene =>
        {
            Log.Info($"[EventManager] 场景卸载，清理所有事件监听器: {scene.Name}");
            ClearAllListeners();
        };
    }
}
