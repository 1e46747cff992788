/*
 * Holds the records and enumerations for starting the bridge, logging in and reading switches.
 * PlatformController fills InitOption and CheckSwitchesOption, and the results come back through
 * Platform. BridgeJson writes enumerations as numbers, so their values are part of the messages.
 */
namespace Fair.Game.Bridge;

public enum Env
{
    Test = 0,
    Production = 1,
    Audit = 2,
}

public enum LoginType
{
    /// <summary>Troubles the player only if it must.</summary>
    Weak = 0,
    Normal = 1,
    Update = 2,
}

/// <summary>
/// Closed must stay 0, because CheckSwitch gets the default value for an id it doesn't know.
/// </summary>
public enum SwitchStatus
{
    NotConfigured = -1,
    Closed = 0,
    Opened = 1,
}

/// <summary>
/// BridgeJson leaves the share delegate out of the JSON, and BridgeJson.Tell masks wallKey and
/// wxAdSecretKey in the log.
/// </summary>
public sealed record InitOption(
    string gameId, Env env, string gameVersion, Func<ShareOption>? defaultShareOptionDelegate = null,
    CreateUserInfoButtonOption? createUserInfoButtonOption = null, string wallKey = "", string? wxAppId = null, int wxAdSourceId = 0,
    string? wxAdSecretKey = null);

/// <summary>
/// Left unsealed because CreateUserInfoButtonOption inherits its size and position.
/// </summary>
public record ButtonStyle(int width = 0, int height = 0, int x = 0, int y = 0);

public sealed record CreateUserInfoButtonOption : ButtonStyle;

public sealed record ShareOption(
    string title = "", string imageUrl = "", string query = "", string imageUrlId = "", bool toCurrentGroup = false, string path = "");

public sealed record InitResult(
    string? gameId = null, string? distinctId = null, Env env = Env.Test, string? gameVersion = null, string? channel = null,
    string? packageName = null, int statusbarheight = 0, DeviceInfo? deviceInfo = null);

public sealed record DeviceInfo(
    string? system = null, string? build = null, string? model = null, string? version = null, string? brand = null,
    string? platform = null);

/// <summary>The platform's proof of who plays, for the game server.</summary>
public sealed record LoginResult(string encryptCombUser = "", long timestamp = 0, string sign = "", string id = "", string name = "",
    bool authed = false);

/// <summary>
/// Records compare arrays by reference, so two options with equal ids are not equal.
/// </summary>
public sealed record CheckSwitchesOption(string[] switchIdList)
{
    public IReadOnlyDictionary<string, object> customOptions { get; init; } = new Dictionary<string, object>();
}
