using System.Text.Json;

namespace Fair.Game.Startup;

/// <summary>Looks up whether the stores have a newer version of the game.</summary>
public static class VersionCheck
{
    private const string PATH = "/fennmire/version.json";

    private static State Own => Stage.Current.Get<State>();

    public static HttpClient Client { get => Own.Client; set => Own.Client = value; }

    /// <summary>Where the version file is; by itself the game server has it.</summary>
    public static string? DownloadHost { get => Own.DownloadHost; set => Own.DownloadHost = value; }

    /// <summary>The store this copy of the game came from. A desktop has none, so the file is read and nothing compared.</summary>
    public static Func<UpdateConfig, UpdateConfigItem>? Store { get => Own.Store; set => Own.Store = value; }

    /// <summary>The newer version, if there is one. Fails if the file cannot be had or read.</summary>
    public static async Task<UpdateConfigItem?> FindUpdate()
    {
        string text = await Client.GetStringAsync((DownloadHost ?? Ux3.options.url).TrimEnd('/') + PATH);
        Log.Info("updateConfig: " + text);
        var config = JsonSerializer.Deserialize<UpdateConfig>(text);
        if (config is not { taptap.latestVersion: { } android, ios.latestVersion: { } ios })
            throw new JsonException("The version file lacks a store.");
        Log.Info($"updateConfig.taptap.latestVersion: {android}");
        Log.Info($"updateConfig.ios.latestVersion: {ios}");
        if (Store?.Invoke(config) is not { } offer || !CompareVersion(offer.latestVersion!, Device.AppVersion)) return null;
        Log.Info($"需要更新到{(offer == config.ios ? "ios" : "taptap")}版本号: {offer.latestVersion}");
        return offer;
    }

    /// <summary>Whether the first is newer. A part that is left out counts less than a zero: 1.1 is older than 1.1.0.</summary>
    public static bool CompareVersion(string version1, string version2) => Version.Parse(version1) > Version.Parse(version2);

    private sealed class State
    {
        public HttpClient Client = new(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(10), MaxResponseContentBufferSize = 64 * 1024 };
        public string? DownloadHost;
        public Func<UpdateConfig, UpdateConfigItem>? Store;
    }
}

/// <summary>The version file: a part for each store.</summary>
public sealed record UpdateConfig(UpdateConfigItem? taptap, UpdateConfigItem? ios, UpdateConfigItem? weixinminigame);

public sealed record UpdateConfigItem(string? latestVersion, string url = "");
