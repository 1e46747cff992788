namespace Fair.Game.Online;

public sealed record StartupOptions
{
    public static StartupOptions Default { get; } = new();

    /// <summary>Tell everything that is sent and received.</summary>
    public bool debug { get; init; }

    /// <summary>The server's address, http or https.</summary>
    public string url { get; init; } = "";

    public StartupRpcOptions rpc { get; init; } = new();
}

/// <summary>Patience and pace of the connection; times in milliseconds.</summary>
public sealed record StartupRpcOptions
{
    /// <summary>First ask for the protocol "kcp".</summary>
    public bool useKcp { get; init; }

    /// <summary>For connecting as a whole, with all its attempts.</summary>
    public int connectTimeoutTotal { get; init; } = 10_000;

    /// <summary>For coming back after a break. Long, since whoever waits for an answer hears it then, and nobody else can tell what was done.</summary>
    public int restoreTimeoutTotal { get; init; } = 60_000;

    /// <summary>For one attempt.</summary>
    public int connectTimeoutOnce { get; init; } = 3000;

    public int heartbeatInterval { get; init; } = 5000;

    /// <summary>The line counts as dead after this long without a word from the server.</summary>
    public int heartbeatTimeout { get; init; } = 10_000;

    public int httpTimeout { get; init; } = 15_000;

    /// <summary>For an answer over the connection. Long, since whoever asks again may ask for the same thing twice.</summary>
    public int answerTimeout { get; init; } = 60_000;

    public int connectRetryMinInterval { get; init; } = 1000;

    /// <summary>Messages sent in one step.</summary>
    public int maxSendOnce { get; init; } = 10;

    /// <summary>Messages taken in one step.</summary>
    public int maxRecvOnce { get; init; } = 10;

    /// <summary>Above 0 while there is a network.</summary>
    public Func<int> networkState { get; init; } = static () => 1;
}
