namespace Fair.Game.Common;

/// <summary>Tells news to whoever wants to hear them, without either side knowing the other. A scene takes its listeners along when it goes.</summary>
public static class EventManager
{
    private static readonly Listeners actions = new("Action"), functions = new("Function");
    private static Stage? stage;

    private static Listeners Actions => Following(actions);

    private static Listeners Functions => Following(functions);

    public static void On(eEventName eventName, Action action) => Actions.Add(eventName, action, _ => action());

    public static void On(eEventName eventName, Action<object?[]> action) => Actions.Add(eventName, action, action);

    /// <summary>What a function answers is dropped.</summary>
    public static void On(eEventName eventName, Func<object?> func) => Functions.Add(eventName, func, _ => func());

    public static void On(eEventName eventName, Func<object?[], object?> func) => Functions.Add(eventName, func, args => func(args));

    /// <summary>Hears the next time only.</summary>
    public static void Once(eEventName eventName, Action action) => Actions.Add(eventName, action, _ => action(), isOnce: true);

    public static void Once(eEventName eventName, Func<object?> func) => Functions.Add(eventName, func, _ => func(), isOnce: true);

    public static void Off(eEventName eventName, Action action) => actions.Remove(eventName, action);

    public static void Off(eEventName eventName, Action<object?[]> action) => actions.Remove(eventName, action);

    public static void Off(eEventName eventName, Func<object?> func) => functions.Remove(eventName, func);

    public static void Off(eEventName eventName, Func<object?[], object?> func) => functions.Remove(eventName, func);

    public static void OffAll(eEventName eventName)
    {
        actions.RemoveAll(eventName);
        functions.RemoveAll(eventName);
    }

    public static bool Has(eEventName eventName)
    {
        var (isAction, isFunction) = (actions.Has(eventName), functions.Has(eventName));
        Log.Info($"[EventManager] 检查事件是否存在: {eventName}, Action: {isAction}, Function: {isFunction}");
        return isAction || isFunction;
    }

    /// <summary>Tells everyone who listens now; who comes or goes meanwhile counts from the next time on.</summary>
    public static void Emit(eEventName eventName, params object?[] args)
    {
        Log.Info($"[EventManager] 触发事件: {eventName}");
        if (!actions.Tell(eventName, args)) Log.Warning($"[EventManager] 事件不存在: {eventName}");
        functions.Tell(eventName, args);
    }

    public static void ClearAllListeners() =>
        Log.Info($"[EventManager] 清理所有事件监听器, 移除Action: {actions.Clear()}, Function: {functions.Clear()}");

    /// <summary>Listeners belong to the stage they came from; another one begins without any.</summary>
    private static Listeners Following(Listeners inListeners)
    {
        if (stage == Stage.Current) return inListeners;
        if (stage != null) stage.SceneUnloaded -= ClearAllListeners;
        ClearAllListeners();
        stage = Stage.Current;
        stage.SceneUnloaded += ClearAllListeners;
        return inListeners;
    }
}
