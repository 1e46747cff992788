/*
 * Hands out chat clients whose channel requests complete at once with success and a null channel,
 * until Dispose makes them fail.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Talk between players. There is no channel yet: everyone talks to themselves.</summary>
public sealed class ChatClient : IDisposable
{
    private bool isDisposed;

    public static Task<ChatClient> BuildAsync() => Task.FromResult(new ChatClient());

    /// <summary>
    /// After Dispose the exception sits in the returned task, so it surfaces at the await.
    /// </summary>
    public Task<(ResultCode Code, IDuplexChannel? Channel)> GetChannelAsync(ChannelAccessType accessType, string channelKey,
        ActivateChannelIfNotActivated options) =>
        isDisposed
            ? Task.FromException<(ResultCode, IDuplexChannel?)>(new ObjectDisposedException(nameof(ChatClient)))
            : Task.FromResult<(ResultCode, IDuplexChannel?)>((ResultCode.SUCCESS, null));

    public void Dispose() => isDisposed = true;
}
