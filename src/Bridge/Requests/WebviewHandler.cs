/*
 * Sends each option to the platform under its own action name, inside Log.Guard, and waits for no
 * reply.
 */
namespace Fair.Game.Bridge;

/// <summary>Opens pages outside of the game.</summary>
public static class WebviewHandler
{
    public static void OpenWebview(OpenWebviewOption option) => Send("sdk_open_webview", option);

    public static void OpenApp(OpenAppOption option) => Send("weibo-user-profile-page", option);

    private static void Send(string inAction, object inOption) => Log.Guard(() => SDK.Send(inAction, inOption), inAction);
}
