using System.Globalization;
using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Game.Common;
using Fair.Game.Host;
using Fair.Game.Online;
using Fair.Game.Popups;
using Fair.Game.Shell;

namespace Fair.Desktop;

/// <summary>
/// The game as a player starts it. --server URL plays on another server, --folder PATH keeps everything elsewhere,
/// --software leaves OpenGL alone, --fast N draws every Nth frame only and lets them pass as fast as they can, --console lays the developers' console over the game: F1.
/// </summary>
public sealed class FairGame(params string[] inOptions)
{
    /// <summary>Plays until the player ends it. Returns the exit code of the program.</summary>
    /// <param name="onOpened">Is told the stage before the first scene enters it.</param>
    public int Run(Action<Stage>? onOpened = null)
    {
        if (OptionOf("--folder") is { } folder) UserFiles.Folder = Path.GetFullPath(folder);
        LogFile.Open();
        using var home = new HomeServer();
        if (OptionOf("--server") is { } address) home.UseOther(address);
        else home.Open();
        int speed = OptionOf("--fast") is { } times ? int.Parse(times, CultureInfo.InvariantCulture) : 1;
        return GameWindow.Run(RuntimeEnv.APP_NAME, onOpened + Begin, inOptions.Contains("--software"), speed, static () => Sender.Default.IsWaiting);
    }

    private void Begin(Stage inStage)
    {
        if (inOptions.Contains("--console")) DeveloperConsole.StartUp();
        Platform.AutoPrintSDKInfo();
        inStage.Sounds.Prepare(SoundLocalization.ForThisPlayer());
        inStage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));
    }

    private string? OptionOf(string inName) => Array.IndexOf(inOptions, inName) is var at and >= 0 ? inOptions.ElementAtOrDefault(at + 1) : null;
}
