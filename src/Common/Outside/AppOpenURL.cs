namespace Fair.Game.Common;

public static class AppOpenURL
{
    /// <summary>Shows a web address in the player's browser; false if it is none.</summary>
    public static bool Show(string url) => Stage.Current.Window.OpenWeb(url);
}
