namespace Fair.Game.Bridge.Backend;

/// <summary>Talk between players. A platform without channels leaves everyone alone with themselves.</summary>
public sealed class ChatClient : IDisposable
{
    private static readonly Preset<Func<string, IDuplexChannel?>> platform = new(static _ => null);
    private readonly Dictionary<string, IDuplexChannel> channels = [];
    private bool isDisposed;

    /// <summary>Opens the platform's channel of this key, if it has one.</summary>
    public static Func<string, IDuplexChannel?> Platform { get => platform.Value; set => platform.Value = value; }

    public Task<(ResultCode Code, IDuplexChannel? Channel)> GetChannelAsync(ChannelAccessType accessType, string channelKey,
        ActivateChannelIfNotActivated options)
    {
        if (isDisposed) return Task.FromException<(ResultCode, IDuplexChannel?)>(new ObjectDisposedException(nameof(ChatClient)));
        IDuplexChannel? channel = null;
        bool isThere = Log.Guard(() =>
        {
            if (!channels.TryGetValue(channelKey, out channel) && (channel = Platform(channelKey)) != null) channels[channelKey] = channel;
        }, $"the channel {channelKey}");
        return Task.FromResult((isThere ? ResultCode.SUCCESS : ResultCode.ERROR_UNKNOWN, channel));
    }

    public void Dispose()
    {
        isDisposed = true;
        foreach (var channel in channels.Values) channel.Dispose();
        channels.Clear();
    }

    public sealed class Builder
    {
        /// <summary>Everything here runs on the main thread anyway.</summary>
        public Builder EnsureMainThreadContext() => this;

        public Task<ChatClient> BuildAsync() => Task.FromResult(new ChatClient());
    }
}
