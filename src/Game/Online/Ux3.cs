namespace Fair.Game.Online;

/// <summary>How the game reaches its server.</summary>
public static class Ux3
{
    public const string VERSION = "v1.6.4";

    public static StartupOptions options { get; private set; } = new();

    public static void Startup(StartupOptions inOptions) => options = inOptions;

    /// <summary>What travels is told only on request.</summary>
    internal static void Debug(Func<string> inText)
    {
        if (options.debug) Log.Info(inText());
    }
}
