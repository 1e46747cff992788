/*
 * Plays through the mailbox, the notice box and the lobby's menu as a player sees them. Letters
 * come in two ways: Send goes through the server and waits for the arrival, while
 * MailManager.RewriteMails replaces the client's list directly, for cases that need chosen ids or
 * expiry times. Failures are staged with Server.Refuse for one kind of request and last until
 * RefuseNothing. The pauses between presses give popups and messages time to come and go.
 */
namespace Fair.Game.Tests.Popups;

public sealed class MailTests : LobbyVisit
{
    [Fact]
    public void AFailedClaimSaysSoAndTheLetterStaysOpenUntilItsGiftsAreThePlayers()
    {
        int gold = Hub.Assets.Data.AssetData.Gold;
        // Only the first attachment is a proper gift. The negative amount and the unknown type
        // must change nothing, which is why the purse is later expected to hold exactly 700 more.
        Send(new UMailUserMail { title = "A present", content = "Enjoy!", haveAttachments = true,
            attachments = [new() { type = "1", id = "11", num = 700 }, new() { type = "1", id = "11", num = -5 }, new() { type = "x", id = "?", num = 1 }] });
        Open<LobbyMailPopUp>(ePopupType.LOBBY_COMMON_MAIL_BOX);
        Player.Press("A present");
        Player.Watch(1);
        Start.Server.Refuse<Mail_ClaimAttachment>(GameServerError.UNDEFINED_ERROR);
        Player.Press(Texts.CommonClaim);
        Player.WaitFor(Texts.MailReceiveFailed);
        // After the refusal the letter's detail is still open, so the same button can be pressed
        // again.
        Assert.True(Player.Sees(Texts.MailDetail));
        Start.Server.RefuseNothing();
        Player.Watch(0.5);
        Player.Press(Texts.CommonClaim);
        Player.WaitUntil(static () => Scene.PopupSystem.AddPopups.Any(static popup => popup.PopupType == ePopupType.LOBBY_ASSET_REWARD), "the goods show");
        Player.Watch(2);
        Scene.PopupSystem.ClosePopup();
        Player.Watch(2);
        Assert.Equal(gold + 700, Hub.Assets.Data.AssetData.Gold);
        // The letter has closed too once its goods were taken, not only the popup that showed
        // them.
        Assert.Empty(Scene.PopupSystem.AddPopups);
    }

    [Fact]
    public void ALetterIsReadThenDeletedAndAFailureIsTold()
    {
        Send(new UMailUserMail { title = "Hello", content = "<b>Welcome</b>" });
        Open<LobbyMailPopUp>(ePopupType.LOBBY_COMMON_MAIL_BOX);
        Player.Press(Texts.MailOpen);
        // The letter under test is the last in the list. Its state changes only some time after
        // the press, so the test waits for it.
        Player.WaitUntil(static () => MailManager.MailList[^1].state == UMailState.read, "it counts as read");
        Player.Watch(0.5);
        // Markup in a letter is shown as typed and not turned into formatting.
        Assert.True(Player.Sees("<b>Welcome</b>"));
        Player.Press(eKey.Escape);
        Player.Watch(0.5);
        Start.Server.Refuse<Mail_DeleteById>(GameServerError.UNDEFINED_ERROR);
        Player.Press("Delete");
        Player.WaitFor(Texts.MailDeleteFailed);
        // A refused deletion must leave the letter in the box, or the second attempt would have
        // nothing to press.
        Assert.True(Player.Sees("Hello"));
        Start.Server.RefuseNothing();
        Player.Watch(0.5);
        Player.Press("Delete");
        Player.WaitFor(Texts.MailDeleted);
        Player.Watch(0.5);
        Assert.False(Player.Sees("Hello"));
    }

    [Fact]
    public void AllGiftsAreClaimedAtOnceThenAllLettersDeleted()
    {
        int gold = Hub.Assets.Data.AssetData.Gold, cash = Hub.Assets.Data.AssetData.Cash;
        Send(new UMailUserMail { title = "Gold", attachments = [new() { type = "1", id = "11", num = 300 }] });
        Send(new UMailUserMail { title = "More gold", attachments = [new() { type = "1", id = "11", num = 200 }] });
        Send(new UMailUserMail { title = "Diamonds", attachments = [new() { type = "1", id = "10", num = 20 }] });
        Open<LobbyMailPopUp>(ePopupType.LOBBY_COMMON_MAIL_BOX);
        Player.Press(Texts.CommonDeleteAll);
        // Deleting all spares letters whose gifts are still unclaimed, so the three of them
        // remain.
        Assert.Equal(3, MailManager.MailList.Count);
        Player.Press(Texts.CommonClaimAll);
        Player.WaitUntil(static () => Scene.PopupSystem.CurrentAddPopup != null, "the goods show");
        // Gifts of one kind are added up before they are shown: 300 and 200 gold appear as 500.
        Assert.True(Player.Sees("500"));
        // The goods may come in more than one popup. Five rounds are the limit, so a popup that
        // will not close cannot hang the test.
        for (int i = 0; i < 5 && Scene.PopupSystem.CurrentAddPopup is { } goods; i++)
        {
            Player.Watch(1.5);
            goods.Close();
            Player.Watch(1);
        }
        Assert.Equal((gold + 500, cash + 20), (Hub.Assets.Data.AssetData.Gold, Hub.Assets.Data.AssetData.Cash));
        Player.Press(Texts.CommonDeleteAll);
        Player.WaitUntil(static () => MailManager.MailList.Count == 0, "the letters are gone");
        Player.WaitFor(Texts.MailEmpty);
    }

