/*
 * Times the stages of loading the game's data, from copied sheets to finished caches and texts,
 * and prints the first and the median run of each. The steps must run in this order, because each
 * of the first four uses what the one before left in the temporary folder, in loader or in tables.
 * Those two are static fields so that the steps can hand them on.
 */
using System.Diagnostics;
using Fair.Tables;

// How long a player waits for the game's data: dotnet run -c Release --project bench/Loading
const int ROUNDS = 20;
string player = Directory.CreateTempSubdirectory("fair-loading").FullName;
var steps = new (string Name, Action Run)[]
{
    ("copy the sheets", () => DataServiceLoader.Create("content/sheets", player)),
    ("read the files", () => loader = new DataServiceLoader(player).GetLoaderPath()),
    ("make the rows", () => new TableSetLoad(tables = new NollvikTableData()).Run(loader!)),
    ("build the caches", () => new LocalSheetData(tables!, (minValue, _) => (uint)minValue)),
    ("read the texts", () => LocalizationData.Load("content/texts", new DiagnasticReporter())),
};
double[][] times = [.. steps.Select(_ => new double[ROUNDS])];
for (int round = 0; round < ROUNDS; round++)
    for (int i = 0; i < steps.Length; i++)
    {
        long start = Stopwatch.GetTimestamp();
        steps[i].Run();
        times[i][round] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
Directory.Delete(player, true);

Console.WriteLine($"{"milliseconds",-20}{"first",8}{"median",8}");
// Of 20 sorted times this takes index 10, the upper of the two middle ones.
foreach (var (step, time) in steps.Zip(times)) Print(step.Name, time[0], time.Order().ElementAt(ROUNDS / 2));
Print("all", times.Sum(time => time[0]), times.Sum(time => time.Order().ElementAt(ROUNDS / 2)));

static void Print(string inName, double inFirst, double inMedian) => Console.WriteLine($"{inName,-20}{inFirst,8:0.0}{inMedian,8:0.0}");

internal static partial class Program
{
    private static InMemoryDataLoader? loader;
    private static NollvikTableData? tables;
}
