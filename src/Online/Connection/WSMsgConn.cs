/*
 * Carries whole messages over a ClientWebSocket, with a queue for each direction so that WriteMsg
 * and ReadMsg return without waiting. ConnectAsync has to succeed first; it starts Receive, which
 * fills recQueue until the line ends, while WriteMsg starts Send whenever none is running. Either
 * loop leaves the reason for a break in failure, and from then on both calls throw it. Close stops
 * the work through the token of end.
 */
using System.Net.WebSockets;

namespace Fair.Game.Online;

/// <summary>A line over a websocket. It runs on the main thread: whatever it awaits goes on there.</summary>
public sealed class WSMsgConn : IMsgConn
{
    private static readonly TimeSpan goodbye = TimeSpan.FromSeconds(1);

    private readonly ClientWebSocket ws = new();
    private readonly CancellationTokenSource end = new(Timeout.InfiniteTimeSpan, Stage.Current.Clock.Real);
    private readonly Queue<byte[]> recQueue = new();
    private readonly Queue<byte[]> sndQueue = new();
    /// <summary>
    /// The socket allows one send at a time; a running Send also picks up frames queued meanwhile.
    /// </summary>
    private bool isSending;
    private string? failure;

    public async Task ConnectAsync(string url)
    {
        ws.Options.Proxy = null;
        ws.Options.KeepAliveInterval = TimeSpan.Zero; // the game has its own heartbeat
        try
        {
            await ws.ConnectAsync(ServerAddress.Of(url), end.Token);
        }
        catch (Exception fault)
        {
            failure = fault.Message;
            throw;
        }
        Receive().Forget("receiving");
    }

    public void WriteMsg(byte[] data)
    {
        ThrowIfBroken();
        sndQueue.Enqueue(data);
        if (!isSending) Send().Forget("sending");
    }

    public byte[]? ReadMsg()
    {
        // Throws even if recQueue still holds messages. The client has not counted those in
        // recSeq, and the next line's address reports that number.
        ThrowIfBroken();
        return recQueue.TryDequeue(out byte[]? data) ? data : null;
    }

    public void Close() => SayGoodbye().Forget("closing the connection");

    private void ThrowIfBroken()
    {
        if (failure != null) throw new IOException(failure);
    }

    private async Task Receive()
    {
        try
        {
            byte[] part = new byte[16 << 10];
            using var message = new MemoryStream();
            while (true)
            {
                var got = await ws.ReceiveAsync(part.AsMemory(), end.Token);
                if (got.MessageType == WebSocketMessageType.Close) break;
                // A message may come in pieces: one of 40,000 bytes needs at least three reads
                // into the 16,384-byte buffer.
                message.Write(part, 0, got.Count);
                if (!got.EndOfMessage) continue;
                recQueue.Enqueue(message.ToArray());
                // The stream can be used again because ToArray made a copy.
                message.SetLength(0);
            }
            failure = string.IsNullOrEmpty(ws.CloseStatusDescription) ? "closed by the server" : ws.CloseStatusDescription;
        }
        catch (Exception fault)
        {
            failure = fault.Message;
        }
        finally
        {
            // Receive outlives Close for a moment, so the socket is released here, once nothing
            // more is read.
            ws.Dispose();
        }
    }

    private async Task Send()
    {
        isSending = true;
        try
        {
            while (sndQueue.TryDequeue(out byte[]? data)) await ws.SendAsync(data, WebSocketMessageType.Binary, true, end.Token);
        }
        catch (Exception fault)
        {
            // Keeps the reason that Receive may have noted first.
            failure ??= fault.Message;
        }
        isSending = false;
    }

    /// <summary>The server has a moment to answer the goodbye; a line that never opened is just dropped.</summary>
    private async Task SayGoodbye()
    {
        if (ws.State != WebSocketState.Open)
        {
            // Also aborts a ConnectAsync that is still waiting.
            end.Cancel();
            return;
        }
        // One limit covers both sending the goodbye and the wait in Receive for the server's own;
        // after a second the token ends them.
        end.CancelAfter(goodbye);
        try
        {
            await ws.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end.Token);
        }
        catch (Exception fault) when (fault is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
            end.Cancel(); // it was dead already
        }
    }
}
