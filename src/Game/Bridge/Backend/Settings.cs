/*
 * Serves fixed settings and empty tables in place of downloads. CorluneSettingProvider makes its
 * answers in memory and sends the Download methods through Soon, which waits briefly on the
 * current stage first. TableCache borrows the same helper when it declines to keep a sheet.
 */
using Fair.Game.Common;

namespace Fair.Game.Bridge.Backend;

/// <summary>A sheet as the backend offers it.</summary>
public sealed class TableSetting(string settingName, string version, string? additionalInfo)
{
    public string SettingName { get; } = settingName ?? throw new ArgumentNullException(nameof(settingName));

    public string Version { get; } = version ?? throw new ArgumentNullException(nameof(version));

    public string? AdditionalInfo { get; } = additionalInfo;

    public override string ToString() => $"TableSetting(Name: {SettingName}, Version: {Version}, Additional Info: {AdditionalInfo})";
}

[Flags]
public enum AppSettingCode
{
    None = 0,
    Version_ToLower = 1,
    NotFound = 2,
    /// <summary>
    /// Has the bits of Version_ToLower and NotFound (1 | 2 = 3), so HasFlag(NotFound) holds for it
    /// too; only == tells them apart.
    /// </summary>
    NotFound_Version = 3,
    NotSupported = 4,
}

public enum ServerStateType
{
    Close = 0,
    InternalOpen = 1,
}

public interface IAppSetting;

/// <summary>
/// Callers name only what differs from the defaults: DownloadAppSetting sets ErrorCode alone, which
/// leaves the state at Close and the address null.
/// </summary>
public sealed record AppSetting(AppSettingCode WarningCode = 0, AppSettingCode ErrorCode = 0, ServerStateType ServerState = 0, int Version = 0, string? Address = null)
    : IAppSetting;

public sealed record NoticeSetting(DateTime StartDate, DateTime EndDate, string? Messages = null);

public sealed record Arguments(bool UseDecryptDataTable = false);

/// <summary>Settings from afar. The game brings its own, so these are only the shape of an answer.</summary>
public static class CorluneSettingProvider
{
    private static readonly Arguments arguments = new();

    public static bool IsAlreadyLoader => false;

    public static string GetProjectId => "ProjectId";

    public static Arguments GetArguments => arguments;

    /// <summary>
    /// Builds a new list on each read, so changing one answer leaves the next untouched.
    /// </summary>
    public static List<TableSetting> GetTableSetting =>
        [new TableSetting("Setting1", "Version1", "Additional Info1"), new TableSetting("Setting2", "Version1", "Additional Info2")];

    public static void InitializeLoader() { }

    public static void Release() { }

    public static Task<AppSetting> DownloadAppSetting(string languageCode) => Soon(static () => new AppSetting(ErrorCode: AppSettingCode.NotSupported));

    public static Task<NoticeSetting> DownloadNoticeSetting() => Soon(static () =>
    {
        // Read once, so that both dates start from the same instant and lie exactly seven days
        // apart.
        var now = TimeStandard.Device.GetLocalNow().DateTime;
        return new NoticeSetting(now, now.AddDays(7));
    });

    public static Task<List<TableSetting>> DownloadTableSetting() => Soon(static () => GetTableSetting);

    /// <summary>
    /// As the method is async, a null tableSetting faults the task and does not throw at the call.
    /// The stream has no bytes.
    /// </summary>
    public static async Task<Stream> DownloadTableStream(TableSetting tableSetting, IProgress<float>? progress = null)
    {
        ArgumentNullException.ThrowIfNull(tableSetting);
        return await Soon(static () => new MemoryStream());
    }

    /// <summary>
    /// The answer is made after the wait, so the notice's dates are those of its end. Whatever
    /// inAnswer throws reaches the awaiting caller.
    /// </summary>
    internal static async Task<T> Soon<T>(Func<T> inAnswer)
    {
        await Stage.Current.Waits.Seconds(0.001);
        return inAnswer();
    }
}

/// <summary>Would keep downloaded sheets.</summary>
public static class TableCache
{
    public static bool CheckFileAndHash(TableSetting tableSetting) => true;

    /// <summary>
    /// Says that keeping is not supported and yields false; the stream is neither read nor closed.
    /// </summary>
    public static Task<bool> SaveTableAsync(Stream stream, TableSetting tableSetting)
    {
        NotSupported.Tell("Keeping a sheet");
        return CorluneSettingProvider.Soon(static () => false);
    }

    public static Stream LoadTableStream(TableSetting tableSetting)
    {
        ArgumentNullException.ThrowIfNull(tableSetting);
        return new MemoryStream();
    }

    public static string GetFileName(TableSetting tableSetting) => "";

    public static void ClearUnusedFiles(TableSetting tableSetting) { }
}
