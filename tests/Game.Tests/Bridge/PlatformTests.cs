/*
 * Checks how the game's side matches messages of the platform to the questions it has asked. The
 * test class is itself the host: outgoing messages are collected in sent, log lines in told, and
 * Answer sends a reply back in. Questions are told apart by their action, and switches by a
 * sequence number too. End runs the stage until a question is over and returns its result or
 * throws its failure, so an unanswered question needs a time limit to end.
 */
using System.Text.Json;
using Fair.Game.Tests.Online;

namespace Fair.Game.Tests.Bridge;

/// <summary>The game's side of the bridge, with a platform that says exactly what the test wants.</summary>
public sealed class PlatformTests : IHostActivity
{
    private readonly Stage stage = new();
    private readonly List<string> told = [], sent = [];

    public PlatformTests()
    {
        Log.Sink = told.Add;
        SDK.Host = this;
    }

    void IHostActivity.Receive(string inMessage) => sent.Add(inMessage);

    [Fact]
    public void AnAnswerGoesToTheOneWhoAskedForItWhateverElseItMentions()
    {
        var start = Platform.Init(new InitOption("a", Env.Test, "1"));
        var notices = Platform.GetNotice(new GetNoticeOption(NoticeType.Text, param2: "b"));
        // Parameters that were not given are left out of the message, so p2 appears without a p1.
        Assert.Equal("""{"action":"get-notice-info","extra":{"tp":1,"p2":"b"}}""", sent[1]);

        // The text "game-init" in a title must not be taken for the action; the other question is
        // still open afterwards.
        Answer("get-notice-info", """{"list":[{"title":"game-init","content":"7J6l7YSw"},{"content":"?"}]}""");
        var items = End(notices);
        Assert.Equal(("game-init", "장터"), (items[0].title, items[0].content));
        // Content that cannot be decoded does not spoil the list, but it is not shown as it came
        // either.
        Assert.NotEqual("?", items[1].content);
        Assert.False(start.IsCompleted);

        // The question was asked with Env.Test and the answer says otherwise: the answer counts.
        // The unknown field "new" is passed over.
        Answer("game-init", """{"gameID":"a","env":1,"new":[1]}""");
        Assert.Equal(("a", Env.Production), (End(start).gameId, End(start).env));
        // A second answer finds nobody waiting and leaves the first result as it is.
        Answer("game-init", """{"gameID":"b"}""");
        Assert.Equal("a", End(start).gameId);
    }

    /// <summary>
    /// Some of these break the JSON, others only the shape: no extra, a wrong type, no meta, an
    /// error code. Whatever it is, the caller gets a PlatformException and does not wait for ever.
    /// </summary>
    [Theory]
    [InlineData("""{"action":"game-init","extra":null,"meta":{"errCode":0}}""")]
    [InlineData("""{"action":"game-init","extra":{"env":"x"},"meta":{"errCode":0}}""")]
    [InlineData("""{"action":"game-init","extra":{}}""")]
    [InlineData("""{"action":"game-init","extra":{},"meta":{"errCode":7}}""")]
    [InlineData("")] // no answer at all
    [InlineData("no JSON")]
    [InlineData("""["game-init"]""")]
    [InlineData("""{"action":{"game-init":1}}""")]
    public void EveryQuestionEnds(string inAnswer)
    {
        var start = InitHandler.Init();
        // The empty case sends nothing, so it is the passing time in End that has to finish the
        // question.
        if (inAnswer != "") SDK.NativeSendMsgToOSDK(inAnswer);
        Assert.Throws<PlatformException>(() => End(start));
    }

    [Fact]
    public void ANewQuestionEndsTheOneBefore()
    {
        var first = Platform.Login(LoginType.Weak);
        // Both logins use the same action, so one answer could not be told from the other; the
        // earlier question fails at once.
        var second = Platform.Login(LoginType.Normal);
        Assert.Throws<PlatformException>(() => End(first));
        // 3600 frames of a sixtieth make 60 seconds, after which the login must still be open.
        for (int i = 0; i < 3600; i++) stage.Advance(1 / 60d); // a player may take a minute
        // The timestamp is 2 to the power of 32 plus 1, which an int cannot hold.
        Answer("user_login_show_dialog", """{"encryptCombUser":"key","sign":"s","timestamp":4294967297}""");
        Assert.Equal(4294967297, End(second).timestamp);
    }

