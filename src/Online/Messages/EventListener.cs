namespace Fair.Game.Online;

/// <summary>Someone who waits for events of one type.</summary>
public sealed class EventListener(EventEmitter emitter, string type, Action<EventArgs> listener, bool once)
{
    public EventEmitter emitter { get; } = emitter;

    public string type { get; } = type;

    public Action<EventArgs> listener { get; } = listener;

    /// <summary>Hears the next time only.</summary>
    public bool once { get; } = once;

    /// <summary>Hears nothing more, not even of the event that is being told now.</summary>
    public void Off() => emitter.Off(this);
}

/// <summary>An event on its way through its listeners.</summary>
public sealed class EventArgs(string type, object? data)
{
    public string type { get; } = type;

    public object? data { get; } = data;

    /// <summary>Set by a listener after which no other shall hear of it.</summary>
    public bool cancel { get; set; }
}
