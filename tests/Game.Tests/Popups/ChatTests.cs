/*
 * Runs the chat of the lobby on a stage and feeds it through Channel, which replaces the
 * platform's channel. Messages come in by Say or Tell, go through the handler given to
 * StartSubscribe and end in ChatRoom.Lines and on the stage. What the player writes goes the other
 * way, through the text field and the send button to PublishAsync, which records it in Published.
 * The constructor has the chat open before a test begins, and player.Watch gives the stage time to
 * act.
 */
using System.Text;
using Fair.Game.Bridge.Backend;
using Fair.Game.Tests.Online;
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Popups;

/// <summary>The talk of the fair, with a channel on which several players speak.</summary>
public sealed class ChatTests
{
    private readonly TestKit.Player player = TestScene.Start();
    private readonly Channel channel = new();

    public ChatTests()
    {
        Log.Sink = static _ => { };
        // The channel has to be in place before the lobby shows the chat, which asks for it.
        ChatClient.Platform = _ => channel;
        ContentsPartSystem.Instance.Load(new GDRole { account = { userNickname = "Maru" } });
        // The lessons are confirmed before the lobby opens, so that none of them stands between
        // the player and the chat.
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(1);
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(HomeLesson.ID);
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        // Showing is not awaited here; watching for 0.6 seconds lets it finish.
        ScenebaseSystem.CurrentScene!.Show(new ShowChat()).Forget();
        player.Watch(0.6);
    }

    private static ChatRoom Room => ChatRoom.Current;

    private static string[] Said => [.. Room.Lines.Select(static line => $"{line.Name}: {line.Text}")];

    [Fact]
    public void AChannelThatCannotBeOpenedIsNoneAndSaysSo()
    {
        ChatClient.Platform = static _ => throw new IOException("no line");
        using var client = new ChatClient();
        // An exception of the platform must not get through: the caller receives an error code and
        // no channel.
        Assert.Equal((ResultCode.ERROR_UNKNOWN, null), client.GetChannelAsync(ChannelAccessType.Public, "global", new(TimeSpan.Zero)).Ended());
    }

    /// <summary>Who writes that he is another is still himself, and his letters are only letters.</summary>
    [Fact]
    public void SoundMessagesOfOnesOwnLanguageAreHeardOnce()
    {
        // The data reads name, level, account and language, parted by strokes. The same message
        // twice gives one line.
        channel.Say("7", "Bori|Level 14|7|En", "<b>Wave 30!</b>", 1);
        channel.Say("7", "Bori|Level 14|7|En", "<b>Wave 30!</b>", 1);
        // The account in the data is this player's, but the publisher is "8". The line is shown,
        // yet IsOwn has to go by the publisher.
        channel.Say("8", $"Maru|Level 1|{CorluneManager.AccountId}|En", "I am you", 2);
        // From here on nothing may appear: another language, a wrong number of parts, a level that
        // is no number, no publisher, no data, and bytes that are not valid UTF-8.
        channel.Say("9", "Hana|Level 3|9|Ko", "안녕하세요", 3);
        channel.Say("9", "a|b|Level 3|9|En", "too many parts", 4);
        channel.Say("9", "Hana|Level x|9|En", "no level", 5);
        channel.Say("9", "Hana", "no parts", 6);
        channel.Say("", "Hana|Level 3|9|En", "nobody", 7);
        channel.Tell(new Message { Text = "no data", PublisherAccountId = "9" });
        channel.Tell(new Message { Text = "no letters", PublisherAccountId = "9", CustomData = [0xff, 0xfe, 0x7c] });
        player.Watch(0.3);
        Assert.Equal(["Bori: <b>Wave 30!</b>", "Maru: I am you"], Said);
        Assert.False(ChatRoom.IsOwn(Room.Lines[1]));
        Assert.True(player.Sees("<b>Wave 30!</b>"));
    }

    [Fact]
    public void WhatWasSaidShowsAtOnceAndIsMarkedIfItWasLost()
    {
        Write("Hello");
        Assert.Equal("Hello/Maru|Level 1||En", channel.Published.Single());
        Assert.DoesNotContain(player.Stage.Root.FindAll<Label>(), static label => label.IsLive && label.Text.StartsWith(Texts.LobbyChatLost));
        // Until now Answer had its default value, which counts as sent. A failed message keeps its
        // line and only gets the mark.
        channel.Answer = ResultCode.ERROR_UNKNOWN;
        Write("Anybody?");
        Assert.Equal([MessageStatus.Sent, MessageStatus.Failed], Room.Lines.Select(static line => line.Status));
        Assert.Contains(player.Stage.Root.FindAll<Label>(), static label => label.IsLive && label.Text.StartsWith(Texts.LobbyChatLost));
    }

