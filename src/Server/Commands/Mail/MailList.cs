using Fair.Protocol;

namespace Fair.Server;

public sealed class MailList : Rule<Mail_List, Mail_ListR>
{
    protected override void Answer(Mail_List inAsked, Mail_ListR outAnswer, Turn inTurn)
    {
        var wanted = inTurn.Mails.All.Where(mail => mail.id > inAsked.lastId && (inAsked.category is not { Count: > 0 } of || of.Contains(mail.category))).ToList();
        outAnswer.list = inAsked.size > 0 ? [.. wanted.Take((int)Math.Min(inAsked.size, int.MaxValue))] : wanted;
        outAnswer.left = wanted.Count - outAnswer.list.Count;
    }
}
