namespace Fair.Game.Common;

/// <summary>Whether this copy of the game is too old to go on with. No store stands behind a desktop copy: it forces no version and has no page.</summary>
public static class UpdateChecker
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>The game's page in the store it came from; empty without one.</summary>
    public static string StoreUrl { get => Own.StoreUrl; set => Own.StoreUrl = value; }

    /// <summary>The oldest version that may still be played; unknown without a store.</summary>
    public static Version? ForceUpdateVersion { get => Own.ForceUpdateVersion; set => Own.ForceUpdateVersion = value; }

    public static Version? GetForceUpdateVersion() => ForceUpdateVersion;

    /// <summary>Two to four numbers with points between them; null for anything else.</summary>
    public static Version? ParseVersion(string versionString) => Version.TryParse(versionString, out var version) ? version : null;

    public static UpdateCheckResult IsUpdateRequired() => (GetForceUpdateVersion(), ParseVersion(Device.AppVersion)) switch
    {
        (null, _) or (_, null) => UpdateCheckResult.ERROR,
        var (forced, own) => own < forced ? UpdateCheckResult.NEED_UPDATE : UpdateCheckResult.LATEST,
    };

    public static string GetStoreUrl() => StoreUrl;

    private sealed class State
    {
        public string StoreUrl = "";
        public Version? ForceUpdateVersion;
    }
}
