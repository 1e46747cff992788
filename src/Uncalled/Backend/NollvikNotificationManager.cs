/*
 * Keeps notification icons and a listener in a State of the current stage, but shows no
 * notification. Asking for permission ends in false, while sending throws, so callers should ask
 * first and send only when allowed.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Messages on the machine's own desktop.</summary>
public static class NollvikNotificationManager
{
    private static State Own => Stage.Current.Get<State>();

    public static string? DefaultHeaderIcon { get => Own.DefaultHeaderIcon; set => Own.DefaultHeaderIcon = value; }

    public static string? DefaultBodyIcon { get => Own.DefaultBodyIcon; set => Own.DefaultBodyIcon = value; }

    /// <summary>
    /// A plain delegate: assigning replaces the earlier listeners, while += keeps them.
    /// </summary>
    public static Action<INollvikNotification>? OnNotificationReceivedEvent { get => Own.OnNotificationReceivedEvent; set => Own.OnNotificationReceivedEvent = value; }

    public static void Initialize() { }

    public static void CancelAllScheduledNotifications() { }

    /// <summary>
    /// Waits on the stage before it logs and refuses, so the answer does not come within the call.
    /// </summary>
    public static async Task<bool> RequestPermission()
    {
        await Stage.Current.Waits.Frames();
        NotSupported.Tell("Notifications");
        return false;
    }

    public static void SendNotification(string title, string body, int totalSeconds) => throw new NotSupportedException("not supported");

    private sealed class State
    {
        public string? DefaultHeaderIcon;
        public string? DefaultBodyIcon;
        public Action<INollvikNotification>? OnNotificationReceivedEvent;
    }
}
