/*
 * Describes one mail to a role, with its state, times and a list of attachments that name goods by
 * type, id and number.
 */
namespace Fair.Protocol;

public sealed class UMailUserMail : DataBase
{
    public long id;
    public long roleId;
    public long serverId;
    public UMailMailType type;
    public long category;
    public long fromId;
    public string from = "";
    public string title = "";
    public string content = "";
    public long createdAt;
    public long expireAt;
    public UMailState state;
    public bool haveAttachments;
    public List<UMailAttachment> attachments = [];
    public string extType = "";
    public string ext = "";
    /// <summary>
    /// Null when the mail has none; otherwise a value of whatever kind, so check its type before
    /// reading it.
    /// </summary>
    public QevValue? custom;
}

public sealed class UMailAttachment : DataBase
{
    public string type = "";
    public string id = "";
    public long num;
    public string ext = "";
}
