/*
 * Gives the game one entry to the platform bridge and passes each request to the handler for its
 * subject. Requests that return a task go through Told, which logs the name and the option and
 * then starts the handler. The calls without a result don't use it: OpenWebview and
 * ShowRewardedVideoAd print their own line, and PostGameLog prints none.
 */
namespace Fair.Game.Bridge;

/// <summary>What the game asks of the publisher's platform.</summary>
public static class Platform
{
    /// <summary>
    /// Writes the text as it is, so whoever calls must hide secrets first, as Told does with
    /// BridgeJson.Tell.
    /// </summary>
    public static void Print(string inText) => Log.Info("[Platform]: " + inText);

    /// <summary>Which platform this is, once for the process.</summary>
    public static void AutoPrintSDKInfo()
    {
        Print("OSDK version:" + OSDKInfo.version);
        Print("OSDK tag time:" + OSDKInfo.tagTime);
        Print("OSDK pre commitId:" + OSDKInfo.commitId);
    }

    public static Task<InitResult> Init(InitOption option) => Told("Init", option, InitHandler.Init);

    public static Task<LoginResult> Login(LoginType type) => Told("Login", type, AccountHandler.DialogLogin);

    public static Task<Dictionary<string, SwitchStatus>> CheckSwitches(CheckSwitchesOption option) =>
        Told("CheckSwitches", option, () => SwitchesHandler.CheckSwitches(option));

    public static Task<GetNoticeResult> GetNotice(GetNoticeOption option) =>
        Told("GetNotice", option, () => NoticeHandler.GetNotice(option));

    public static void OpenWebview(OpenWebviewOption option)
    {
        Print("OpenWebview");
        WebviewHandler.OpenWebview(option);
    }

    public static Task SetClipboardText(SetClipboardTextOption option) =>
        Told("SetClipboard", option, () => DeviceHandler.SetClipboardText(option));

    public static void PostGameLog(PostGameLogOption option) => TGAHandler.PostGameLog(option);

    public static Task PreloadRewardedVideoAd(PreloadRewardedVideoAdOption option) =>
        Told("PreloadRewardedVideoAd", option, () => AdHandler.PreloadRewardedVideoAd(option));

    public static void ShowRewardedVideoAd(ShowRewardedVideoAdOption option)
    {
        Print("ShowRewardedVideoAd " + option.id);
        AdHandler.ShowRewardedVideoAd(option);
    }

    /// <summary>
    /// Logs before it runs inDo, so the line is there even if the handler throws. A clipboard
    /// option with the text "abc" shows as SetClipboard {"text":"***"}. The task is returned
    /// without being awaited, so its faults go to the caller.
    /// </summary>
    private static T Told<T>(string inName, object inOption, Func<T> inDo)
    {
        Print($"{inName} {BridgeJson.Tell(inOption)}");
        return inDo();
    }
}
