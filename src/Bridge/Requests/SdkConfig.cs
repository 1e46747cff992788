/*
 * Holds platform details in static properties, with the whole InitResult on the one instance, Ins;
 * the defaults stand until someone sets them.
 */
namespace Fair.Game.Bridge;

/// <summary>What the platform said about itself, for whoever wants to know.</summary>
public sealed class SdkConfig
{
    private SdkConfig() { }

    public static SdkConfig Ins { get; } = new();

    public static string GameTp { get; set; } = "app";
    public static Env Env { get; set; } = Env.Production;
    public static string CombGameId { get; set; } = "";
    public static string SubGameId { get; set; } = "";
    public static string GameVersion { get; set; } = "";
    public static string DeviceId { get; set; } = "";
    /// <summary>
    /// Every value but Env.Test gives "Prod", even one that Env does not name.
    /// </summary>
    public static string EnvString => Env == Env.Test ? "Test" : "Prod";
    public static string OSDKVersion => OSDKInfo.version;

    public InitResult initResult { get; set; } = new();
}
