/*
 * Holds the data that passes between the game and the platform about the app, the device and its
 * window. Nearly all of it is immutable records without behaviour, whose defaults let a caller
 * fill in just what is known. Where a default cannot be a constant, an init property supplies it.
 */
namespace Fair.Game.Bridge;

public sealed record ShowAppCommentOption(string? appleId = null, string? state = null);

/// <summary>
/// The defaults describe a success: code 0 and no message.
/// </summary>
public sealed record BaseResult(string errMsg = "", int errCode = 0);

public sealed record ResultSuccess(string okMsg = "");

public sealed record OnShowResult(int? chatType = 0, string? shareTicket = null)
{
    /// <summary>
    /// These two start as objects instead of null, so a result made without arguments can be read
    /// at once. Each result gets a dictionary of its own, and since records compare dictionaries by
    /// reference, two default results are not equal.
    /// </summary>
    public ReferrerInfo referrerInfo { get; init; } = new();
    public Dictionary<string, string> query { get; init; } = [];
}

/// <summary>
/// Unlike in OnShowResult, query and referrerInfo are null here until they are set, so check them
/// before reading.
/// </summary>
public sealed record AppOptions(
    CustomOptions? customOptions = null, string? rawData = null, string? origGameId = null, string origUniqueId = "",
    Dictionary<string, string>? query = null, ReferrerInfo? referrerInfo = null, int scene = 0, int? chatType = 0);

public sealed record ReferrerInfo(string appId = "", Dictionary<string, string>? extraData = null);

public sealed record CustomOptions(
    string channel = "ostrel", string? origChannel = null, string? shareConfigId = null, string? activityId = null,
    string? o_shareCode = null,
    string? pageQuery = null, string boxCode = "");

/// <summary>
/// GetStringValue makes its text from these member names, so renaming one changes that text.
/// </summary>
public enum VibrateShortType
{
    Heavy = 0,
    Medium = 1,
    Light = 2,
}

public sealed record VibrateShortOption(VibrateShortType type);

public sealed record ShowKeyboardOption(string defaultValue = "", int maxLength = 20, bool multiple = false, string confirmType = "go");

public sealed record OnLowFPSOption(double minFPS, double checkInterval, Func<Dictionary<string, object>>? getCustomData = null);

public sealed record BatteryInfo(int value = 100, bool isCharging = false);

public sealed record SystemInformation(
    string? platform = null, string? appName = null, string? model = null, string? version = null, string brand = "",
    int batteryLevel = 100);

public sealed record WindowInfo(double screenWidth, double screenHeight, double pixelRatio, double statusBarHeight,
    WindowSafeArea? safeArea = null);

public record WindowSafeArea(double left, double right, double top, double bottom, double width, double height);

public sealed record MenuButtonBoundingClientRect(double left, double right, double top, double bottom, double width, double height);
