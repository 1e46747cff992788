/*
 * Sends the mailbox requests and keeps what comes back in two lists, letters and notices, held by
 * the current Stage. A reply with code 0 leads to RewriteMails for a whole list or ReplaceMail for
 * one mail; both sort by category through ListOf and then call Tell, which emits the red dot
 * event. On any other code the lists stay as they were.
 */
namespace Fair.Game.Player;

/// <summary>The player's mailbox. Every change is told to the red dots.</summary>
public static class MailManager
{
    /// <summary>
    /// Looked up at each use and not cached, so code that runs on after an await works on the stage
    /// that is current then.
    /// </summary>
    private static State Own => Stage.Current.Get<State>();

    /// <summary>
    /// This is the live list, not a copy; a loop over it breaks if a mail is added or removed
    /// meanwhile.
    /// </summary>
    public static IReadOnlyList<UMailUserMail> MailList => Own.mails;
    public static IReadOnlyList<UMailUserMail> NoticeList => Own.notices;

    public static bool HasAnyMailReward => Own.mails.Exists(HasReward);
    public static bool HasAnyNoticeReward => Own.notices.Exists(HasReward);
    /// <summary>
    /// Relies on the numeric order of UMailState. A mail with attachments counts only once they are
    /// taken, one without as soon as it is read; for notices, having left newMail is enough.
    /// </summary>
    public static bool HasAnyMailDelete => Own.mails.Exists(static mail => mail.state >= (mail.haveAttachments ? UMailState.attachmentGot : UMailState.read));
    public static bool HasAnyNoticeDelete => Own.notices.Exists(static mail => mail.state > UMailState.newMail);
    public static bool HasAnyNewMail => Own.mails.Exists(static mail => mail.state == UMailState.newMail);
    public static bool HasAnyNewNotice => Own.notices.Exists(static mail => mail.state == UMailState.newMail);

    /// <summary>What the player reads after something has failed.</summary>
    /// <param name="inRefusal">The words for a server that has said no.</param>
    public static string Excuse(string inRefusal) => Sender.Default.conn.IsAway.Value ? Texts.OnlineNoAnswer : inRefusal;

    public static async Task<bool> LoadMail()
    {
        var reply = await MailService.List(new Mail_List());
        // A successful reply without a list empties the mailbox.
        if (reply.code == 0) RewriteMails(reply.GetData()?.list);
        return reply.code == 0;
    }

    /// <summary>The player has read it.</summary>
    public static async Task<bool> ChangeState(long inMailId)
    {
        var reply = await MailService.ChangeState(new Mail_ChangeState { mailId = inMailId, state = (int)UMailState.read });
        if (reply.code == 0) ReplaceMail(reply.GetData()?.mail);
        return reply.code == 0;
    }

    /// <param name="ShowAnimation">Shows the goods, which then are the player's.</param>
    public static async Task<bool> Receive(long inMailId, bool ShowAnimation)
    {
        var reply = await MailService.ClaimAttachment(new Mail_ClaimAttachment { mailId = inMailId });
        if (reply.code != 0) return false;
        // Stored before the rewards are shown, so the red dot is refreshed without waiting for the
        // player to close them.
        ReplaceMail(reply.GetData()?.mail);
        if (ShowAnimation && ContentsPartSystem.Instance.Screen is { } screen) await screen.ShowRewards(reply.GetData()?.reward ?? []);
        // True means that the server granted the claim, even if nothing was shown.
        return true;
    }

    /// <inheritdoc cref="Receive"/>
    public static async Task<bool> ReceiveAll(eMailType inCategory, bool ShowAnimation)
    {
        var reply = await MailService.ClaimAllAttachment(new Mail_ClaimAllAttachment { category = (long)inCategory });
        if (reply.code != 0) return false;
        // The returned list replaces letters and notices alike, not just those of the claimed
        // category.
        RewriteMails(reply.GetData()?.list);
        if (ShowAnimation && ContentsPartSystem.Instance.Screen is { } screen) await screen.ShowRewards(reply.GetData()?.reward ?? []);
        return true;
    }

    public static async Task<bool> DeleteAll(eMailType inCategory)
    {
        var reply = await MailService.DeleteUnreceived(new Mail_DeleteUnreceived { category = (long)inCategory });
        if (reply.code == 0) RewriteMails(reply.GetData()?.list);
        return reply.code == 0;
    }

    public static async Task<bool> DeleteById(long inId)
    {
        var reply = await MailService.DeleteById(new Mail_DeleteById { mailId = inId });
        // Also false when the server deleted the mail but neither list here holds it.
        if (reply.code != 0 || FindMailById(inId) is not { } mail) return false;
        // Cannot be null as long as a mail keeps its category after being added, since ListOf
        // chose its list by that category.
        var list = ListOf(mail)!;
        list.Remove(mail);
        Tell(list);
        return true;
    }

    /// <summary>A mail that the server pushed.</summary>
    public static void AddMail(UMailUserMail? inMail) => ReplaceMail(inMail);

    public static UMailUserMail? FindMailById(long inId) => Own.mails.Find(mail => mail.id == inId) ?? Own.notices.Find(mail => mail.id == inId);

    public static void RewriteMails(IReadOnlyList<UMailUserMail>? inMailList)
    {
        // Both lists are emptied before the argument is read, so never pass MailList or NoticeList
        // itself: it would be cleared first.
        Own.mails.Clear();
        Own.notices.Clear();
        // A mail whose category has no list is dropped.
        foreach (var mail in inMailList ?? []) ListOf(mail)?.Add(mail);
        Tell(Own.mails);
        Tell(Own.notices);
    }

    /// <summary>It moves to the end of its list.</summary>
    public static void ReplaceMail(UMailUserMail? inMail)
    {
        if (inMail == null || ListOf(inMail) is not { } list) return;
        // Removing by id first keeps a mail that is pushed twice from appearing twice.
        list.RemoveAll(mail => mail.id == inMail.id);
        list.Add(inMail);
        Tell(list);
    }

    /// <summary>The server has no letters any more whose time is over.</summary>
    public static void DropExpired()
    {
        foreach (var list in (ReadOnlySpan<List<UMailUserMail>>)[Own.mails, Own.notices])
            if (list.RemoveAll(static mail => mail.expireAt != 0 && TimeStandard.ConvertMSToDateTime(mail.expireAt) <= TimeStandard.Utc) > 0) Tell(list);
    }

    private static bool HasReward(UMailUserMail inMail) => inMail.haveAttachments && inMail.state < UMailState.attachmentGot;

    /// <summary>None for a category that shows nowhere.</summary>
    private static List<UMailUserMail>? ListOf(UMailUserMail inMail) => (eMailType)inMail.category switch
    {
        eMailType.Mail => Own.mails,
        eMailType.Notice => Own.notices,
        _ => null,
    };

    /// <summary>
    /// Compares by reference, so hand in the live list from Own; a copy of the letters would be
    /// announced as notices.
    /// </summary>
    private static void Tell(List<UMailUserMail> inList) =>
        EventManager.Emit(inList == Own.mails ? eEventName.REFRESH_MAIL_REDDOT : eEventName.REFRESH_NOTICE_REDDOT);

    private sealed class State
    {
        public List<UMailUserMail> mails = [], notices = [];
    }
}
