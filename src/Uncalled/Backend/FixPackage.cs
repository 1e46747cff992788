/*
 * Writes one line to the log and does nothing else.
 */
namespace Fair.Game.Bridge.Backend;

public static class FixPackage
{
    public static void Start() => Log.Info("Start, Fixed!");
}
