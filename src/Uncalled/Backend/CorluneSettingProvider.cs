/*
 * Answers requests for settings with fixed values in the shape of downloads. The download methods
 * go through Soon, which waits briefly on the current stage and only then makes the answer, so
 * callers meet real asynchronous behaviour without a network.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Settings from afar. The game brings its own, so these are only the shape of an answer.</summary>
public static class CorluneSettingProvider
{
    private static readonly Arguments arguments = new();

    public static bool IsAlreadyLoader => false;

    public static string GetProjectId => "ProjectId";

    public static Arguments GetArguments => arguments;

    /// <summary>
    /// Each read builds a new list, so changing a returned one does not affect later reads.
    /// </summary>
    public static List<TableSetting> GetTableSetting =>
        [new TableSetting("Setting1", "Version1", "Additional Info1"), new TableSetting("Setting2", "Version1", "Additional Info2")];

    public static void InitializeLoader() { }

    public static void Release() { }

    public static Task<AppSetting> DownloadAppSetting(string languageCode) =>
        Soon(static () => new AppSetting(ErrorCode: AppSettingCode.NotSupported));

    public static Task<NoticeSetting> DownloadNoticeSetting() => Soon(static () =>
    {
        // Read after the wait; the notice runs from that moment for seven days.
        var now = TimeStandard.Device.GetLocalNow().DateTime;
        return new NoticeSetting(now, now.AddDays(7));
    });

    public static Task<List<TableSetting>> DownloadTableSetting() => Soon(static () => GetTableSetting);

    public static async Task<Stream> DownloadTableStream(TableSetting tableSetting, IProgress<float>? progress = null)
    {
        // The check sits in an async method, so a null setting shows when the task is awaited.
        ArgumentNullException.ThrowIfNull(tableSetting);
        return await Soon(static () => new MemoryStream());
    }

    internal static async Task<T> Soon<T>(Func<T> inAnswer)
    {
        await Stage.Current.Waits.Seconds(0.001);
        return inAnswer();
    }
}
