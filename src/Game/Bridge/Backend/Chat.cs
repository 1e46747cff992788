/*
 * Declares what a chat is made of, with messages, subscription options and a channel to publish
 * and listen on, together with the client that is asked for channels. A client comes from
 * BuildAsync and answers GetChannelAsync with success until Dispose sets its flag. From then on
 * each such request ends in a failed task.
 */
namespace Fair.Game.Bridge.Backend;

public enum ChannelAccessType
{
    Public = 0,
    Private = 1,
}

public enum ResultCode
{
    SUCCESS = 0,
    ERROR_UNKNOWN = 1,
}

public enum MessageType
{
    Text = 0,
    System = 1,
    Notification = 2,
}

public enum MessageStatus
{
    Sending = 0,
    Sent = 1,
    Failed = 2,
}

public sealed class Message
{
    public string? Text { get; set; }
    public DateTime PublishTime { get; set; }
    public string? PublisherAccountId { get; set; }
    public byte[]? CustomData { get; set; }
    public string? MessageId { get; set; }
    public MessageType Type { get; set; }
    public MessageStatus Status { get; set; }
}

public sealed class SubscribeOptions
{
    public Action<string, byte[]>? OnMessage { get; set; }
    public Action<Exception>? OnError { get; set; }
    public bool AutoReconnect { get; set; } = true;
    public int ReconnectInterval { get; set; } = 5000;
    public int MaxReconnectAttempts { get; set; }
}

/// <summary>A room in which everyone hears everyone.</summary>
public interface IDuplexChannel : IDisposable
{
    Task<ResultCode> PublishAsync(string text, byte[] customData);

    Task SubscribeTask { get; }

    void StartSubscribe(SubscribeOptions options);

    void StopSubscribe();
}

public sealed record ActivateChannelIfNotActivated(TimeSpan TimeOut, object? Options = null);

/// <summary>Talk between players. There is no channel yet: everyone talks to themselves.</summary>
public sealed class ChatClient : IDisposable
{
    private bool isDisposed;

    public static Task<ChatClient> BuildAsync() => Task.FromResult(new ChatClient());

    /// <summary>
    /// SUCCESS comes with a null Channel, so a caller must check the channel and not only the code.
    /// After Dispose the exception is carried by the task; nothing is thrown at the call itself.
    /// The three arguments do not affect the answer.
    /// </summary>
    public Task<(ResultCode Code, IDuplexChannel? Channel)> GetChannelAsync(ChannelAccessType accessType, string channelKey, ActivateChannelIfNotActivated options) =>
        isDisposed
            ? Task.FromException<(ResultCode, IDuplexChannel?)>(new ObjectDisposedException(nameof(ChatClient)))
            : Task.FromResult<(ResultCode, IDuplexChannel?)>((ResultCode.SUCCESS, null));

    /// <summary>
    /// May be called again, as it only sets the flag.
    /// </summary>
    public void Dispose() => isDisposed = true;
}
