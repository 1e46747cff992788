/*
 * Starts a game server from command-line options, each with a default, prints its URL and then
 * keeps the process alive.
 */
using System.Globalization;
using System.Net;
using Fair.Server;
using Microsoft.Extensions.Configuration;

var options = new ConfigurationBuilder().AddCommandLine(args).Build();
// Parsing ignores the machine's culture, so --hours 1.5 is ninety minutes everywhere; malformed
// values throw before the start.
var server = await GameServer.Start(new ServerOptions
{
    Address = IPAddress.Parse(options["address"] ?? "127.0.0.1"),
    Port = int.Parse(options["port"] ?? "4711", CultureInfo.InvariantCulture),
    Database = options["database"] ?? "fair.db",
    ClockOffset = TimeSpan.FromHours(double.Parse(options["hours"] ?? "0", CultureInfo.InvariantCulture)),
    Log = Console.Error.WriteLine,
});
Console.WriteLine($"The fair is open at {server.Url}");
await new TaskCompletionSource().Task; // Until somebody ends the program, which is safe at any moment
