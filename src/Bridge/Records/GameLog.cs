/*
 * Describes one game event or change to a player's attributes, and gives each kind its text name.
 */
namespace Fair.Game.Bridge;

public enum EventType
{
    Track = 0,
    UserSet = 1,
    UserSetOnce = 2,
    UserAdd = 3,
    UserUnset = 4,
    UserDel = 5,
}

public static class EventTypeExtensions
{
    /// <summary>
    /// Indexed by the enumeration's number, so the order must match EventType: UserAdd is 3 and
    /// gives "user_add".
    /// </summary>
    private static readonly string[] names = ["track", "user_set", "user_setOnce", "user_add", "user_unset", "user_del"];

    public static string GetStringValue(this EventType eventType) => names[(int)eventType];
}

public sealed record PostGameLogOption(string eventName = "", EventType eventType = EventType.Track)
{
    public IReadOnlyDictionary<string, object>? customData { get; set; } = new Dictionary<string, object>();
}
