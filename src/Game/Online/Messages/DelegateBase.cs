using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>Hands every message of the server to whom it concerns: the clock, the player's state, the listeners.</summary>
public abstract class DelegateBase
{
    private readonly Dictionary<string, List<EventListener>> listeners = [];

    public SyncData syncData { get; } = SyncData.Default;

    /// <summary>Hears every message, after those who wait for it by name.</summary>
    public event Action<ReceiveMsg>? OnMsg;

    /// <summary>Listens to the news that the server sends as this record.</summary>
    public EventListener On<T>(Action<ReceiveMsg<T>> callback) where T : RespBase => Add(callback, isOnce: false);

    /// <summary>Hears the next time only.</summary>
    public EventListener Once<T>(Action<ReceiveMsg<T>> callback) where T : RespBase => Add(callback, isOnce: true);

    protected void DoReceiveMsg(ReceiveMsg msg)
    {
        if (msg.time > 0) TimeUtil.ServerTime = msg.time;
        try
        {
            syncData.Merge(msg);
        }
        catch (FormatException fault)
        {
            Log.Fault(fault, "taking over the player's state");
        }
        try
        {
            Emit(msg);
            OnMsg?.Invoke(msg);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"a listener to {msg.cmd}");
        }
    }

    private EventListener Add<T>(Action<ReceiveMsg<T>> inCallback, bool isOnce) where T : RespBase
    {
        string name = CommandTable.PushName<T>();
        if (!listeners.TryGetValue(name, out var waiting)) listeners[name] = waiting = [];
        waiting.RemoveAll(static one => one.IsOff);
        var listener = new EventListener(msg => inCallback(new ReceiveMsg<T>(msg)), isOnce);
        waiting.Add(listener);
        return listener;
    }

    private void Emit(ReceiveMsg msg)
    {
        if (msg.cmd == null || !listeners.TryGetValue(msg.cmd, out var waiting)) return;
        foreach (var listener in waiting.ToArray()) listener.Hear(msg);
    }
}
