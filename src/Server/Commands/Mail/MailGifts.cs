/*
 * Decides from a mail's state whether it still holds gifts or is done with, and pays out the
 * gifts. The mail commands share these checks, which rely on UMailState values rising from read to
 * attachmentGot.
 */
using System.Globalization;
using Fair.Protocol;

namespace Fair.Server;

/// <summary>What lies in mails.</summary>
internal static class MailGifts
{
    public static bool HasGifts(this UMailUserMail inMail) => inMail.haveAttachments && inMail.state < UMailState.attachmentGot;

    /// <summary>Whether the player is through with it.</summary>
    public static bool IsDone(this UMailUserMail inMail) =>
        inMail.state >= (inMail.haveAttachments ? UMailState.attachmentGot : UMailState.read);

    /// <summary>Gives the player what the mails hold, each only once.</summary>
    public static List<GDRewardData> Claim(Turn inTurn, IEnumerable<UMailUserMail> inMails)
    {
        var rewards = new List<GDRewardData>();
        // The filter runs as the loop advances, so a mail listed twice is skipped the second time,
        // its state having changed by then.
        foreach (var mail in inMails.Where(HasGifts))
        {
            foreach (var gift in mail.attachments)
            {
                // A type that is not a number counts as 0, while a gift without a numeric id is
                // passed over.
                _ = int.TryParse(gift.type, CultureInfo.InvariantCulture, out int type);
                if (!int.TryParse(gift.id, CultureInfo.InvariantCulture, out int id)) continue;
                Goods.Give(inTurn, type, id, gift.num);
                rewards.Add(new GDRewardData { type = type, itemId = id, value = gift.num });
            }
            mail.state = UMailState.attachmentGot;
            inTurn.Mails.Save(mail);
        }
        return rewards;
    }
}
