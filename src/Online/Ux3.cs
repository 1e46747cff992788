/*
 * Holds the start-up options of the current stage; until Startup replaces them, readers get
 * StartupOptions.Default.
 */
namespace Fair.Game.Online;

/// <summary>How the game reaches its server.</summary>
public static class Ux3
{
    private static State Own => Stage.Current.Get<State>();

    public const string VERSION = "v1.6.4";

    /// <summary>
    /// Runs once, before the first use of options or Startup; reading the constant VERSION does not
    /// trigger it.
    /// </summary>
    static Ux3() => O2QContext.Report = Log.Error;

    public static StartupOptions options { get => Own.options; private set => Own.options = value; }

    public static void Startup(StartupOptions inOptions) => options = inOptions;

    private sealed class State
    {
        public StartupOptions options = StartupOptions.Default;
    }
}
