using System.Diagnostics;
using Fair.Engine;
using Fair.Gallery.Fights;

// How fast the arena's matches run without a window, how they end, and what a frame costs in the greatest crowd.

const double MOST_SECONDS = 180;

_ = new Stage();
Play(Matches.All[0]); // the first one loads the sheets and warms up
Console.WriteLine($"{"match",-26} {"won",-5} {"seconds",8} {"x real time",12} {"ms a frame",11} {"worst",7}");
foreach (var match in Matches.All) Play(match);

static void Play(Match inMatch)
{
    var fight = new Fight(inMatch);
    fight.Begin();
    var watch = Stopwatch.StartNew();
    double worst = 0, last = 0;
    while (!fight.IsOver && fight.Seconds < MOST_SECONDS)
    {
        fight.Go();
        double now = watch.Elapsed.TotalMilliseconds;
        (worst, last) = (Math.Max(worst, now - last), now);
    }
    double frames = fight.Seconds / Fight.STEP;
    Console.WriteLine($"{inMatch.Name,-26} {(fight.IsWon ? "yes" : "no"),-5} {fight.Seconds,8:0.0} {fight.Seconds * 1000 / last,12:0} {last / frames,11:0.000} {worst,7:0.00}");
}
