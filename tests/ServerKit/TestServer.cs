using System.Collections.Concurrent;
using Fair.Protocol;
using Fair.Server;
using Microsoft.Data.Sqlite;

namespace Fair.ServerKit;

/// <summary>
/// The real server over real bytes, on a database of its own. It stands behind a door with one address for the whole test:
/// the door can be shut, stuck or slammed, and the server behind it killed and started again.
/// </summary>
public sealed class TestServer : IAsyncDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fair").FullName;
    private readonly ConcurrentDictionary<string, GameServerError> refusals = [];
    private readonly ConcurrentQueue<string> troubles = [];
    private readonly ServerOptions options;
    private readonly TestDoor door = new();
    private GameServer? server;
    private TimeSpan offset;

    private TestServer(ServerOptions inOptions) => options = inOptions with
    {
        Database = Path.Combine(folder, "fair.db"),
        Refuse = command => refusals.TryGetValue(command, out var code) ? code : inOptions.Refuse(command),
        Log = troubles.Enqueue,
    };

    /// <summary>Where clients connect. It stays the same when the server starts again.</summary>
    public string Url => door.Url;

    public GameServer Server => server ?? throw new InvalidOperationException("The server is down");

    /// <summary>Turn its offset to let days pass. It keeps its time over restarts.</summary>
    public FairClock Clock => Server.Game.Clock;

    /// <summary>What went wrong inside the server. A test that expects none checks that it is empty.</summary>
    public IReadOnlyCollection<string> Troubles => troubles;

    public static async Task<TestServer> Start(ServerOptions? inOptions = null)
    {
        var test = new TestServer(inOptions ?? new ServerOptions { Seed = 1 });
        await test.StartAgain();
        return test;
    }

    /// <summary>Refuses a command with a code until told otherwise; its rule is not asked.</summary>
    public void Refuse<TRequest>(GameServerError inCode) where TRequest : ReqBase, new() =>
        refusals[CommandTable.Of(new TRequest()).Name] = inCode;

    public void RefuseNothing() => refusals.Clear();

    /// <summary>Turns away whoever knocks, until opened.</summary>
    public void Shut() => door.IsShut = true;

    public void Open() => door.IsShut = false;

    /// <summary>Lets nothing pass, without breaking a connection. What is on its way arrives later.</summary>
    public void Hang() => (door.HoldsRequests, door.HoldsAnswers) = (true, true);

    /// <summary>Lets requests in but no answer out.</summary>
    public void HoldAnswers() => door.HoldsAnswers = true;

    public void GoOn() => (door.HoldsRequests, door.HoldsAnswers) = (false, false);

    /// <summary>Breaks all connections. What was on its way is lost.</summary>
    public void Drop() => door.Drop();

    /// <summary>Takes the server down in the middle of whatever it does. The database stays.</summary>
    public async Task Kill()
    {
        door.Server = null;
        Drop();
        offset = Clock.Offset;
        await Server.StopAsync();
        server = null;
    }

    public async Task StartAgain()
    {
        server = await GameServer.Start(options);
        Clock.Offset = offset;
        door.Server = new Uri(server.Url).Port;
    }

    /// <summary>From now on nobody can read what is kept of this player.</summary>
    public async Task Spoil(long inPlayer)
    {
        await Kill();
        await using (var database = new SqliteConnection($"Data Source={options.Database};Pooling=false"))
        {
            await database.OpenAsync();
            await using var command = database.CreateCommand();
            command.CommandText = "UPDATE players SET role = x'0102030405' WHERE id = $1";
            command.Parameters.AddWithValue("$1", inPlayer);
            await command.ExecuteNonQueryAsync();
        }
        await StartAgain();
    }

    public async ValueTask DisposeAsync()
    {
        door.Dispose();
        if (server != null) await server.StopAsync();
        Directory.Delete(folder, true);
    }
}
