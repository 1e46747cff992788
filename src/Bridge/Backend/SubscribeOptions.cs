namespace Fair.Game.Bridge.Backend;

public sealed class SubscribeOptions
{
    public Action<string, byte[]>? OnMessage { get; set; }
    public Action<Exception>? OnError { get; set; }
    public bool AutoReconnect { get; set; } = true;
    public int ReconnectInterval { get; set; } = 5000;
    public int MaxReconnectAttempts { get; set; }
}
