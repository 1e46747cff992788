/*
 * Claims the gifts of one mail through MailGifts.Claim, and refuses a mail without gifts or one
 * whose gifts were already taken.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class MailClaimAttachment : Rule<Mail_ClaimAttachment, Mail_ClaimAttachmentR>
{
    protected override void Answer(Mail_ClaimAttachment inAsked, Mail_ClaimAttachmentR outAnswer, Turn inTurn)
    {
        outAnswer.mail = inTurn.Mails.Get(inAsked.mailId);
        if (!outAnswer.mail.HasGifts()) throw new Refusal(GameServerError.COMMON_NONE_CHANGE);
        outAnswer.reward = MailGifts.Claim(inTurn, [outAnswer.mail]);
    }
}
