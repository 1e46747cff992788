using Fair.Server;

// dotnet run --project src/Server [port] [database]
var server = await GameServer.Start(new ServerOptions
{
    Port = args.Length > 0 ? int.Parse(args[0]) : 4711,
    Database = args.Length > 1 ? args[1] : "fair.db",
    Log = Console.Error.WriteLine,
});
Console.WriteLine($"The fair is open at {server.Url}");

var closing = new TaskCompletionSource();
Console.CancelKeyPress += (_, press) =>
{
    press.Cancel = true;
    closing.TrySetResult();
};
await closing.Task;
await server.StopAsync();
