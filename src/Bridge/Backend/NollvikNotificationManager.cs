/*
 * Answers the game's notification calls without showing anything: setup and cancelling do nothing,
 * asking for permission ends in false, and sending throws.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Messages on the machine's own desktop.</summary>
public static class NollvikNotificationManager
{
    public static string? DefaultHeaderIcon { get; set; }

    public static string? DefaultBodyIcon { get; set; }

    public static Action<INollvikNotification>? OnNotificationReceivedEvent { get; set; }

    public static void Initialize() { }

    public static void CancelAllScheduledNotifications() { }

    public static async Task<bool> RequestPermission()
    {
        await Stage.Current.Waits.Frames();
        NotSupported.Tell("Notifications");
        return false;
    }

    /// <summary>
    /// Throws instead of failing quietly, so callers must heed the false from RequestPermission
    /// first.
    /// </summary>
    public static void SendNotification(string title, string body, int totalSeconds) => throw new NotSupportedException("not supported");
}
