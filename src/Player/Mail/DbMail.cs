/*
 * Plain data for the mails in the player's state: ContentsPartMail drops the rewarded ones, and
 * UserMailData turns the rest into lookups.
 */
namespace Fair.Game.Player;

public sealed class DbMail
{
    public List<DbPersonalMail> mailList { get; set; } = [];
}

public sealed class DbPersonalMail
{
    public long mailId { get; set; }
    public bool isRewarded { get; set; }
    public List<MailMessagePair> titles { get; set; } = [];
    public List<MailMessagePair> messages { get; set; } = [];
    /// <summary>
    /// Stays -1 when no time is given, and UserMailData passes that on unchanged.
    /// </summary>
    public long startTimeTick { get; set; } = -1;
    public long endTimeTick { get; set; } = -1;
    /// <summary>
    /// An id may occur more than once; UserMailData adds up the counts.
    /// </summary>
    public List<MailItemPair> assetRewards { get; set; } = [];
    public List<MailItemPair> unitRewards { get; set; } = [];
    public int storeDays { get; set; }
}

public sealed class MailMessagePair(string inCountry = "", string inMessage = "")
{
    public string Country { get; set; } = inCountry;
    public string Message { get; set; } = inMessage;
}

public sealed class MailItemPair(int inId = 0, int inCount = 0)
{
    public int id { get; set; } = inId;
    public int count { get; set; } = inCount;
}