    [Fact]
    public void NobodyReadsSecretsInTheLog()
    {
        var login = PlatformController.Login(LoginType.Weak);
        Answer("user_login_show_dialog", """{"encryptCombUser":"a-key","sign":"a-mark","timestamp":1}""");
        Assert.Contains("a-key", End(login));
        Platform.SetClipboardText(new SetClipboardTextOption("a-word")).Forget();
        // A malformed answer and a message that is no JSON also carry the key, since error paths
        // could print what they failed to read.
        Answer("user_login_show_dialog", """{"encryptCombUser":["a-key"]}""");
        SDK.NativeSendMsgToOSDK("a-key");
        Assert.Contains("a-word", sent[^1]);
        // The secrets share the beginning "a-", so one search covers them, in what was sent as
        // well as in what came in.
        Assert.DoesNotContain(told, static line => line.Contains("a-"));
    }

    [Fact]
    public void SwitchesFindTheirQuestionByItsNumber()
    {
        var first = Platform.CheckSwitches(new CheckSwitchesOption(["a", "b"]));
        var second = Platform.CheckSwitches(new CheckSwitchesOption(["a"]) { customOptions = new Dictionary<string, object> { ["nickName"] = "Maru" } });
        // The number is read from the message instead of being assumed, since the count may have
        // begun before this test; the next question has the number after it.
        int number = JsonElement.Parse(sent[0]).GetProperty("extra").GetProperty("sequence").GetInt32();
        // Custom options travel twice, once inside defCustomParams and once beside the other
        // fields.
        Assert.EndsWith($$$"""{"defCustomParams":{"nickName":"Maru"},"sequence":{{{number + 1}}},"switchIdList":["a"],"nickName":"Maru"}}""", sent[1]);
        // The answers come in reverse order and the second question fails, so a match by order
        // would give each the wrong end.
        Answer("get-check-switchs", $$"""{"sequence":{{number + 1}},"data":[]}""", 5);
        Answer("get-check-switchs", $$"""{"sequence":{{number}},"data":[1]}""");
        // Values belong to the switches by position. Only one came for two switches, so "b" is
        // missing from the result.
        Assert.Equal([new("a", SwitchStatus.Opened)], End(first));
        Assert.Throws<PlatformException>(() => End(second));
    }

    [Fact]
    public void AFailureThatNamesNothingEndsWhatWaitsLongest()
    {
        var (first, second) = (Platform.CheckSwitches(new CheckSwitchesOption(["a"])), Platform.CheckSwitches(new CheckSwitchesOption(["b"])));
        string? failed = null;
        Platform.ShowRewardedVideoAd(new ShowRewardedVideoAdOption("x", error => failed = $"{error.errCode}", null, null));
        // Neither message has an extra, so there is no sequence number to go by: the switch
        // question that has waited longest gets the failure, and the video reports the code.
        foreach (string action in (string[])["get-check-switchs", "show_ad"]) SDK.NativeSendMsgToOSDK($$$"""{"action":"{{{action}}}","meta":{"errCode":5}}""");
        Assert.Throws<PlatformException>(() => End(first));
        Assert.False(second.IsCompleted);
        Assert.Equal("5", failed);
    }

    [Fact]
    public void SwitchesThatCannotBeToldStayAsTheyWere()
    {
        Ask("[0,1]", 0);
        Assert.True(PlatformController.IsAudit);
        // A failed request must not reset the flag; the value of the last good answer stays until
        // another one replaces it.
        Ask("[]", 5);
        Assert.True(PlatformController.IsAudit);
        // Just the second value differs from the first answer, and it is enough to turn the flag
        // off.
        Ask("[0,-1]", 0);
        Assert.False(PlatformController.IsAudit);

        void Ask(string inData, int inCode)
        {
            var asked = PlatformController.InitSwitches();
            // InitSwitches has sent its message by now, so the last one in sent holds the number
            // that the answer must repeat.
            int number = JsonElement.Parse(sent[^1]).GetProperty("extra").GetProperty("sequence").GetInt32();
            Answer("get-check-switchs", $$$"""{"sequence":{{{number}}}, "data":{{{inData}}} }""", inCode);
            stage.Run(() => asked);
        }
    }

