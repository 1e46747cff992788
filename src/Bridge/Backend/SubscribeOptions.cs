namespace Fair.Game.Bridge.Backend;

public sealed class SubscribeOptions
{
    /// <summary>Who wrote it and when is said by the channel; only the text and what is attached are the writer's own.</summary>
    public Action<Message>? OnMessage { get; set; }
    public Action<Exception>? OnError { get; set; }
    public bool AutoReconnect { get; set; } = true;
    public int ReconnectInterval { get; set; } = 5000;
    public int MaxReconnectAttempts { get; set; }
}
