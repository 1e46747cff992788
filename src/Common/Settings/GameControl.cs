using System.Text.Json;

namespace Fair.Game.Common;

/// <summary>What every part of the game may ask for: its tunable numbers, the player's settings, the sheets arranged for use.</summary>
public static class GameControl
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>How the game was built; none when its file cannot be used.</summary>
    public static Setting.GameConfig? GameConfig { get => Own.GameConfig; private set => Own.GameConfig = value; }

    public static GameSettings GameSetting => Own.gameSetting ?? throw new InvalidOperationException("The settings have not been loaded.");

    public static ILocalServer LocalServer { get => Own.LocalServer; set => Own.LocalServer = value; }

    public static ICloudTime CloudTime { get; } = new CloudTime();

    /// <summary>There once <see cref="SetTable"/> ran.</summary>
    public static LocalSheetData LocalSheet => Own.localSheet ?? throw new InvalidOperationException("The sheets have not been arranged.");

    public static IAppLogManager AppLog => Own.AppLog;

    /// <summary>Loads the settings; false, with the reason in the log, when the game cannot go on without them.</summary>
    public static bool Init()
    {
        AppLog.ResetOnceEvent();
        GameConfig = Load("GameConfig", Setting.GameConfig.Read);
        Own.gameSetting = Load("GameSettings", GameSettings.Read);
        return Own.gameSetting != null;
    }

    /// <summary>Nothing has to be there before the log-in yet.</summary>
    public static Task AsyncLogin() => Task.CompletedTask;

    /// <summary>Arranges the loaded sheets the way the game asks for them.</summary>
    public static void SetTable() => Own.localSheet = new LocalSheetData(TableLoader.Table, static (from, below) => Luck.Well512.Next(from, below));

    private static T? Load<T>(string inName, Func<string, T> inRead) where T : class
    {
        try
        {
            return inRead(File.ReadAllText(ContentFiles.PathOf($"settings/{inName}.json")));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error($"{inName}.json cannot be used: {fault.Message}");
            return null;
        }
    }

    private sealed class State
    {
        public GameSettings? gameSetting;
        public LocalSheetData? localSheet;
        public Setting.GameConfig? GameConfig;
        public ILocalServer LocalServer = new LocalServer();
        public IAppLogManager AppLog = new AppLogManager();
    }
}
