/*
 * Carries one channel message as settable data; texts and attached bytes may be null, while the
 * time and enumerations start at their defaults.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class Message
{
    public string? Text { get; set; }
    public DateTime PublishTime { get; set; }
    public string? PublisherAccountId { get; set; }
    public byte[]? CustomData { get; set; }
    public string? MessageId { get; set; }
    public MessageType Type { get; set; }
    public MessageStatus Status { get; set; }
}
