/*
 * Starts a server on a new database file and measures it with raw clients from the same process.
 * Each command is timed with one client for the median answer and with 50 for throughput and
 * processor time. Then 1,000 guests connect together and log in together, and the stop of the
 * server is timed. Run connects its clients before the clock starts and gives each to Ask. The
 * folder is deleted last, when the server no longer needs the file.
 */
using System.Diagnostics;
using Fair.Protocol;
using Fair.Server;
using Fair.ServerKit;

// Clients and server share this process, and so its processors. Every answer is committed to a file before it is sent.
string file = Path.Combine(Directory.CreateTempSubdirectory("fair").FullName, "bench.db");
var server = await GameServer.Start(new ServerOptions { Database = file });

(string Name, ReqBase Request)[] commands =
[
    ("role_ping, without a role", new Role_Ping()),
    ("role_refreshuser, the whole role", new Role_RefreshUser()),
    ("ad_addadcompletecount, a changed role", new Ad_AddAdCompleteCount()),
];

Console.WriteLine($"{"",-40}{"one client",14}{"50 clients",14}{"CPU each",14}");
Console.WriteLine($"{"",-40}{"median ms",14}{"commands/s",14}{"µs, both ends",14}");
Console.WriteLine($"{"goal",-40}{"below 1",14}{"above 10,000",14}");
foreach (var (name, request) in commands)
{
    // The results of these two rounds are dropped. They let the runtime compile the code and get
    // first-time work done before the rounds that count.
    await Run(1, 2_000, request);
    await Run(50, 400, request);
    var alone = await Run(1, 5_000, request);
    var together = await Run(50, 1_000, request);
    Console.WriteLine($"{name,-40}{alone.Median,14:0.000}{together.PerSecond,14:N0}{together.Cpu,14:0}");
}

long start = Stopwatch.GetTimestamp();
var crowd = await Task.WhenAll(Enumerable.Range(0, 1000).Select(i => RawClient.Enter(server.Url, $"guest{i}")));
double entered = Stopwatch.GetElapsedTime(start).TotalSeconds;
start = Stopwatch.GetTimestamp();
await Task.WhenAll(crowd.Select(client => client.Ask(new Role_Login())));
double answered = Stopwatch.GetElapsedTime(start).TotalSeconds;
Console.WriteLine($"1,000 clients connected at once in {entered:0.0} s, then all answered within {answered:0.00} s; " +
    $"{Environment.WorkingSet >> 20} MB for all of it");
foreach (var client in crowd) client.Dispose();

start = Stopwatch.GetTimestamp();
await server.StopAsync();
Console.WriteLine($"stopped in {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
Directory.Delete(Path.GetDirectoryName(file)!, true);

// Processor time is that of the whole process, so it covers both ends. With 50 clients and 1,000
// requests each, 2 s of it are 2,000,000 µs over 50,000 commands, or 40 µs each. The median is the
// element at half the count: index 2,500 of 5,000 sorted times.
async Task<(double Median, double PerSecond, double Cpu)> Run(int inClients, int inTimes, ReqBase inRequest)
{
    var clients = await Task.WhenAll(Enumerable.Range(0, inClients).Select(i => RawClient.Enter(server.Url, $"player{i}")));
    long start = Stopwatch.GetTimestamp();
    var cpu = Environment.CpuUsage.TotalTime;
    double[][] times = await Task.WhenAll(clients.Select(client => Task.Run(() => Ask(client, inTimes, inRequest))));
    double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
    double used = (Environment.CpuUsage.TotalTime - cpu).TotalMicroseconds;
    foreach (var client in clients) client.Dispose();
    int all = inClients * inTimes;
    return (times.SelectMany(time => time).Order().ElementAt(all / 2), all / seconds, used / all);
}

// Sends the next request only after the answer to the last one has been read, so a client has one
// under way at a time and each time is a full round trip.
static async Task<double[]> Ask(RawClient inClient, int inTimes, ReqBase inRequest)
{
    double[] times = new double[inTimes];
    for (int i = 0; i < inTimes; i++)
    {
        long start = Stopwatch.GetTimestamp();
        await inClient.Send(inRequest);
        await inClient.ReadBytes();
        inClient.Received++;
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
    return times;
}
