/*
 * Keeps nothing: checks pass, saving answers false and loading gives an empty stream.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Would keep downloaded sheets.</summary>
public static class TableCache
{
    /// <summary>
    /// Does not look at the setting or a disk.
    /// </summary>
    public static bool CheckFileAndHash(TableSetting tableSetting) => true;

    public static Task<bool> SaveTableAsync(Stream stream, TableSetting tableSetting)
    {
        NotSupported.Tell("Keeping a sheet");
        // The refusal is logged at once, but the answer comes after the short wait in Soon.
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
