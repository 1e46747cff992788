/*
 * Lists mails with an id above lastId, in the asked categories or in all if none are named.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class MailList : Rule<Mail_List, Mail_ListR>
{
    protected override void Answer(Mail_List inAsked, Mail_ListR outAnswer, Turn inTurn)
    {
        var categories = inAsked.category ?? [];
        var wanted = inTurn.Mails.All.FindAll(mail =>
            mail.id > inAsked.lastId && (categories.Count == 0 || categories.Contains(mail.category)));
        // Without a positive size there is no limit. With 12 wanted and size 5, 5 are listed and
        // left is 7.
        outAnswer.list = inAsked.size > 0 ? [.. wanted.Take((int)Math.Min(inAsked.size, int.MaxValue))] : wanted;
        outAnswer.left = wanted.Count - outAnswer.list.Count;
    }
}
