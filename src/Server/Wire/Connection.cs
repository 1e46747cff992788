using System.Net.WebSockets;
using System.Threading.Channels;
using Fair.Protocol;

namespace Fair.Server;

/// <summary>One websocket. Messages leave in the order in which they were given.</summary>
internal sealed class Connection(WebSocket inSocket, IEncryptor inScrambler, string inLanguage, FairClock inClock, CancellationToken inStopping)
{
    private const int LONGEST_MESSAGE = 64 * 1024;
    private const int MOST_LEAVING = 2 * Session.MOST_WAITING;
    private static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30); // A client says something every five seconds
    private static readonly TimeSpan timeToRead = TimeSpan.FromSeconds(3);

    private readonly Channel<Reply> leaving = Channel.CreateBounded<Reply>(new BoundedChannelOptions(MOST_LEAVING) { SingleReader = true });
    private readonly CancellationTokenSource end = new();
    private volatile bool dismissed;

    /// <summary>What the player reads. Only the desk asks and changes it.</summary>
    public string Language { get; set; } = inLanguage;

    /// <summary>Whom the connection speaks for. Only the desk asks.</summary>
    public Player? Player { get; set; }

    public void Send(Reply inReply)
    {
        if (!leaving.Writer.TryWrite(inReply) && !dismissed) Dismiss(null); // It asks and asks, and never reads
    }

    /// <summary>
    /// Ends the connection. A last message is left time to be read, since clients drop what is unread when they see the end.
    /// </summary>
    public void Dismiss(Reply? inLast)
    {
        dismissed = true;
        if (inLast != null) Send(inLast);
        leaving.Writer.TryComplete();
        end.CancelAfter(inLast == null ? TimeSpan.Zero : timeToRead);
    }

    /// <summary>Hands over each message of the client once the one before it is done, until the connection ends.</summary>
    public async Task Run(Func<Request, Task> inHear)
    {
        using var stopping = inStopping.Register(end.Cancel);
        var sending = SendAll();
        try
        {
            while (await Receive() is { } frame)
            {
                if (dismissed) continue;
                if (frame.Length < 2) Send(SystemMessages.Beat(inClock));
                else await inHear(QevUtils.D2O<Request>(inScrambler.Decrypt(frame)) ?? throw new FormatException("An empty message"));
            }
            leaving.Writer.TryComplete();
            await sending;
            await inSocket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end.Token);
        }
        finally
        {
            leaving.Writer.TryComplete();
            await end.CancelAsync();
            await sending;
            inSocket.Abort();
        }
    }

    private async Task SendAll()
    {
        try
        {
            await foreach (var reply in leaving.Reader.ReadAllAsync(end.Token))
            {
                await inSocket.SendAsync(inScrambler.Encrypt(QevUtils.O2D(reply)), WebSocketMessageType.Binary, true, end.Token);
            }
        }
        catch (Exception exception) when (exception is OperationCanceledException or WebSocketException)
        {
            // The client is gone; it will ask for what it missed
        }
    }

    private async Task<byte[]?> Receive()
    {
        byte[] frame = new byte[1024];
        int length = 0;
        if (!dismissed) end.CancelAfter(longestSilence);
        while (true)
        {
            var part = await inSocket.ReceiveAsync(frame.AsMemory(length), end.Token);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            length += part.Count;
            if (part.EndOfMessage) return frame[..length];
            if (length == LONGEST_MESSAGE) throw new FormatException("The message is too long");
            if (length == frame.Length) Array.Resize(ref frame, frame.Length * 2);
        }
    }
}