    [Fact]
    public void NoticesHaveNothingToClaimAndThoseThatGoFirstStandOnTop()
    {
        // The letters are listed out of order of urgency on purpose. The one with the smaller
        // expireAt must stand highest, and the one without any goes to the bottom although its
        // expireAt is the lowest number.
        MailManager.RewriteMails([
            new() { id = 1, category = 2, title = "later", expireAt = 9_000_000_000_000 },
            new() { id = 2, category = 2, title = "sooner", expireAt = 8_000_000_000_000 },
            new() { id = 3, category = 2, title = "stays" },
        ]);
        Open<LobbyNoticePopUp>(ePopupType.LOBBY_COMMON_NOTICE_BOX);
        Assert.False(Player.Sees(Texts.CommonClaimAll));
        Assert.True(Player.Find("sooner").StageCenter.Y < Player.Find("later").StageCenter.Y);
        Assert.True(Player.Find("later").StageCenter.Y < Player.Find("stays").StageCenter.Y);
    }

    [Fact]
    public void ALetterWhoseTimeIsOverLeavesTheOpenBox()
    {
        const double SECONDS = 3;
        // The end is set by the server's clock in milliseconds, 3000 from now: long enough to see
        // the letter first, short enough to wait for.
        MailManager.RewriteMails([new() { id = 1, title = "Hello", expireAt = (long)Start.Server.Clock.Milliseconds + (long)(1000 * SECONDS) }]);
        Open<LobbyMailPopUp>(ePopupType.LOBBY_COMMON_MAIL_BOX);
        Assert.True(Player.Sees("Hello"));
        Player.WaitFor(Texts.MailEmpty);
        Player.Watch(0.5);
        Assert.False(Player.Sees("Hello"));
    }

    [Fact]
    public void ALetterWhoseTimeIsOverWhileItIsReadSaysSoAndCloses()
    {
        MailManager.RewriteMails([new() { id = 1, title = "Hello", state = UMailState.read, haveAttachments = true, attachments = [new() { type = "1", id = "11", num = 700 }] }]);
        Open<LobbyMailPopUp>(ePopupType.LOBBY_COMMON_MAIL_BOX);
        Player.Press("Hello");
        Player.Watch(1);
        // Takes the letter out of the list while its detail is still open, as happens when its
        // time runs out. The claim must then fail with a message and close the detail.
        MailManager.RewriteMails([]);
        Player.Press(Texts.CommonClaim);
        Player.WaitFor(Texts.MailReceiveFailed);
        Player.Watch(1);
        Assert.False(Player.Sees(Texts.MailDetail));
    }

    /// <summary>The menu is put away before its popup opens, and a touch beside it puts it away too.</summary>
    [Fact]
    public void TheMenuTellsOfNewMailAndClosesWhatItOpened()
    {
        Assert.False(Hub.RedDots.Mail);
        Send(new UMailUserMail { title = "Hello" });
        // The mail's red dot is passed on to the menu button, since the mail entry is hidden while
        // the menu is closed.
        Assert.True(Hub.RedDots.Mail && Hub.RedDots.Menu);
        Player.Press("Menu");
        Player.Watch(0.5);
        Player.Press("Close menu");
        Player.Watch(0.5);
        Assert.False(Player.Sees(Texts.LobbySettings));
        Player.Press("Menu");
        Player.Watch(0.5);
        // A point beside the menu: touching there must close it just as its button does.
        Player.Press(new System.Numerics.Vector2(200, 1500));
        Player.Watch(0.5);
        Assert.False(Player.Sees(Texts.LobbySettings));
        Player.Press("Menu");
        Player.Watch(0.5);
        Player.Press(Texts.LobbyMail);
        Player.Watch(0.5);
        Assert.Equal(ePopupType.LOBBY_COMMON_MAIL_BOX, Scene.PopupSystem.CurrentPopup?.PopupType);
        Assert.False(Player.Sees(Texts.LobbySettings));
    }

    /// <summary>
    /// Sends a letter to the current role and returns once the client has it. The count is taken
    /// before sending, because a letter that arrived earlier would otherwise go unnoticed and the
    /// wait would never end.
    /// </summary>
    private void Send(UMailUserMail inMail)
    {
        inMail.roleId = Store.Role!.id;
        int known = MailManager.MailList.Count;
        // Runs on the thread pool, so that what follows inside SendMail does not need the thread
        // that is blocked here.
        Task.Run(() => Start.Server.Server.SendMail(inMail)).GetAwaiter().GetResult();
        Player.WaitUntil(() => MailManager.MailList.Count > known, "the mail arrives");
    }
}
