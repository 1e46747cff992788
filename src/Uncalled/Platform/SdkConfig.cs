/*
 * Keeps the platform's settings in a private State object fetched from the current Stage, so the
 * values belong to that stage and not to static fields. The settable static properties pass
 * through to it, while initResult lives on the instance that Ins gives.
 */
namespace Fair.Game.Bridge;

/// <summary>What the platform said about itself, for whoever wants to know.</summary>
public sealed class SdkConfig
{
    private static State Own => Stage.Current.Get<State>();

    public static SdkConfig Ins => Stage.Current.Get<SdkConfig>();

    public static string GameTp { get => Own.GameTp; set => Own.GameTp = value; }
    public static Env Env { get => Own.Env; set => Own.Env = value; }
    public static string CombGameId { get => Own.CombGameId; set => Own.CombGameId = value; }
    public static string SubGameId { get => Own.SubGameId; set => Own.SubGameId = value; }
    public static string GameVersion { get => Own.GameVersion; set => Own.GameVersion = value; }
    public static string DeviceId { get => Own.DeviceId; set => Own.DeviceId = value; }
    /// <summary>
    /// Every value except Env.Test reads "Prod".
    /// </summary>
    public static string EnvString => Env == Env.Test ? "Test" : "Prod";
    public static string OSDKVersion => OSDKInfo.version;

    public InitResult initResult { get; set; } = new();

    private sealed class State
    {
        /// <summary>
        /// These defaults are what a reader gets until something is set.
        /// </summary>
        public string GameTp = "app";
        public Env Env = Env.Production;
        public string CombGameId = "";
        public string SubGameId = "";
        public string GameVersion = "";
        public string DeviceId = "";
    }
}
