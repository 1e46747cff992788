using Fair.Protocol;

namespace Fair.Server;

/// <summary>The answer lists every mail, of all categories, since the game replaces its whole list.</summary>
public sealed class MailClaimAllAttachment : Rule<Mail_ClaimAllAttachment, Mail_ClaimAllAttachmentR>
{
    protected override void Answer(Mail_ClaimAllAttachment inAsked, Mail_ClaimAllAttachmentR outAnswer, Turn inTurn)
    {
        outAnswer.list = inTurn.Mails.All;
        outAnswer.reward = MailGifts.Claim(inTurn, outAnswer.list.Where(mail => mail.category == inAsked.category));
    }
}
