/*
 * Deletes one mail, but only when IsDone holds: gifts taken if it has attachments, otherwise at
 * least read.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>Gifts are never thrown away with their mail.</summary>
public sealed class MailDeleteById : Rule<Mail_DeleteById, Mail_DeleteByIdR>
{
    protected override void Answer(Mail_DeleteById inAsked, Mail_DeleteByIdR outAnswer, Turn inTurn)
    {
        var mail = inTurn.Mails.Get(inAsked.mailId);
        if (!mail.IsDone()) throw new Refusal(GameServerError.COMMON_NONE_CHANGE);
        inTurn.Mails.Delete(mail);
    }
}
