using System.Diagnostics;
using Fair.Engine;
using Fair.Gallery.Fights;

// How fast the arena's matches run without a window, how they end, and what a frame of update costs: dotnet run -c Release --project bench/Battle

const double MOST_SECONDS = 180;
const int ROUNDS = 3; // the last one counts: by then everything is compiled

_ = new Stage();
Console.WriteLine($"{"match",-24} {"won",-4} {"seconds",8} {"x real time",12} {"ms a frame",11} {"slowest 1 %",12} {"KB a frame",11}");
for (int round = 1; round <= ROUNDS; round++)
    foreach (var match in Matches.All) Play(match, isTold: round == ROUNDS);

static void Play(Match inMatch, bool isTold)
{
    var fight = new Fight(inMatch);
    fight.Begin();
    var frames = new List<double>();
    long bytes = GC.GetAllocatedBytesForCurrentThread();
    while (!fight.IsOver && fight.Seconds < MOST_SECONDS)
    {
        long start = Stopwatch.GetTimestamp();
        fight.Go();
        frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
    if (!isTold) return;
    double kilobytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1024d / frames.Count, milliseconds = frames.Sum();
    double slow = frames.Order().ElementAt(frames.Count * 99 / 100);
    Console.WriteLine($"{inMatch.Name,-24} {(fight.IsWon ? "yes" : "no"),-4} {fight.Seconds,8:0.0} {fight.Seconds * 1000 / milliseconds,12:0} "
        + $"{milliseconds / frames.Count,11:0.000} {slow,12:0.00} {kilobytes,11:0.0}");
}
