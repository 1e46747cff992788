using Fair.Desktop;
using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Game.Common;
using Fair.Game.Popups;
using Fair.Game.Shell;

// --server URL plays on another server, --folder PATH keeps everything elsewhere, --software leaves OpenGL alone,
// --console lays the developers' console over the game: F1
if (OptionOf("--folder") is { } folder) UserFiles.Folder = Path.GetFullPath(folder);

using var home = new HomeServer();
if (OptionOf("--server") is { } address) home.UseOther(address);
else home.Open();

return GameWindow.Run(RuntimeEnv.APP_NAME, Begin, args.Contains("--software"));

void Begin(Stage inStage)
{
    if (args.Contains("--console")) DeveloperConsole.StartUp();
    Platform.AutoPrintSDKInfo();
    inStage.Sounds.Prepare();
    inStage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));
}

string? OptionOf(string inName) => Array.IndexOf(args, inName) is var at and >= 0 ? args.ElementAtOrDefault(at + 1) : null;
