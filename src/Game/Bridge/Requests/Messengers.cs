namespace Fair.Game.Bridge;

/// <summary>Tells the platform how the game is played.</summary>
public static class TGAHandler
{
    public static void PostGameLog(PostGameLogOption opt)
    {
        opt.customData ??= new Dictionary<string, object>();
        SDK.Send("report_log_post", new ExtraDataPostGameLogRequest(opt.eventName, opt.eventType.GetStringValue(), opt.customData));
    }
}

/// <summary>Opens pages outside of the game.</summary>
public static class WebviewHandler
{
    public static void OpenWebview(OpenWebviewOption option) => Send("sdk_open_webview", option);

    public static void OpenApp(OpenAppOption option) => Send("weibo-user-profile-page", option);

    private static void Send(string inAction, object inOption) => Log.Guard(() => SDK.Send(inAction, inOption), inAction);
}

/// <summary>The platform's own sign that one has to wait.</summary>
public static class LoadingHandler
{
    public static void ShowLoading(ShowLoadingOption opt) => SDK.Send("show_loading", opt);

    public static void HideLoading() => SDK.Send("hide_loading", new object());
}

public sealed record ExtraDataPostGameLogRequest(string eventName, string eventType, IReadOnlyDictionary<string, object> extra);
