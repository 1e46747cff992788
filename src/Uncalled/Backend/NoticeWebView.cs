/*
 * Plays the part of a notice window by waiting briefly and calling the callbacks it was given.
 * Initialize has to come first; until then the other methods return early or report "Not
 * initialized". Loading runs its callbacks through Try, which turns an exception into a message.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>A window for the backend's notices, with nothing behind the glass.</summary>
public sealed class NoticeWebView : Node
{
    private NoticeWebViewEvent? webViewEvent;

    public string CurrentLanguage { get; private set; } = "";

    public void Initialize(NoticeWebViewEvent inEvent, string language) => (webViewEvent, CurrentLanguage) = (inEvent, language);

    /// <summary>There may be news, or not.</summary>
    public async Task<bool> CheckNewAsync()
    {
        if (webViewEvent == null) return false;
        await Stage.Current.Waits.Seconds(0.1);
        // The answer is drawn anew at each call, so two checks in a row may differ.
        return Luck.Chance.Value > 0.5f;
    }

    public async Task<(bool IsLoaded, string? Error)> LoadLatestNoticeAsync()
    {
        if (webViewEvent == null) return (false, "Not initialized");
        await Stage.Current.Waits.Seconds(0.2);
        // Null from Try means loaded. If OnLoaded throws "x", OnHttpError gets "x" and the caller
        // gets (false, "x").
        return Try(() => webViewEvent.OnLoaded?.Invoke(), webViewEvent.OnHttpError) is { } error ? (false, error) : (true, null);
    }

    public async Task LoadAndOpenWebView()
    {
        if (webViewEvent == null) return;
        await Stage.Current.Waits.Seconds(0.3);
        // Both callbacks share one Try: when OnLoaded throws, OnOpenWebview is not called.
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
        // Set before the callback, so a listener already sees the window as inactive.
        IsActive = false;
        webViewEvent.OnCloseWebView?.Invoke();
    }

    private static string? Try(Action inTell, Action<string>? inError)
    {
        try
        {
            inTell();
            return null;
        }
        catch (Exception fault)
        {
            // An exception thrown by the error callback itself is not caught here and reaches the
            // caller.
            inError?.Invoke(fault.Message);
            return fault.Message;
        }
    }
}
