using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>How the game reaches its server.</summary>
public static class Ux3
{
    public const string VERSION = "v1.6.4";

    static Ux3() => O2QContext.Report = Log.Error;

    public static StartupOptions options { get; private set; } = StartupOptions.Default;

    public static void Startup(StartupOptions inOptions) => options = inOptions;
}
