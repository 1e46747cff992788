namespace Fair.Server;

/// <summary>Messages about the connection itself. They stand outside the numbering.</summary>
internal static class SystemMessages
{
    public const string ACKNOWLEDGE = "_sys/ack";

    /// <summary>The player chose another language, which the hint names.</summary>
    public const string LANGUAGE = "_sys/lang";

    private const int FAILED = -1;
    private const int NEED_LOG_IN = -3;
    private const int LOST_SESSION = -5;

    /// <summary>Answers a heartbeat that confirms nothing. A game whose machine slept learns the time by it.</summary>
    public static Reply Beat(FairClock inClock) => new() { cmd = ACKNOWLEDGE, time = inClock.Milliseconds };

    /// <summary>Answers a heartbeat, and confirms what came before it.</summary>
    public static Reply Confirm => new() { cmd = ACKNOWLEDGE };

    /// <summary>Makes the client log in anew without troubling the player.</summary>
    public static Reply LogInAgain => new() { cmd = "session", code = LOST_SESSION, error = "session lost" };

    /// <summary>Answers a call that needs a role but names none.</summary>
    public static Reply LogInFirst => new() { cmd = "session", code = NEED_LOG_IN, error = "log in first" };

    /// <summary>Asks the client to connect again and to send anew what was not confirmed.</summary>
    public static Reply TryAgain(string inReason) => new() { cmd = "_sys/error", code = FAILED, error = inReason };

    /// <summary>The disk is full, or worse.</summary>
    public static Reply NothingKept => Goodbye("nothing can be kept");

    /// <summary>What is kept of this player cannot be read.</summary>
    public static Reply Unreadable => Goodbye("unreadable role");

    /// <summary>Ends the client for good; it tells the player what the reason means.</summary>
    public static Reply Goodbye(string inReason) => new() { cmd = "_sys/fatal", code = FAILED, error = inReason };
}
