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
    public long startTimeTick { get; set; } = -1;
    public long endTimeTick { get; set; } = -1;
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

public sealed class DbSystemMail
{
    public int mailTableId { get; set; }
    public long mailId { get; set; }
    public List<MailMessagePair> titles { get; set; } = [];
    public List<MailMessagePair> messages { get; set; } = [];
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public List<MailItemPair> assetRewards { get; set; } = [];
    public List<MailItemPair> unitRewards { get; set; } = [];
    public int storeDays { get; set; }
}

public sealed class SystemMail
{
    public int mailTableId { get; set; }
    public MailCustomText? customText { get; set; }
    public List<MailItem>? mailItems { get; set; }
    public long mailId { get; set; }
    public int mailKeepTime { get; set; }
    public DateTime sendTime { get; set; }
    public DateTime endTime { get; set; }
    public int storeDay { get; set; }
}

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
