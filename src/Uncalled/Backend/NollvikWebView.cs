/*
 * Refuses web pages with NotSupportedException. LoadUrlAsync throws at the call itself and returns
 * no failed task.
 */
namespace Fair.Game.Bridge.Backend;

public static class NollvikWebView
{
    public static void LoadURL(string url) => throw new NotSupportedException("not supported");

    public static Task LoadUrlAsync(string url, object value) => throw new NotSupportedException("not supported");

    public static void OpenWebView() => throw new NotSupportedException("not supported");
}
