using Fair.Protocol;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Fair.Server;

/// <summary>The game's server. The game starts one inside itself; it can also run alone.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private const int LONGEST_BODY = 64 * 1024;
    private const string VERSION_PATH = "/fennmire/version.json";

    private readonly WebApplication host;
    private readonly Database database;
    private readonly SavedCopy? copy;
    private readonly Desk desk;
    private readonly Players players;
    private readonly Sessions sessions;
    private readonly MailRows mails;

    private GameServer(ServerOptions inOptions)
    {
        Game = new Game(inOptions);
        database = new Database(inOptions.Database, inOptions.IsPlayed);
        if (inOptions.Database != null) copy = new SavedCopy(inOptions.Database, database, inOptions.Time, inOptions.Log);
        copy?.Renew();
        players = new Players(Game, database, copy);
        mails = new MailRows(database);
        desk = new Desk(database);
        var referee = new Referee(Game, players, database, inOptions);
        sessions = new Sessions(players, referee, desk, Game.Clock);
        desk.Lost += exception =>
        {
            inOptions.Log($"Nothing could be kept: {exception}");
            Dismiss(SystemMessages.NothingKept);
        };

        if (copy != null) desk.Rested += copy.RenewNowAndThen;

        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LONGEST_BODY;
            kestrel.Limits.RequestHeadersTimeout = TimeSpan.FromSeconds(10);
            kestrel.Listen(inOptions.Address, inOptions.Port);
        });
        builder.Services.AddSingleton<IHostLifetime, LifetimeOfGame>();
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(1));
        host = builder.Build();
        var door = new Door(players, sessions, referee, desk, Game.Clock, inOptions.Log, host.Lifetime.ApplicationStopping);
        ((IApplicationBuilder)host).Use(Strangers.KeepOut);
        ((IApplicationBuilder)host).Map(VERSION_PATH, branch => branch.Run(context => context.Response.SendFileAsync(Game.VersionFile)));
        host.UseWebSockets();
        host.Run(door.Serve);
    }

    /// <summary>Sheets, time and luck, as the rules see them.</summary>
    public Game Game { get; }

    /// <summary>The address that clients are given, such as http://127.0.0.1:4711.</summary>
    public string Url => host.Urls.First();

    /// <summary>Reads the sheets, opens the database and listens.</summary>
    public static async Task<GameServer> Start(ServerOptions inOptions)
    {
        var server = await Task.Run(() => new GameServer(inOptions));
        try
        {
            await server.host.StartAsync();
        }
        catch
        {
            await server.StopAsync(); // the saved game is free for the next try
            throw;
        }
        return server;
    }

    /// <summary>Takes a damaged saved game out of the way, so that a new one can begin, and says where it is now.</summary>
    public static string PutAside(string inDatabase) => SavedFile.PutAside(inDatabase);

    /// <summary>When the copy beside a saved game was made; none if there is none.</summary>
    public static DateTime? TimeOfCopy(string inDatabase) => SavedFile.TimeOfCopy(inDatabase);

    /// <summary>Goes on with the copy. What stood in its place is put aside.</summary>
    public static void TakeCopy(string inDatabase) => SavedFile.TakeCopy(inDatabase);

    /// <summary>When somebody whose role cannot be read was last here, as far as the copy beside the saved game knows him; else none.</summary>
    public async Task<DateTime?> TimeOfEarlierRole(long inRole)
    {
        DateTime? time = null;
        await desk.Do(() => time = players.FindEarlier(inRole) is { } role ? DateTimeOffset.FromUnixTimeMilliseconds(role.account.lastLoginTime).LocalDateTime : null);
        return time;
    }

    /// <summary>Lets that player go on from there. Everybody else stays as he is.</summary>
    public Task TakeEarlierRole(long inRole) => desk.Do(() => players.TakeEarlier(inRole));

    /// <summary>Sends a mail to the player it names.</summary>
    public Task SendMail(UMailUserMail inMail) => desk.Do(() =>
    {
        if (players.Find(inMail.roleId) is not { } player) return;
        mails.Add(inMail, Game.Clock);
        sessions.Push(player, new UMail_NewMailNotify { mail = inMail });
        players.SaveSession(player);
    });

    /// <summary>Ends all connections for good. Players are told why if the game knows the reason, such as "stopped" or "kick".</summary>
    public Task DismissAll(string inReason) => desk.Do(() => Dismiss(SystemMessages.Goodbye(inReason)));

    /// <summary>Finishes what was begun and stops. Clients look for the server again and go on when it is back.</summary>
    public async Task StopAsync()
    {
        await host.StopAsync();
        await host.DisposeAsync();
        await desk.DisposeAsync();
        copy?.Renew();
        database.Dispose();
    }

    public async ValueTask DisposeAsync() => await StopAsync();

    private void Dismiss(Reply inLast)
    {
        foreach (var connection in players.Present.Select(player => player.Connection!).ToList())
        {
            players.Leave(connection);
            connection.Dismiss(inLast);
        }
    }

    /// <summary>Leaves Ctrl+C and the like to the program that the server is part of.</summary>
    private sealed class LifetimeOfGame : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken inCancel) => Task.CompletedTask;

        public Task StopAsync(CancellationToken inCancel) => Task.CompletedTask;
    }
}
