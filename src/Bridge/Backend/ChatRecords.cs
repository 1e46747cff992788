/*
 * Holds the numbered enums of the chat and the options record that callers hand to
 * ChatClient.GetChannelAsync.
 */
namespace Fair.Game.Bridge.Backend;

public enum ChannelAccessType
{
    Public = 0,
    Private = 1,
}

public enum ResultCode
{
    SUCCESS = 0,
    ERROR_UNKNOWN = 1,
}

public enum MessageType
{
    Text = 0,
    System = 1,
    Notification = 2,
}

public enum MessageStatus
{
    Sending = 0,
    Sent = 1,
    Failed = 2,
}

public sealed record ActivateChannelIfNotActivated(TimeSpan TimeOut, object? Options = null);
