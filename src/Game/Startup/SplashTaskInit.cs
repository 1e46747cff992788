using Fair.Game.Bridge.Backend;

namespace Fair.Game.Startup;

/// <summary>Brings the parts of the game together, while the moon comes up.</summary>
[Task(eSceneTaskType.SPLASH_INIT)]
public sealed class SplashTaskInit : TaskBase
{
    private const double SPLASH_MS = 1000;

    public override void OnActivateTask() => Begin().Forget("the splash");

    private async Task Begin()
    {
        var shown = Stage!.Waits.Milliseconds(SPLASH_MS);
        TimeStandard.Init();
        Log.Guard(LocalDataManager.SetDefaultPath, "the folder for local data");
        SDK.Host ??= new DesktopHost();
        ContentsPartSystem.Instance.Screen = new PlayerScreen();
        LoginManager.Shell = new ConnectionShell();
        LoginManager.Platform = PlatformController.Instance;
        ContentsPartAds.Video = new PlatformVideo();
        AppLogManager.Backend = EventLoggerManager.SendGameEvent;
        AppLogManager.Platform = PlatformController.SetTrack;
        AppLogManager.PublicParams = PlayerAtAGlance.GetPublicParams;
        LocalizationManager.Load();
        GameControl.LocalServer.LocalLanguage = GameControl.LocalServer.LocalLanguage; // at the first start the machine's becomes the game's
        Task.Run(TableLoader.Load).Forget("the sheets"); // whatever is wrong with them is told when it is their turn
        await shown;
        GoTo(eSceneTaskType.SPLASH_COMPLETE);
    }
}