    [Fact]
    public void TenMessagesCountFromTheMomentTheyAreSentAndWhatCannotBeSentStaysInTheField()
    {
        // Publishing now never completes. A limit that counted finished messages would let all
        // eleven through.
        channel.IsSlow = true;
        for (int i = 1; i <= 11; i++) Write($"{i}");
        Assert.Equal(10, channel.Published.Count);
        Assert.Equal("11", Field.Text);
        // After ten more seconds the earlier messages no longer count. The network is cut first,
        // to show that the text also survives this refusal and goes out on the next press.
        player.Watch(10);
        Device.IsNetworkReachable = static () => false;
        player.Press(Texts.LobbyChatSend);
        Assert.Equal((10, "11"), (channel.Published.Count, Field.Text));
        Device.IsNetworkReachable = static () => true;
        player.Press(Texts.LobbyChatSend);
        Assert.Equal((11, ""), (channel.Published.Count, Field.Text));
    }

    /// <summary>Who reads further up is not torn away, and thousands of messages leave no trail.</summary>
    [Fact]
    public void TheTalkKeepsToItsNewestLines()
    {
        for (int i = 1; i <= 3000; i++) channel.Say("7", "Bori|Level 14|7|En", $"line {i}", i);
        player.Watch(0.3);
        // Lines and their items on the stage are both limited to 99; items left behind would show
        // in the second number.
        Assert.Equal((99, 99), (Room.Lines.Count, player.Stage.Root.FindAll<ChatScrollItem>().Count()));
        // The newest line stands at the lower end of the talk, and must still do so once the talk
        // has been made larger.
        Assert.True(player.Find("line 3000").StageCenter.Y is > 1500 and < 1700);
        player.Press("Larger");
        player.Watch(0.5);
        Assert.True(player.Find("line 3000").StageCenter.Y is > 1500 and < 1700);
        var talk = player.Stage.Root.FindAll<ChatTalk>().Single();
        // Away from the end, a new line must not pull the view down, so the offset stays far from
        // Longest.
        talk.Offset = 500;
        channel.Say("7", "Bori|Level 14|7|En", "line 3001", 3001);
        player.Watch(0.3);
        Assert.True(talk.Offset < talk.Longest - 1000);
        player.Press("Clear");
        Assert.Empty(Room.Lines);
    }

    [Fact]
    public void WhileTheTalkGrowsItIsNotMadeSmaller()
    {
        player.Press("Larger");
        player.Watch(0.1);
        // The tap falls 0.1 seconds into the growing and has to be ignored. If it counted, the
        // button would no longer read Smaller after 0.6 seconds.
        player.Tap(player.Find("Smaller").StageCenter);
        player.Watch(0.6);
        Assert.True(player.Sees("Smaller"));
    }

    private TextField Field => player.Stage.Root.FindAll<TextField>().Single(static one => one.IsLive);

    private void Write(string inText)
    {
        Field.Text = inText;
        player.Press(Texts.LobbyChatSend);
        // The wait is short on purpose: eleven messages add only 0.55 seconds of watching and so
        // stay within the time over which they are counted.
        player.Watch(0.05);
    }

    private sealed class Channel : IDuplexChannel
    {
        private SubscribeOptions options = new();

        public List<string> Published { get; } = [];

        public ResultCode Answer { get; set; }

        public bool IsSlow { get; set; }

        public Task SubscribeTask => Task.CompletedTask;

        public Task<ResultCode> PublishAsync(string text, byte[] customData)
        {
            Published.Add($"{text}/{Encoding.UTF8.GetString(customData)}");
            // A slow channel returns a task that nobody completes, but the text is recorded before
            // that.
            return IsSlow ? new TaskCompletionSource<ResultCode>().Task : Task.FromResult(Answer);
        }

        public void StartSubscribe(SubscribeOptions inOptions) => options = inOptions;

        public void StopSubscribe() { }

        public void Dispose() { }

        /// <summary>
        /// Works only after StartSubscribe has brought options with a handler.
        /// </summary>
        public void Tell(Message inMessage) => options.OnMessage!(inMessage);

        public void Say(string inPublisher, string inData, string inText, int inSecond) => Tell(new Message
        {
            Text = inText, PublisherAccountId = inPublisher, PublishTime = DateTime.UnixEpoch.AddSeconds(inSecond), CustomData = Encoding.UTF8.GetBytes(inData),
        });
    }
}
