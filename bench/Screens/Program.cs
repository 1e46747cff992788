using System.Diagnostics;
using Fair.Engine;
using Fair.Robots;
using Fair.Screens;

// What the frames of a run cost on its real screens, in a real window: dotnet run -c Release --project bench/Screens [--opengl]
const int FRAMES = 2400;
const double HELD_UP = 50; // something was painted for the first time

UserFiles.Folder = Directory.CreateTempSubdirectory("fair-screens").FullName;
var run = new RobotRun(Growth.DayThirty);
var play = new Play(run);
run.Stage.Root.Add(play);
var updates = new List<double>();
var processor = new List<TimeSpan>(); // of all threads together; other programs hardly change it
var allocated = new List<long>();
long start = 0;
run.Stage.FrameStarted += () =>
{
    start = Stopwatch.GetTimestamp();
    processor.Add(Environment.CpuUsage.TotalTime);
    allocated.Add(GC.GetTotalAllocatedBytes());
};
run.Stage.FrameEnded += () => updates.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);

double[] drawings = GameWindow.Measure(run.Stage, FRAMES, args.Contains("--opengl") ? false : null);
processor.Add(Environment.CpuUsage.TotalTime);
allocated.Add(GC.GetTotalAllocatedBytes());
Console.WriteLine($"{"ms a frame",-24} {"frames",7} {"median",8} {"99 %",8} {"slowest",8} {"held up",8} {"drawing",8} {"processor",10} {"new KB",7}");
foreach (var phase in Enumerable.Range(0, drawings.Length).GroupBy(frame => play.Phases[frame]))
{
    double[] all = [.. phase.Select(frame => drawings[frame] + updates[frame]).Order()], drawing = [.. phase.Select(frame => drawings[frame]).Order()];
    Console.WriteLine($"{phase.Key,-24} {all.Length,7} {all[all.Length / 2],8:0.0} {all[all.Length * 99 / 100],8:0.0} {all[^1],8:0.0} "
        + $"{all.Count(static time => time > HELD_UP),8} {drawing[drawing.Length / 2],8:0.0} "
        + $"{phase.Average(frame => (processor[frame + 1] - processor[frame]).TotalMilliseconds),10:0.0} {phase.Average(frame => allocated[frame + 1] - allocated[frame]) / 1000,7:0}");
}
