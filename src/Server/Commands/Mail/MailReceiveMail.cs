/*
 * Lists the mails with the asked ids and claims their gifts; those with nothing left to take are
 * listed too.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class MailReceiveMail : Rule<Mail_ReceiveMail, Mail_ReceiveMailR>
{
    protected override void Answer(Mail_ReceiveMail inAsked, Mail_ReceiveMailR outAnswer, Turn inTurn)
    {
        outAnswer.list = [.. inTurn.Mails.All.Where(mail => inAsked.mailIds?.Contains(mail.id) == true)];
        outAnswer.reward = MailGifts.Claim(inTurn, outAnswer.list);
    }
}
