namespace Fair.Game.Bridge.Backend;

/// <summary>A room in which everyone hears everyone.</summary>
public interface IDuplexChannel : IDisposable
{
    Task<ResultCode> PublishAsync(string text, byte[] customData);

    Task SubscribeTask { get; }

    void StartSubscribe(SubscribeOptions options);

    void StopSubscribe();
}
