using Fair.Protocol;

namespace Fair.Server;

/// <summary>Clears a category of all mails that the player is through with, and lists what is left of all categories.</summary>
public sealed class MailDeleteUnreceived : Rule<Mail_DeleteUnreceived, Mail_DeleteUnreceivedR>
{
    protected override void Answer(Mail_DeleteUnreceived inAsked, Mail_DeleteUnreceivedR outAnswer, Turn inTurn)
    {
        foreach (var mail in inTurn.Mails.All.Where(mail => mail.category == inAsked.category && mail.IsDone())) inTurn.Mails.Delete(mail);
        outAnswer.list = inTurn.Mails.All;
    }
}
