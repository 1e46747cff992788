/*
 * Checks that DesktopHost answers the calls the game makes to its platform, with windows of its
 * own where a person has to decide. A test starts a question, which returns a task or opens a
 * window, and then plays the person through TestKit.Player. Time passes while the player watches
 * or waits, so a task is read after one of these. The log sink, the host and the list of local
 * players are static and shared with the code under test.
 */
using Fair.Game.Tests.Online;
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Bridge;

/// <summary>The platform that the game plays for itself on a desktop.</summary>
public sealed class DesktopTests
{
    private readonly DesktopHost host = new();
    private readonly TestKit.Player player;

    public DesktopTests()
    {
        // The log is silenced before the scene opens, and the host is set after it, so this host
        // is the one that answers whatever Open has put in place.
        Log.Sink = static _ => { };
        player = TestScene.Open().Player;
        SDK.Host = host;
    }

    [Fact]
    public void EveryQuestionIsAnswered()
    {
        LocalPlayers.Add("Maru");
        // The order counts: the last three are the requests a desktop cannot fulfil, and the check
        // below finds them by their place at the end.
        Task[] asked =
        [
            InitHandler.Init(), AccountHandler.DialogLogin(), Platform.CheckSwitches(new CheckSwitchesOption(["a"])), Platform.GetNotice(new GetNoticeOption()),
            Platform.GetClipboardText(), Platform.PreloadRewardedVideoAd(new PreloadRewardedVideoAdOption("x")), Platform.Logout(), AccountHandler.DeleteAccount(),
            Platform.ShareMsg(new ShareMsgOption()), Platform.ShareWxMiniGameCard(new ShareWxMiniGameCardOption()), Platform.GetWechatGroupQrCode(new GetWechatGroupQrCodeOption()),
        ];
        player.Watch(1);
        // One second is enough for each of them, refused or not. A task still open here would
        // leave the game waiting.
        Assert.All(asked, static task => Assert.True(task.IsCompleted));
        // The number of failures is checked as well as their place, so a failure among the first
        // eight would be noticed.
        Assert.Equal(3, asked.Count(static task => task.IsFaulted));
        Assert.All(asked[^3..], static task => Assert.IsType<PlatformException>(task.Exception!.InnerException));
        // A refusal is also told to the player in words, besides the exception the caller gets.
        Assert.True(player.Sees(Texts.DesktopNotSupported));
    }

    [Fact]
    public void ANameTheServerWouldNotTakeIsExplained()
    {
        LocalPlayers.Add("Maru");
        // The answer stays open until somebody is chosen; each refused name below has to leave the
        // window standing.
        var answer = PopupWishes.ShowAnywhere(new AskWhoPlays());
        player.WaitFor(Texts.DesktopLoginTitle);
        var field = (TextField)player.Find(Texts.DesktopLoginNew);
        // "M" is too short, "Mina Kim" has a space, and "Maru" is on the list already.
        foreach (var (name, complaint) in new[] { ("M", Texts.RefusedNameLength), ("Mina Kim", Texts.NameLettersOnly), ("Maru", Texts.RefusedNameTaken) })
        {
            field.Text = name;
            player.Press(Texts.DesktopLoginPlay);
            Assert.True(player.Sees(complaint), name);
            Assert.False(answer.IsCompleted);
        }
        field.Text = "Mina_Kim";
        // Typing a new name takes the old complaint away before the button is pressed again.
        Assert.False(player.Sees(Texts.RefusedNameTaken));
        player.Press(Texts.DesktopLoginPlay);
        player.WaitUntil(() => answer.IsCompleted, "she is in");
        Assert.Equal("Mina_Kim", answer.Ended()?.Name);
    }

    [Fact]
    public void TheClipboardGoesBothWays()
    {
        Platform.SetClipboardText(new SetClipboardTextOption("달빛")).Forget();
        // The text is set without waiting for an answer, so a moment passes before it is read
        // back.
        player.Watch(0.1);
        var read = Platform.GetClipboardText();
        player.WaitUntil(() => read.IsCompleted, "it is read");
        Assert.Equal("달빛", read.Ended().text);
    }

