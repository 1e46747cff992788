/*
 * Carries one game event, with its extra values, as the payload of a log message.
 */
namespace Fair.Game.Bridge;

public sealed record ExtraDataPostGameLogRequest(string eventName, string eventType, IReadOnlyDictionary<string, object> extra);
