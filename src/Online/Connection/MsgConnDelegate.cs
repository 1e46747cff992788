namespace Fair.Game.Online;

/// <summary>The game's connection, whichever client serves it now. Listeners stay while clients change.</summary>
public sealed class MsgConnDelegate : DelegateBase
{
    private static State Own => Stage.Current.Get<State>();

    /// <param name="standalone">Not the game's own one.</param>
    public MsgConnDelegate(bool standalone = false)
    {
        if (!standalone) current = this;
    }

    public event Action<EventPreconnectArgs>? OnPreconnect;

    public event Action<EventConnectedArgs>? OnConnected;

    public event Action<CloseReason>? OnClose;

    public static MsgConnDelegate? current { get => Own.current; private set => Own.current = value; }

    public MsgConnClient? client { get; private set; }

    /// <summary>Whatever needs the server has to wait: the connection is lost, or not there yet. Screens follow it and offer nothing that must fail.</summary>
    public Reactive<bool> IsAway { get; } = new(true);

    /// <summary>Ends the session before, if there is one, and starts a new one.</summary>
    public Task<bool> Connect(ConnectOptions options)
    {
        Close();
        client = new MsgConnClient();
        client.OnMsg += DoReceiveMsg;
        client.OnPreconnect += args =>
        {
            IsAway.Value = true;
            OnPreconnect?.Invoke(args);
        };
        client.OnConnected += args =>
        {
            IsAway.Value = false;
            OnConnected?.Invoke(args);
        };
        client.OnClose += reason =>
        {
            IsAway.Value = true;
            OnClose?.Invoke(reason);
        };
        return client.Connect(options);
    }

    public void Close()
    {
        client?.Destroy();
        client = null;
    }

    public void Interrupt() => client?.Interrupt();

    public void Send(SendMsg sendMsg) => client?.Send(sendMsg);

    public Task<ReceiveMsg> SendAsync(SendMsg sendMsg) => client?.SendAsync(sendMsg) ?? Task.FromResult(MsgConnClient.Offline(sendMsg));

    private sealed class State
    {
        public MsgConnDelegate? current;
    }
}
