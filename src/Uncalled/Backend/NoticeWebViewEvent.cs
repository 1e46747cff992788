namespace Fair.Game.Bridge.Backend;

public sealed record NoticeWebViewEvent(
    Action? OnLoaded = null, Action? OnOpenWebview = null, Action<string>? OnHttpError = null,
    Action<string>? OnLoadWebResourceError = null,
    Action<bool>? OnRefresh = null, Action? OnCloseWebView = null);
