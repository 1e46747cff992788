/*
 * Stands in for the backend's web views and notifications without showing a page. NoticeWebView
 * gets its handlers from Initialize; before that its methods return early, and afterwards they
 * wait a little and call the handlers as if a page had loaded. The Nollvik classes throw
 * NotSupportedException, wait for frames or do nothing.
 */
using Fair.Game.Common;

namespace Fair.Game.Bridge.Backend;

public sealed record NoticeWebViewEvent(
    Action? OnLoaded = null, Action? OnOpenWebview = null, Action<string>? OnHttpError = null, Action<string>? OnLoadWebResourceError = null,
    Action<bool>? OnRefresh = null, Action? OnCloseWebView = null);

/// <summary>A window for the backend's notices, with nothing behind the glass.</summary>
public sealed class NoticeWebView : Node
{
    private NoticeWebViewEvent? webViewEvent;

    public string CurrentLanguage { get; private set; } = "";

    /// <summary>
    /// A second call replaces both the handlers and the language.
    /// </summary>
    public void Initialize(NoticeWebViewEvent inEvent, string language) => (webViewEvent, CurrentLanguage) = (inEvent, language);

    /// <summary>There may be news, or not.</summary>
    public async Task<bool> CheckNewAsync()
    {
        if (webViewEvent == null) return false;
        await Stage.Current.Waits.Seconds(0.1);
        return Luck.Chance.Value > 0.5f;
    }

    public async Task<(bool IsLoaded, string? Error)> LoadLatestNoticeAsync()
    {
        if (webViewEvent == null) return (false, "Not initialized");
        await Stage.Current.Waits.Seconds(0.2);
        // Try gives null when OnLoaded ran through or was not set, hence null means loaded. If it
        // throws with message "x", OnHttpError hears "x" and the caller gets (false, "x").
        return Try(() => webViewEvent.OnLoaded?.Invoke(), webViewEvent.OnHttpError) is { } error ? (false, error) : (true, null);
    }

    public async Task LoadAndOpenWebView()
    {
        if (webViewEvent == null) return;
        await Stage.Current.Waits.Seconds(0.3);
        // Both handlers share one Try: when OnLoaded throws, OnOpenWebview is skipped and
        // OnLoadWebResourceError gets the message.
        Try(() =>
        {
            webViewEvent.OnLoaded?.Invoke();
            webViewEvent.OnOpenWebview?.Invoke();
        }, webViewEvent.OnLoadWebResourceError);
    }

    public void OpenWebView() => webViewEvent?.OnOpenWebview?.Invoke();

    public void CloseWebView()
    {
        if (webViewEvent == null) return;
        // Set before the handler runs, so OnCloseWebView already finds IsActive false.
        IsActive = false;
        webViewEvent.OnCloseWebView?.Invoke();
    }

    /// <summary>
    /// Turns a fault into its message, or null if there was none. inError runs inside the catch, so
    /// an exception of its own goes on to the caller.
    /// </summary>
    private static string? Try(Action inTell, Action<string>? inError)
    {
        try
        {
            inTell();
            return null;
        }
        catch (Exception fault)
        {
            inError?.Invoke(fault.Message);
            return fault.Message;
        }
    }
}

public static class NollvikWebView
{
    public static void LoadURL(string url) => throw new NotSupportedException("not supported");

    public static Task LoadUrlAsync(string url, object value) => throw new NotSupportedException("not supported");

    public static void OpenWebView() => throw new NotSupportedException("not supported");
}

public sealed class NollvikSplashPlayer
{
    public Task PlayAsync() => Stage.Current.Waits.Frames();
}

public interface INollvikNotification;

/// <summary>Messages on the machine's own desktop.</summary>
public static class NollvikNotificationManager
{
    public static string? DefaultHeaderIcon { get; set; }

    public static string? DefaultBodyIcon { get; set; }

    public static Action<INollvikNotification>? OnNotificationReceivedEvent { get; set; }

    public static void Initialize() { }

    public static void CancelAllScheduledNotifications() { }

    /// <summary>
    /// Answers false where SendNotification throws, so a caller can ask first and then leave
    /// sending alone.
    /// </summary>
    public static async Task<bool> RequestPermission()
    {
        await Stage.Current.Waits.Frames();
        NotSupported.Tell("Notifications");
        return false;
    }

    public static void SendNotification(string title, string body, int totalSeconds) => throw new NotSupportedException("not supported");
}
