using System.Text.Json;
using Fair.Game.Common;
using Fair.Tables;

namespace Fair.Game.Shell;

/// <summary>What every part of the game may ask for: its tunable numbers, the player's settings, the sheets arranged for use.</summary>
public static class GameControl
{
    private static GameSettings? gameSetting;
    private static LocalSheetData? localSheet;

    public static GameSettings GameSetting => gameSetting ?? throw new InvalidOperationException("The settings have not been loaded.");

    public static ILocalServer LocalServer { get; set; } = new LocalServer();

    public static ICloudTime CloudTime { get; } = new CloudTime();

    /// <summary>There once <see cref="SetTable"/> ran.</summary>
    public static LocalSheetData LocalSheet => localSheet ?? throw new InvalidOperationException("The sheets have not been arranged.");

    public static IAppLogManager AppLog { get; } = new AppLogManager();

    /// <summary>Loads the settings; false, with the reason in the log, when the game cannot go on without them.</summary>
    public static bool Init()
    {
        AppLog.ResetOnceEvent();
        try
        {
            gameSetting = GameSettings.Read(File.ReadAllText(ContentFiles.PathOf("settings/GameSettings.json")));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error($"GameSettings.json cannot be used: {fault.Message}");
            return false;
        }
    }

    /// <summary>Arranges the loaded sheets the way the game asks for them.</summary>
    public static void SetTable() => localSheet = new LocalSheetData(TableLoader.Table, Luck.Well512.Next);
}
