/*
 * Logs refusals in one wording, such as "Notifications: not supported".
 */
namespace Fair.Game.Bridge.Backend;

internal static class NotSupported
{
    public static void Tell(string inWhat) => Log.Info($"{inWhat}: not supported");
}
