/*
 * Holds mails in two shapes: as stored, with rewards split into assets and units, and as written,
 * with a single item list and custom texts. These are plain data without checks, so whoever turns
 * one shape into the other has to split the items.
 */
namespace Fair.Game.Player;

/// <summary>A mail to everybody, as it is kept.</summary>
public sealed class DbSystemMail
{
    public int mailTableId { get; set; }
    public long mailId { get; set; }
    public List<MailMessagePair> titles { get; set; } = [];
    public List<MailMessagePair> messages { get; set; } = [];
    /// <summary>
    /// Left unset, a time is DateTime.MinValue and not null, so it reads as long past.
    /// </summary>
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public List<MailItemPair> assetRewards { get; set; } = [];
    public List<MailItemPair> unitRewards { get; set; } = [];
    public int storeDays { get; set; }
}

/// <summary>A mail to everybody, as it is written.</summary>
public sealed class SystemMail
{
    public int mailTableId { get; set; }
    public MailCustomText? customText { get; set; }
    /// <summary>
    /// Null when not set, unlike the lists of the stored mail, which start empty; check before
    /// going through it.
    /// </summary>
    public List<MailItem>? mailItems { get; set; }
    public long mailId { get; set; }
    public int mailKeepTime { get; set; }
    public DateTime sendTime { get; set; }
    public DateTime endTime { get; set; }
    /// <summary>
    /// Named storeDays in the stored mail, so copying by equal names does not carry it over.
    /// </summary>
    public int storeDay { get; set; }
}

/// <summary>A mail to some players, as it is written.</summary>
public sealed class PersonalMail
{
    public int mailTableId { get; set; }
    public MailCustomText? customText { get; set; }
    public List<MailItem>? mailItems { get; set; }
    public List<string>? userIds { get; set; }
    public int mailKeepTime { get; set; }
}

public sealed class MailCustomText
{
    public Dictionary<string, string>? textSender { get; set; }
    public Dictionary<string, string>? textTitle { get; set; }
    public Dictionary<string, string>? textContent { get; set; }
}

public sealed class MailItem
{
    public int ItemId { get; set; }
    public int Value { get; set; }
    public int ItemType { get; set; }
    public int ItemSubType { get; set; }
}
