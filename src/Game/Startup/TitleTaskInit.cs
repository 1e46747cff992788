namespace Fair.Game.Startup;

/// <summary>Network, platform, the server's address, the version.</summary>
[Task(eSceneTaskType.TITLE_INIT)]
public sealed class TitleTaskInit : TitleTask
{
    private const double NETWORK_WAIT_MS = 1500;

    protected override async Task Run()
    {
        if (!await CheckInternetConnection()) return;
        if (!await Manage(Texts.NoConnectionTryAgain, static async () => await PlatformController.InitOSDK() && await PlatformController.Ux3StartUp()))
            return;
        await CorluneManager.Initialize();
        if (!await CheckUpdate()) return;
        if (await InitUserAgreement()) GoTo(eSceneTaskType.TITLE_APPASYNC);
        ServerNotifyCenter.Initialize();
    }

    /// <summary>Nobody has to agree to anything at the start; the policies can be read in the settings.</summary>
    private static Task<bool> InitUserAgreement() => Task.FromResult(true);

    private async Task<bool> CheckInternetConnection()
    {
        while (!Device.IsNetworkReachable())
        {
            if (!await AskToGoOn(Texts.NoConnectionTryAgain, Texts.Yes, isAtOnce: true)) return false;
            Scene.ToastSystem.Say(Texts.TryingAgain);
            await Stage!.Waits.Milliseconds(NETWORK_WAIT_MS);
        }
        return true;
    }

    /// <summary>False when a newer version is on offer, or the player gave up.</summary>
    private async Task<bool> CheckUpdate()
    {
        UpdateConfigItem? newer = null;
        bool isKnown = await Manage(Texts.TitleVersionFailed, async () =>
        {
            newer = await VersionCheck.FindUpdate();
            return true;
        });
        if (isKnown && newer != null) await ShowUpdateDialog(newer.url);
        return isKnown && newer == null;
    }

    /// <summary>Leads to the store and begins anew, or ends the game.</summary>
    private async Task ShowUpdateDialog(string url)
    {
        if (!await AskToGoOn(Texts.NewVersionOut, Texts.Update, Texts.Later, isAtOnce: true)) return;
        Log.Warning("스토어 링크 : " + url);
        AppOpenURL.Show(url);
        ScenebaseSystem.BackToTitle();
    }
}
