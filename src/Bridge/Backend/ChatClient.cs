namespace Fair.Game.Bridge.Backend;

/// <summary>Talk between players. There is no channel yet: everyone talks to themselves.</summary>
public sealed class ChatClient : IDisposable
{
    private bool isDisposed;

    public Task<(ResultCode Code, IDuplexChannel? Channel)> GetChannelAsync(ChannelAccessType accessType, string channelKey,
        ActivateChannelIfNotActivated options) =>
        isDisposed
            ? Task.FromException<(ResultCode, IDuplexChannel?)>(new ObjectDisposedException(nameof(ChatClient)))
            : Task.FromResult<(ResultCode, IDuplexChannel?)>((ResultCode.SUCCESS, null));

    public void Dispose() => isDisposed = true;

    public sealed class Builder
    {
        /// <summary>Everything here runs on the main thread anyway.</summary>
        public Builder EnsureMainThreadContext() => this;

        public Task<ChatClient> BuildAsync() => Task.FromResult(new ChatClient());
    }
}
