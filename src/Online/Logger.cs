namespace Fair.Game.Online;

/// <summary>What the connection says of itself. What travels is told only on request.</summary>
public static class Logger
{
    public const int GREEN = 0x00FF00;
    public const int CYAN = 0x00FFFF;

    /// <param name="message">Asked for its text only if somebody wants to know.</param>
    /// <param name="colour">Red, green and blue; 0 for none.</param>
    public static void Debug(Func<string> message, int colour = 0)
    {
        if (Ux3.options.debug) Log.Info(colour == 0 ? message() : $"<color=#{colour:X6}>{message()}</color>");
    }

    public static void Debug(string message, int colour = 0) => Debug(() => message, colour);

    public static void Warning(string message) => Log.Warning(message);

    public static void Error(string message) => Log.Error(message);

    public static string ToLogString(object? value) => QevUtils.O2J(value);
}
