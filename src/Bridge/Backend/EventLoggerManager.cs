namespace Fair.Game.Bridge.Backend;

/// <summary>Takes what the game tells about itself, and keeps it to itself.</summary>
public static class EventLoggerManager
{
    public static bool IsInitialized => false;

    public static void Initialize() { }

    public static void SendGameEvent(string eventName, IReadOnlyDictionary<string, object>? eventData)
    {
        if (eventData == null) Log.Info($"An error occurred while sending game event: {eventName} has no data.");
    }
}