    /// <summary>
    /// Each case is a series of events: "!" gives an event the error code 3, and "again" asks for
    /// another video in between. A reward followed by a close is finished, a close without one is
    /// quit, and repeated events add nothing.
    /// </summary>
    [Theory]
    [InlineData("onReward onRewardedVideoAdClosed", "finished")]
    [InlineData("yh_adReward yh_adReward yh_adClose yh_adClose", "finished")]
    [InlineData("onBannerClose onRewardedVideoAdClosed", "quit")]
    [InlineData("yh_adPlayError yh_adClose", "failed 0")]
    [InlineData("onReward! yh_adClose", "failed 3")]
    [InlineData("onReward again onRewardedVideoAdClosed", "failed -10000 quit")] // a reward belongs to the showing that earned it
    public void AVideoEndsOnce(string inEvents, string inEnds)
    {
        var ends = new List<string>();
        Show();
        foreach (string name in inEvents.Split(' '))
        {
            // The second showing ends the first with -10000 although its reward had come. A reward
            // alone thus does not finish a video; the close does.
            if (name == "again") Show();
            else Answer("show_ad", $$"""{"callbackName":"{{name.TrimEnd('!')}}","placementId":"x"}""", name.EndsWith('!') ? 3 : 0);
        }
        Assert.Equal(inEnds, string.Join(' ', ends));

        void Show() => Platform.ShowRewardedVideoAd(new ShowRewardedVideoAdOption(
            "x", error => ends.Add($"failed {error.errCode}"), () => ends.Add("finished"), () => ends.Add("quit")));
    }

    /// <summary>
    /// The first call has too few parts. The second is well formed, but its class is a real one
    /// that must not be reached by name.
    /// </summary>
    [Theory]
    [InlineData("a|b", "Invalid message format: a|b")]
    [InlineData("System.Environment|Exit|0", "Class not found: System.Environment")]
    public void NothingCanBeCalledFromOutside(string inCall, string inError)
    {
        // The refusal goes to the log and is not thrown, so the message is read from the last line
        // there.
        SDK.CallStaticMethodViaReflection(inCall);
        Assert.Equal("error: " + inError, told[^1]);
    }

    [Fact]
    public void SharingSendsWhatThereIs()
    {
        Platform.ShareMsg(new ShareMsgOption(title: "t")).Forget();
        Platform.ShareWxMiniGameCard(new ShareWxMiniGameCardOption(disableForward: true)).Forget();
        Platform.ShowModal(new ShowModalOption()).Forget();
        // Missing texts are sent as empty strings here, and the paths have defaults, unlike the
        // notice question, which leaves its missing fields out.
        Assert.StartsWith("""{"action":"user-share-by-view","extra":{"wechatId":"","qqAppId":"","wechatPath":"/pages""" +
            """/index/index?","qqPath":"/pages/index/index?","shareTitle":"t","miniprogramType":0""", sent[0]);
        Assert.Contains("\"disableForward\":0", sent[1]);
        // A dialog without any options still gets labels for its buttons, and blanks stand in for
        // title and message.
        Assert.Contains("""{"cancel":false,"actionText":"确定","showCancel":false,"cancelText":"取消","message":"   ","title":"  "}""", sent[2]);
    }

    /// <summary>
    /// inExtra is put in as raw JSON, so a case can send null, a wrong type or a list. A code of 0
    /// means success.
    /// </summary>
    private static void Answer(string inAction, string inExtra, int inCode = 0) =>
        SDK.NativeSendMsgToOSDK($$$"""{"action":"{{{inAction}}}","extra":{{{inExtra}}},"meta":{"errCode":{{{inCode}}} } }""");

    private T End<T>(Task<T> inAsked)
    {
        // The stage has to run first: Ended reads a finished task and passes on its exception,
        // which the tests with Assert.Throws rely on.
        stage.Run(() => inAsked);
        return inAsked.Ended();
    }
}
