namespace Fair.Game.Common;

/// <summary>Whether to play with the server and the sheets of this machine. The game always does.</summary>
public sealed record LocalServerLauncherSetting(bool IsPlayLocalServer = true, bool IsPlayLocalTable = true)
{
    public void Test() { }
}
