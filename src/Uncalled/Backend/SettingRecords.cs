/*
 * Holds the codes and immutable records in which settings are answered.
 */
namespace Fair.Game.Bridge.Backend;

[Flags]
public enum AppSettingCode
{
    None = 0,
    Version_ToLower = 1,
    NotFound = 2,
    /// <summary>
    /// Equals Version_ToLower and NotFound combined (1 | 2), so HasFlag(NotFound) is also true for
    /// it.
    /// </summary>
    NotFound_Version = 3,
    NotSupported = 4,
}

public enum ServerStateType
{
    Close = 0,
    InternalOpen = 1,
}

/// <summary>
/// With nothing given, the server state reads Close.
/// </summary>
public sealed record AppSetting(AppSettingCode WarningCode = 0, AppSettingCode ErrorCode = 0, ServerStateType ServerState = 0,
    int Version = 0, string? Address = null)
    : IAppSetting;

public sealed record NoticeSetting(DateTime StartDate, DateTime EndDate, string? Messages = null);

public sealed record Arguments(bool UseDecryptDataTable = false);
