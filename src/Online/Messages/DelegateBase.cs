namespace Fair.Game.Online;

/// <summary>Hands every message of the server to whom it concerns: the clock, the player's state, the listeners.</summary>
public abstract class DelegateBase : EventEmitter
{
    public SyncData syncData { get; set; } = SyncData.Default;

    /// <summary>Hears every message, after those who wait for it by name.</summary>
    public event Action<ReceiveMsg>? OnMsg;

    /// <summary>Listens to the news that the server sends as this record.</summary>
    public EventListener On<T>(Action<ReceiveMsg<T>> callback) where T : RespBase => On(CommandTable.PushName<T>(), Opened(callback));

    /// <summary>Hears the next time only.</summary>
    public EventListener Once<T>(Action<ReceiveMsg<T>> callback) where T : RespBase => Once(CommandTable.PushName<T>(), Opened(callback));

    protected void DoReceiveMsg(ReceiveMsg msg)
    {
        if (msg.time > 0) TimeUtil.ServerTime = msg.time;
        Log.Guard(() => syncData.Merge(msg), "taking over the player's state");
        Log.Guard(() =>
        {
            if (msg.cmd != null) Emit(msg.cmd, msg);
            OnMsg?.Invoke(msg);
        }, $"a listener to {msg.cmd}");
    }

    private static Action<EventArgs> Opened<T>(Action<ReceiveMsg<T>> inCallback) where T : RespBase =>
        args => inCallback(new ReceiveMsg<T>((ReceiveMsg)args.data!));
}
