/*
 * Follows mails from sending to deletion: announcement, reading, claiming one or all, and expiry.
 * The mails are put in by Send directly on the server, and the player then handles them through
 * commands. The amounts are checked against the role that comes back, starting from a new player's
 * 500 gold and 50 cash, so a gift paid twice or left out shows in the sums.
 */
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

public sealed class MailTests : Guest
{
    [Fact]
    public async Task AMailIsAnnouncedReadClaimedOnceAndThenDeleted()
    {
        await Send("Present", 0, ("1", "11", 300), ("2", "101005", 3), ("4", "101", 2), ("9", "1", 1));
        var push = (await Client.Read())!;
        var mail = QevUtils.D2O<UMail_NewMailNotify>(push.body)!.mail!;
        // A push answers no request, so its resp is 0. It is also the first message to this
        // client, which makes its seq 1.
        Assert.Equal(("umail_newmailnotify", 1, 0, "Present", UMailState.newMail), (push.cmd, push.seq, push.resp, mail.title, mail.state));

        Assert.Equal(UMailState.read, (await Client.Ask(new Mail_ChangeState { mailId = mail.id, state = 2 })).Body.mail!.state);
        Assert.NotEqual(0, (await Client.Ask(new Mail_DeleteById { mailId = mail.id })).Reply.code); // Its gifts are still inside

        var (_, claimed) = await Client.Ask(new Mail_ClaimAttachment { mailId = mail.id });
        Assert.Equal([(1, 11, 300), (2, 101005, 3), (4, 101, 2), (9, 1, 1)],
            claimed.reward!.Select(reward => (reward.type, reward.itemId, reward.value)));
        Assert.Equal(800, claimed.role!.asset.gold);
        Assert.Equal(3, claimed.role.unit.userUnitList.Find(unit => unit.unitId == 101005)!.count);
        // Two copies came for an artifact at level 0: one lifts it to level 1, the other is
        // counted.
        Assert.True(claimed.role.artifact.userArtifactList.Find(artifact => artifact.id == 101) is { level: 1, count: 1, isNew: true });

        await Client.Ask(new Mail_ChangeState { mailId = mail.id, state = 1 }); // Would make it claimable again
        var (again, same) = await Client.Ask(new Mail_ClaimAttachment { mailId = mail.id });
        Assert.NotEqual(0, again.code);
        // The refusal brings the role along, and the gold is still 500 + 300, so marking the mail
        // as unclaimed paid nothing out again.
        Assert.Equal(800, same.role!.asset.gold);

        Assert.Equal(0, (await Client.Ask(new Mail_DeleteById { mailId = mail.id })).Reply.code);
        Assert.Empty((await Client.Ask(new Mail_List())).Body.list!);
    }

    [Fact]
    public async Task AllMailsOfACategoryAreClaimedAndCleared()
    {
        await Send("A", 0, ("1", "10", 1));
        await Send("B", 0, ("1", "10", 2));
        await Send("News", 2, ("1", "10", 4));
        await Send("Letter", 0);

        var (_, claimed) = await Client.Ask(new Mail_ClaimAllAttachment { category = 0 });
        // 50 cash and the gifts of 1 and 2 make 53; the 4 in the other category stay untouched.
        // The rewards are listed one by one and not summed, and the list holds all four mails.
        Assert.Equal((53, 2, 4), (claimed.role!.asset.cash, claimed.reward!.Count, claimed.list!.Count));
        Assert.Empty((await Client.Ask(new Mail_ClaimAllAttachment { category = 0 })).Body.reward!);

        var (_, left) = await Client.Ask(new Mail_DeleteUnreceived { category = 0 });
        // Only the two mails whose gifts were claimed go. The letter had nothing to claim and was
        // never read, so it stays, as does the mail of the other category.
        Assert.Equal(["News", "Letter"], left.list!.Select(mail => mail.title));
    }

    [Fact]
    public async Task SomebodyElsesMailAndAnExpiredOneAreOutOfReach()
    {
        await Send("A", 0, ("1", "10", 1));
        using var owl = await RawClient.Enter(Server.Url, "owl");
        long id = (await Client.Ask(new Mail_List())).Body.list!.Single().id;
        Assert.NotEqual(0, (await owl.Ask(new Mail_ClaimAttachment { mailId = id })).Reply.code);
        // Asked for by list, a mail of somebody else is passed over and yields nothing, where the
        // single claim above is refused with a code.
        Assert.Empty((await owl.Ask(new Mail_ReceiveMail { mailIds = [id] })).Body.reward!);

        // Mails from Send live for 30 days, so 31 put this one past its end. It must then vanish
        // from the list and also refuse a claim by its id.
        Server.Clock.Offset += TimeSpan.FromDays(31);
        Assert.DoesNotContain((await Client.Ask(new Mail_List())).Body.list!, mail => mail.id == id);
        Assert.NotEqual(0, (await Client.Ask(new Mail_ClaimAttachment { mailId = id })).Reply.code);
    }

    /// <summary>
    /// Sends to the player of this test, with an end 30 days from the server's own clock, which
    /// tests may shift. In milliseconds that is 2,592,000,000, more than an int can hold, hence the
    /// long factor.
    /// </summary>
    private Task Send(string inTitle, int inCategory, params (string Type, string Id, long Amount)[] inGifts) =>
        Server.Server.SendMail(new UMailUserMail
        {
            roleId = Client.Role, title = inTitle, category = inCategory,
            expireAt = Server.Clock.Milliseconds + 30L * FairClock.DAY_SECONDS * 1000,
            attachments = [.. inGifts.Select(gift => new UMailAttachment { type = gift.Type, id = gift.Id, num = gift.Amount })],
        });
}
