using Fair.Protocol;

namespace Fair.Server;

/// <summary>Marks a mail as read. Gifts are taken by a claim only, and no mail becomes newer again.</summary>
public sealed class MailChangeState : Rule<Mail_ChangeState, Mail_ChangeStateR>
{
    protected override void Answer(Mail_ChangeState inAsked, Mail_ChangeStateR outAnswer, Turn inTurn)
    {
        var mail = outAnswer.mail = inTurn.Mails.Get(inAsked.mailId);
        if ((UMailState)inAsked.state != UMailState.read || mail.state >= UMailState.read) return;
        mail.state = UMailState.read;
        inTurn.Mails.Save(mail);
    }
}
