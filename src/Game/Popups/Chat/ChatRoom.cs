/*
 * Keeps the lines of the public chat and the player's link to its channel. Join builds the client
 * and subscribes; from then on OnReceiveMessage filters what arrives, while TrySend shows the
 * player's own line at once and lets Publish settle its status later. Both add lines through Add,
 * and Changes rises whenever lines or a status change, so a view needs to watch only that. Without
 * a channel the room still works, but the player's lines end up as failed.
 */
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Popups;

/// <summary>The talk of the fair. It goes on whatever the player looks at.</summary>
public sealed class ChatRoom
{
    private const string CHANNEL_KEY = "global";
    private const int MOST_LINES = 99, CHAT_LIMIT_COUNT = 10;
    /// <summary>
    /// Used twice: as the span of the sending limit and as the time given to the channel's
    /// activation.
    /// </summary>
    private const double WINDOW_SECONDS = 10;

    private readonly List<ChatRowData> lines = [];
    private readonly Queue<double> sent = new();
    private ChatClient? chatClient;
    private IDuplexChannel? channel;
    /// <summary>
    /// Covers the time in which Join waits and channel is still null; a second call then returns at
    /// once, without waiting for the first.
    /// </summary>
    private bool isJoining;

    public static ChatRoom Current => Stage.Current.Get<ChatRoom>();

    /// <summary>The newest comes last.</summary>
    public IReadOnlyList<ChatRowData> Lines => lines;

    /// <summary>Grows with each change of the lines.</summary>
    public Reactive<int> Changes { get; } = new(0);

    /// <summary>Others can be heard here.</summary>
    public bool HasOthers => channel != null;

    private static string AccountId => CorluneManager.AccountId;

    private static string Language => $"{GameControl.LocalServer.LocalLanguage}";

    public static bool IsOwn(ChatRowData inLine) => inLine.PublisherAccountID == AccountId;

    public async Task Join()
    {
        if (channel != null || isJoining) return;
        isJoining = true;
        try
        {
            // A client from an earlier attempt that got no channel is used again, so Leave is
            // hooked to Quitting once per client.
            if (chatClient == null)
            {
                chatClient = await new ChatClient.Builder().EnsureMainThreadContext().BuildAsync();
                Stage.Current.Quitting += Leave;
            }
            (_, channel) = await chatClient.GetChannelAsync(ChannelAccessType.Public, CHANNEL_KEY, new ActivateChannelIfNotActivated(TimeSpan.FromSeconds(WINDOW_SECONDS)));
            channel?.StartSubscribe(new SubscribeOptions { OnMessage = OnReceiveMessage, OnError = static fault => Log.Fault(fault, "the talk of the fair") });
        }
        finally
        {
            isJoining = false;
        }
    }

    /// <summary>Nobody is heard any more, until the player joins again. What was said stays.</summary>
    public void Leave()
    {
        // Unhooked here because the next Join builds a new client and hooks again. Calling this
        // without a client does no harm.
        Stage.Current.Quitting -= Leave;
        chatClient?.Dispose();
        (chatClient, channel) = (null, null);
    }

    /// <summary>False if the player talks too fast. What is said shows at once, and is marked if nobody could hear it.</summary>
    public bool TrySend(string inText)
    {
        // A sliding window: after ten messages at seconds 0 to 9, one at 9.5 is refused, and at 10
        // the first has left the queue and there is room again. Refused tries are not queued, so
        // they don't lengthen the wait.
        double now = Stage.Current.Clock.RealTime;
        while (sent.TryPeek(out double first) && now - first >= WINDOW_SECONDS) sent.Dequeue();
        if (sent.Count >= CHAT_LIMIT_COUNT) return false;
        sent.Enqueue(now);
        var account = ContentsPartSystem.Instance.Account.Data.AccountData;
        var line = new ChatRowData(inText, account.UserNickname is { Length: > 0 } name ? name : "user", account.UserLevel, TimeStandard.Utc, AccountId, Language) { Status = MessageStatus.Sending };
        Add(line);
        Publish(line).Forget("a message to the fair");
        return true;
    }

    /// <summary>
    /// Empties the view only; the times in the sending queue stay, so clearing doesn't lift the
    /// limit.
    /// </summary>
    public void Clear()
    {
        lines.Clear();
        Changes.Value++;
    }

    private void OnReceiveMessage(Message inMessage)
    {
        if (ChatRowData.Read(inMessage) is not { } line)
        {
            Log.Warning($"A broken message of {inMessage.PublisherAccountId} was dropped.");
            return;
        }
        // Contains compares records by value, time included: a message delivered twice shows once,
        // but the same words said later count as new.
        if (line.Language != Language || IsOwn(line) || lines.Contains(line)) return; // the player's own lines show since they were sent
        Add(line);
    }

    private void Add(ChatRowData inLine)
    {
        // At 99 lines the oldest goes first, so the list never grows past that.
        if (lines.Count >= MOST_LINES) lines.RemoveAt(0);
        lines.Add(inLine);
        Changes.Value++;
    }

    private async Task Publish(ChatRowData inLine)
    {
        // Starts as an error, so that a missing channel or a caught fault marks the line as failed
        // without a branch of its own.
        var code = ResultCode.ERROR_UNKNOWN;
        try
        {
            if (channel != null) code = await channel.PublishAsync(inLine.Text, inLine.CustomData);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Fault(fault, "a message to the fair");
        }
        inLine.Status = code == ResultCode.SUCCESS ? MessageStatus.Sent : MessageStatus.Failed;
        if (code != ResultCode.SUCCESS) Log.Warning($"Send Message Fail: {code}");
        // The line was already in the list; without this a view that watches Changes would miss
        // its new status.
        Changes.Value++;
    }
}
