/*
 * Checks, in a game logged in through PlayerDays, that presents from the mail reach the player
 * once and that the mail lists hold no mail twice.
 */
namespace Fair.Game.Tests.Player;

public sealed class MailDays : IDisposable
{
    private readonly PlayerDays days = new();

    public void Dispose() => days.Dispose();

    [Fact]
    public void PresentsBelongToThePlayerOnceTheyWereShown()
    {
        days.AssertInStep();
        int gold = PlayerDays.Hub.Assets.Data.AssetData.Gold;
        days.Give(eAssetType.GOLD, 700);
        days.Give(2, 102001, 3);
        days.Give(4, 101, 2);
        Assert.Equal(gold + 700, PlayerDays.Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();
        Assert.False(MailManager.HasAnyMailReward);
        // The mail was already taken by Give but is still listed. Taking it again must leave the
        // gold at 700 more, not 1400.
        days.Do(() => MailManager.Receive(MailManager.MailList[0].id, ShowAnimation: true));
        Assert.Equal(gold + 700, PlayerDays.Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();
    }

    [Fact]
    public void AMailThatIsListedIsNotListedTwice()
    {
        var mail = new UMailUserMail { id = 7, state = UMailState.newMail };
        MailManager.RewriteMails([mail, new UMailUserMail { id = 8, category = 2 }, new UMailUserMail { id = 9, category = 1 }]);
        MailManager.AddMail(mail);
        // Mail 7 came in through both calls, and a second entry for it would raise a count to 2.
        Assert.Equal((1, 1), (MailManager.MailList.Count, MailManager.NoticeList.Count));
        Assert.True(MailManager.HasAnyNewMail);
    }
}
