namespace Fair.Game.Online;

/// <summary>Codes that no command gives: the connection itself answers with them. 0 is success, others are the server's.</summary>
public static class ErrorCode
{
    public const int UNKNOWN = -1;
    public const int TIMEOUT = -2;
    public const int NEED_AUTH = -3;
    public const int AUTH_ERROR = -4;
    public const int CANCELED = -5;

    /// <summary>The server answered a later request and left this one out.</summary>
    public const int SKIP = 6;

    /// <summary>The server has said yes or no. Otherwise nobody knows whether it has done what was asked.</summary>
    public static bool IsAnswer(int inCode) => inCode >= 0 && inCode != SKIP;
}
