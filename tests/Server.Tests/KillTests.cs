/*
 * Checks that an answered command outlives the death of the server and that a repeated one counts
 * once. The test starts the server program on a database in a temporary folder, lets several
 * players count in Play, and kills and restarts the process in between. The players run as tasks
 * of their own and share three fields with the test: the current url, the count of answers, and
 * the sign to stop. When a connection breaks, a player comes back through ComeBack and sends the
 * same command again.
 */
using System.Diagnostics;
using System.Net.WebSockets;
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

/// <summary>A server in a process of its own is killed, again and again, while players are at it.</summary>
public sealed class KillTests : IDisposable
{
    private const int KILLS = 3;
    private const int PLAYERS = 4;

    private readonly string folder = Directory.CreateTempSubdirectory("fair").FullName;
    private Process? process;
    /// <summary>
    /// Changes with each start, as the system picks a free port. Players read it afresh at each
    /// attempt to come back.
    /// </summary>
    private volatile string url = "";
    private volatile bool isOver;
    /// <summary>
    /// Raised by several players at once. Volatile makes the reads fresh but not the increment
    /// atomic, hence Interlocked in Play.
    /// </summary>
    private volatile int answers;

    public void Dispose()
    {
        process?.Kill();
        // The process has to be gone before the folder is deleted, since it holds the database in
        // there.
        process?.WaitForExit();
        process?.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task AKillLosesNoAnsweredCommandAndDoublesNone()
    {
        await StartServer();
        var clients = await Task.WhenAll(Enumerable.Range(0, PLAYERS).Select(i => RawClient.Enter(url, $"player{i}")));
        var playing = clients.Select(client => Task.Run(() => Play(client))).ToList();
        for (int i = 0; i < KILLS; i++)
        {
            // Waits for 100, 137 and 174 further answers, so the server dies in the midst of
            // traffic and not while idle.
            await MoreAnswers(100 + 37 * i, playing);
            process!.Kill();
            await process.WaitForExitAsync();
            process.Dispose();
            await StartServer();
        }
        // After the last restart the players must get on again before they are told to stop.
        await MoreAnswers(100, playing);
        isOver = true;
        // Each player must have lost the connection at least once, and 30 times at most. Awaiting
        // the tasks also brings up any failed check from Play.
        Assert.All(await Task.WhenAll(playing), restored => Assert.InRange(restored, 1, KILLS * 10));
    }

    private async Task MoreAnswers(int inCount, List<Task<int>> inPlaying)
    {
        // Before the sign to stop, a player's task ends only by failing. Then the wait is broken
        // off, so the failure is reported and the test does not hang.
        for (int enough = answers + inCount; answers < enough && !inPlaying.Exists(player => player.IsCompleted);)
            await Task.Delay(TimeSpan.FromMilliseconds(1), TimeProvider.System);
    }

    /// <summary>Counts with the server: each answer must be one higher than the last, whatever happens in between.</summary>
    private async Task<int> Play(RawClient inClient)
    {
        using var client = inClient;
        int count = 0, restored = 0;
        while (!isOver)
        {
            // Raised once per command and outside the inner loop: a command sent again keeps its
            // number, by which the server can tell it from a new one.
            client.Sent++;
            while (true)
            {
                try
                {
                    await client.Send(new Ad_AddAdCompleteCount(), client.Sent);
                    var (reply, body) = await client.AnswerTo<Ad_AddAdCompleteCountR>(client.Sent);
                    // The count rises only when an answer has arrived. If the server forgot an
                    // answered command its number would be too low, and if it carried out a
                    // repeated one twice, too high.
                    Assert.Equal((0, ++count), (reply.code, body.adCompleteCount));
                    Interlocked.Increment(ref answers);
                    break;
                }
                catch (WebSocketException)
                {
                    await ComeBack(client);
                    restored++;
                }
            }
        }
        return restored;
    }

    private async Task ComeBack(RawClient inClient)
    {
        // Until the new server has told its address, the url still leads to the dead one, so
        // failed attempts are expected and retried after 10 milliseconds.
        for (int attempt = 0; attempt < 1000; attempt++)
        {
            try
            {
                inClient.Url = url;
                await inClient.Connect(isRestore: true);
                return;
            }
            catch (WebSocketException)
            {
                await Task.Delay(TimeSpan.FromMilliseconds(10), TimeProvider.System);
            }
        }
    }

    private async Task StartServer()
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Fair.Server.dll");
        string[] how = [program, "--port", "0", "--database", Path.Combine(folder, "fair.db")];
        process = Process.Start(new ProcessStartInfo("dotnet", how) { RedirectStandardOutput = true })!;
        // The line with the address shows that the server is up. If the process ends first, the
        // output ends with null and the test fails below.
        while (await process.StandardOutput.ReadLineAsync() is { } line)
            if (line.Contains("http://"))
            {
                url = line[line.IndexOf("http://", StringComparison.Ordinal)..];
                return;
            }
        Assert.Fail("The server did not start");
    }
}
