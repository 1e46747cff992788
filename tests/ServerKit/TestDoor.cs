/*
 * Relays TCP connections from one local address to whatever port the server has at the moment.
 * Listen accepts clients, and Pass gives each its own connection to the server and runs one Carry
 * per direction until either ends. The test steers this from outside: the flags stall bytes or
 * turn clients away, and Drop closes the sockets both sides share in the open list.
 */
using System.Net;
using System.Net.Sockets;

namespace Fair.ServerKit;

/// <summary>Passes bytes between clients and a server, or does not.</summary>
internal sealed class TestDoor : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one; Url can name it only after Start.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    /// <summary>
    /// Holds both sockets of each running pair; touch it only under its lock.
    /// </summary>
    private readonly List<Socket> open = [];
    private readonly CancellationTokenSource end = new();

    public TestDoor()
    {
        listener.Start();
        _ = Listen();
    }

    public string Url => $"http://{listener.LocalEndpoint}";

    /// <summary>The port of the server; none while it is down.</summary>
    public int? Server { get; set; }

    /// <summary>
    /// Looked at only when a client is accepted, so connections already open go on.
    /// </summary>
    public bool IsShut { get; set; }

    /// <summary>
    /// Volatile because the test sets them while Carry polls them on other threads.
    /// </summary>
    public volatile bool HoldsRequests, HoldsAnswers;

    /// <summary>Breaks everything that is open.</summary>
    public void Drop()
    {
        lock (open)
        {
            // A timeout of 0 closes at once, without waiting for unsent bytes.
            foreach (var socket in open) socket.Close(0);
            open.Clear();
        }
    }

    public void Dispose()
    {
        end.Cancel();
        listener.Dispose();
        Drop();
    }

    private async Task Listen()
    {
        while (!end.IsCancellationRequested)
        {
            Socket client;
            try
            {
                client = await listener.AcceptSocketAsync(end.Token);
            }
            catch (Exception exception) when (exception is OperationCanceledException or ObjectDisposedException or SocketException)
            {
                return;
            }
            if (IsShut || Server is not { } port) client.Close(0);
            else _ = Pass(client, port);
        }
    }

    private async Task Pass(Socket inClient, int inPort)
    {
        var server = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        inClient.NoDelay = true;
        // Listed before connecting, so that Drop also reaches a pair still being set up.
        lock (open) open.AddRange([inClient, server]);
        try
        {
            await server.ConnectAsync(IPAddress.Loopback, inPort, end.Token);
            // One finished direction is enough: closing both sockets below ends the other.
            await Task.WhenAny(Carry(inClient, server, () => HoldsRequests), Carry(server, inClient, () => HoldsAnswers));
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException or OperationCanceledException)
        {
            // One end is gone; so is the other, below
        }
        lock (open)
        {
            open.Remove(inClient);
            open.Remove(server);
        }
        inClient.Close();
        server.Close();
    }

    private async Task Carry(Socket inFrom, Socket inTo, Func<bool> inHolds)
    {
        byte[] bytes = new byte[16 * 1024];
        try
        {
            // Zero bytes mean that the sender has finished. Bytes already read wait here during a
            // hold and go on in order afterwards, unless the sockets were closed meanwhile.
            while (await inFrom.ReceiveAsync(bytes.AsMemory(), end.Token) is > 0 and var count)
            {
                while (inHolds()) await Task.Delay(TimeSpan.FromMilliseconds(5), TimeProvider.System, end.Token);
                await inTo.SendAsync(bytes.AsMemory(0, count), end.Token);
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException or OperationCanceledException)
        {
            // Broken by the test, or by either end
        }
    }
}
