/*
 * Holds the unrewarded mails of the player's state, rebuilt whole at each ConvertFromServer;
 * SetReward flags one in place and ignores an unknown id.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartMail(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartMail
{
    public IReadOnlyList<UserMailData> GetMails { get; private set; } = [];

    public void ConvertFromServer(DbMail inMails) =>
        GetMails = [.. inMails.mailList.Where(static mail => !mail.isRewarded).Select(static mail => new UserMailData(mail))];

    public void SetReward(long mailDataMailId)
    {
        if (GetMails.FirstOrDefault(mail => mail.mailId == mailDataMailId) is { } mail) mail.isRewarded = true;
    }
}