    /// <summary>
    /// The page name is the stem of two text keys, one for the title and one for the body.
    /// </summary>
    [Theory]
    [InlineData(true, "policy_privacy")]
    [InlineData(false, "policy_terms")]
    public void ThePoliciesOpenAndClose(bool isPrivacy, string inPage)
    {
        PlatformController.OpenProtocol(isPrivacy);
        player.WaitFor(Texts.Of(inPage + "_title"));
        Assert.True(player.Sees(Texts.Of(inPage + "_text")));
        player.Watch(0.5);
        player.Press("Close");
        // The page gets half a second to go; its title must be gone by then.
        player.Watch(0.5);
        Assert.False(player.Sees(Texts.Of(inPage + "_title")));
    }

    [Fact]
    public void AnAddressThatDoesNotOpenIsShown()
    {
        Platform.OpenWebview(new OpenWebviewOption(url: "file:///etc/passwd"));
        // The address is printed below the message, so the player can still read it, while nothing
        // was handed to the window to open.
        player.WaitFor($"{Texts.DesktopPageFailed}\nfile:///etc/passwd");
        Assert.Null(((NoWindow)player.Stage.Window).OpenedAddress);
    }

    [Theory]
    [InlineData("Go", true)]
    [InlineData("Stay", false)]
    public void AQuestionComesBackWithItsAnswer(string inPressed, bool isConfirmed)
    {
        var asked = Platform.ShowModal(new ShowModalOption(title: "Sure?", content: "Shall we?", confirmText: "Go", cancelText: "Stay", showCancel: true));
        player.WaitFor("Shall we?");
        player.Watch(0.5);
        player.Press(inPressed);
        player.WaitUntil(() => asked.IsCompleted, "it is answered");
        // Confirm and cancel are opposites: exactly one of them is true, whichever button was
        // pressed.
        Assert.Equal((isConfirmed, !isConfirmed), (asked.Ended().confirm, asked.Ended().cancel));
    }

    [Theory]
    [InlineData("watch", eVideoEnd.Finished)]
    [InlineData("leave", eVideoEnd.Quit)]
    [InlineData("another scene", eVideoEnd.Failed)]
    [InlineData("no video", eVideoEnd.Failed)]
    public void AVideoIsWatchedLeftOrFails(string inWay, eVideoEnd inEnd)
    {
        // The host reads this when the video is asked for, so it is set before Show. Without
        // videos no window comes, and the wait for its title would be in vain.
        host.HasVideos = inWay != "no video";
        var end = new PlatformVideo().Show("x");
        if (host.HasVideos)
        {
            player.WaitFor(Texts.DesktopVideoTitle);
            // The show runs for two seconds first, so leaving it or changing the scene happens in
            // the middle of it.
            player.Watch(2);
        }
        switch (inWay)
        {
            case "watch":
                player.WaitFor(Texts.CommonClaim);
                player.Press(Texts.CommonClaim);
                break;
            case "leave":
                // Escape asks before it leaves, and Stay returns to the show.
                player.Press(eKey.Escape);
                player.Watch(10); // the show stands still while it is asked
                player.Press(Texts.DesktopVideoStay);
                player.Watch(1);
                // The same label is pressed twice: the first time it brings the question back, the
                // second time it answers it.
                player.Press(Texts.DesktopVideoExit);
                player.Watch(1);
                player.Press(Texts.DesktopVideoExit);
                break;
            case "another scene":
                // A change of scene takes the window away without an answer. The caller must still
                // get an end, and Failed keeps it apart from a player who chose to quit.
                ScenebaseSystem.MoveScene(eSceneType.LOBBY);
                break;
        }
        player.WaitUntil(() => end.IsCompleted, "the video has ended");
        Assert.Equal(inEnd, end.Ended());
    }
}
