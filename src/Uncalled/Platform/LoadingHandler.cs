namespace Fair.Game.Bridge;

/// <summary>The platform's own sign that one has to wait.</summary>
public static class LoadingHandler
{
    public static void ShowLoading(ShowLoadingOption opt) => SDK.Send("show_loading", opt);

    public static void HideLoading() => SDK.Send("hide_loading", new object());
}
