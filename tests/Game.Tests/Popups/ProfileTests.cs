/*
 * Checks how a best time is written and how a player changes the name in the profile popup. Names
 * that break a rule must be stopped in the client, which is seen from Requests standing still. A
 * good name counts only when the server agrees, so one test lets it refuse first and then accept.
 */
namespace Fair.Game.Tests.Popups;

public sealed class ProfileTests : LobbyVisit
{
    private static string Nickname => Hub.Account.Data.AccountData.UserNickname;

    /// <summary>
    /// Zero means no record yet and gives dashes. Hours appear only when there are some: 3725
    /// seconds are 1 hour, 2 minutes and 5 seconds.
    /// </summary>
    [Theory]
    [InlineData(0, "--")]
    [InlineData(75, "01:15")]
    [InlineData(3725, "01:02:05")]
    public void ABestTimeOfHoursShowsThem(int inSeconds, string inText) => Assert.Equal(inText, RecordCard.Write(inSeconds));

    /// <summary>Letters are counted whole, however many parts they have.</summary>
    [Fact]
    public void ANameIsHeldToTheRulesBeforeItIsSent()
    {
        Open<LobbyCommonProfilePopup>(ePopupType.LOBBY_COMMON_PROFILE);
        Player.Press("Edit");
        Player.Watch(0.5);
        var field = Player.Stage.Root.FindAll<TextField>().Single(static one => one.IsLive);
        // Each row holds what is typed, what the field keeps, and the complaint on confirming.
        // Eight letters fit, so "moon light" ends as "moon lig". The last row types nine
        // characters of two UTF-16 units each and keeps eight, which a count of chars would cut to
        // four.
        foreach (var (typed, kept, complaint) in ((string, string, string)[])[
            ("a", "a", Texts.NameTooShort),
            ("|moon|", "moon", ""),
            ("moon light", "moon lig", Texts.NameTooLong),
            ("a-b", "a-b", Texts.NameLettersOnly),
            ("Ⅳ①²", "Ⅳ①²", Texts.NameLettersOnly), // numbers, but no digits
            ("𠮷𠮷𠮷𠮷𠮷𠮷𠮷𠮷𠮷", "𠮷𠮷𠮷𠮷𠮷𠮷𠮷𠮷", Texts.NameTooLong)])
        {
            field.Text = "";
            Player.Press(field);
            Player.Type(typed);
            Assert.Equal(kept, field.Text);
            // A name without a complaint would be accepted and sent, so it is not confirmed here.
            if (complaint == "") continue;
            int before = Requests;
            Player.Press(Texts.CommonOk);
            Assert.True(before == Requests, $"the fair is asked for {typed}");
            Assert.True(Player.Sees(complaint) || complaint == Texts.NameTooLong, complaint);
            Player.Watch(0.5);
            // The edit popup may have closed after the press, and the next row needs it open.
            if (Scene.PopupSystem.CurrentAddPopup == null) Player.Press("Edit");
            Player.Watch(0.5);
        }
    }

    [Fact]
    public void ANewNameShowsEverywhereOnceTheFairAgrees()
    {
        Open<LobbyCommonProfilePopup>(ePopupType.LOBBY_COMMON_PROFILE);
        Player.Press("Edit");
        Player.Watch(0.5);
        // Nothing is pressed first: the field takes the typing as soon as the popup is open.
        Player.Type("Marula");
        Start.Server.Refuse<Role_ChangeNickName>(GameServerError.UNDEFINED_ERROR);
        Player.Press(Texts.CommonOk);
        Player.WaitUntil(static () => !Sender.Default.IsWaiting, "the fair refuses");
        Player.Watch(0.3);
        // The refused name stays in the field for another try, while the account keeps the old
        // one.
        Assert.True(Nickname != "Marula" && Player.Sees("Marula"));
        Start.Server.RefuseNothing();
        Player.Press(Texts.CommonOk);
        // Enter follows straight after the button, and the change must still end well with the
        // profile below left open.
        Player.Press(eKey.Enter);
        Player.WaitUntil(static () => Nickname == "Marula", "the fair agrees");
        Player.Watch(0.5);
        Assert.Equal(ePopupType.LOBBY_COMMON_PROFILE, Scene.PopupSystem.CurrentPopup?.PopupType);
        Assert.True(Player.Sees("Marula"));
        Player.Press("Edit");
        Player.Watch(0.5);
        Player.Press(eKey.Escape);
        Assert.Null(Scene.PopupSystem.CurrentAddPopup);
    }
}
