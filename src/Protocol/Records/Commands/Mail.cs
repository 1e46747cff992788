/*
 * Declares the calls that list, change, claim and delete mails, and one record that the server
 * pushes. Requests that act on one mail carry its id, others a category or a list of ids. Claims
 * bring back the role and the rewards along with the mails.
 */
namespace Fair.Protocol;

public sealed class Mail_ChangeState : ReqBase<Mail_ChangeStateR>
{
    public long mailId;
    /// <summary>
    /// A plain int, so the record itself also takes numbers outside UMailState.
    /// </summary>
    public int state; // An UMailState
}

public sealed class Mail_ChangeStateR : RespBase
{
    public UMailUserMail? mail;
}

public sealed class Mail_ClaimAllAttachment : ReqBase<Mail_ClaimAllAttachmentR>
{
    public long category;
}

public sealed class Mail_ClaimAllAttachmentR : RespBase
{
    public GDRole? role;
    public List<GDRewardData>? reward;
    public List<UMailUserMail>? list;
}

public sealed class Mail_ClaimAttachment : ReqBase<Mail_ClaimAttachmentR>
{
    public long mailId;
}

public sealed class Mail_ClaimAttachmentR : RespBase
{
    public GDRole? role;
    public List<GDRewardData>? reward;
    public UMailUserMail? mail;
}

public sealed class Mail_DeleteById : ReqBase<Mail_DeleteByIdR>
{
    public long mailId;
}

/// <summary>
/// Empty, yet still a reply type, so Command.OneWay is false and the deletion counts as answered.
/// </summary>
public sealed class Mail_DeleteByIdR : RespBase;

public sealed class Mail_DeleteUnreceived : ReqBase<Mail_DeleteUnreceivedR>
{
    public long category;
}

public sealed class Mail_DeleteUnreceivedR : RespBase
{
    public List<UMailUserMail>? list;
    public long left;
}

public sealed class Mail_List : ReqBase<Mail_ListR>
{
    public long lastId;
    public long size;
    public List<long>? category;
}

public sealed class Mail_ListR : RespBase
{
    public List<UMailUserMail>? list;
    public long left;
}

public sealed class Mail_ReceiveMail : ReqBase<Mail_ReceiveMailR>
{
    public List<long>? mailIds;
}

public sealed class Mail_ReceiveMailR : RespBase
{
    public GDRole? role;
    public List<GDRewardData>? reward;
    public List<UMailUserMail>? list;
}

/// <summary>Pushed by the server.</summary>
public sealed class UMail_NewMailNotify : RespBase
{
    /// <summary>
    /// Comes without a request: its record is no ReqBase, so CommandTable.All leaves it out, and
    /// PushName gives it the name umail_newmailnotify.
    /// </summary>
    public UMailUserMail? mail;
}
