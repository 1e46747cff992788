namespace Fair.Game.Online;

/// <summary>Messages of the connection itself.</summary>
internal static class SysCmd
{
    public const string Ack = "_sys/ack";

    /// <summary>The player reads another language from now on.</summary>
    public const string Language = "_sys/lang";

    /// <summary>The line is bad, the session stands.</summary>
    public const string Error = "_sys/error";

    /// <summary>The session is over.</summary>
    public const string Fatal = "_sys/fatal";

    /// <summary>Only news: the end of the line itself is what counts.</summary>
    public const string Closed = "_sys/closed";
}
