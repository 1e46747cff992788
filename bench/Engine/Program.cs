using System.Diagnostics;
using Fair.Engine;
using Fair.TestKit;

// How busy a full fight keeps the machine: dotnet run -c Release --project bench/Engine
const double Frame = 1 / 60d;
const int WarmUp = 1200, Steps = 6000, Drawings = 120;

var stage = new Stage();
var field = new Skirmish();
stage.Root.Add(field);
for (int i = 0; i < WarmUp; i++) stage.Advance(Frame);

var (moving, bytes) = Measure(Steps, () => stage.Advance(Frame));
Console.WriteLine($"{field.Fighters.Count} figures, {field.Particles.Count} particles, {field.Texts.Count} numbers at the end");
Print("update", moving, bytes);
Console.WriteLine($"without a window {Steps * Frame * 1000 / moving.Sum():0} times faster than real time");

using var view = new OffscreenView();
for (int i = 0; i < 10; i++) view.Draw(stage);
var (drawing, drawn) = Measure(Drawings, () =>
{
    stage.Advance(Frame);
    view.Draw(stage);
});
Print("update and drawing, 1080 x 1920, no GPU", drawing, drawn);

static (double[] Milliseconds, long Bytes) Measure(int inCount, Action inStep)
{
    double[] times = new double[inCount];
    long before = GC.GetAllocatedBytesForCurrentThread();
    for (int i = 0; i < inCount; i++)
    {
        long start = Stopwatch.GetTimestamp();
        inStep();
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
    return (times, (GC.GetAllocatedBytesForCurrentThread() - before) / inCount);
}

static void Print(string inWhat, double[] inTimes, long inBytes)
{
    double[] sorted = [.. inTimes.Order()];
    Console.WriteLine($"{inWhat,-42} median {sorted[sorted.Length / 2]:0.000} ms, 99 % {sorted[sorted.Length * 99 / 100]:0.000} ms, {inBytes} bytes a frame");
}
