/*
 * Times one fight stepped by a fixed sixtieth of a second, first as update alone, then with
 * offscreen drawing, as a bare Skia drawing of the same number of things, and at last in a window,
 * where a second stage with the battle page follows. The earlier steps share one stage and field,
 * so each begins with the fight as the step before left it. Measure yields the milliseconds and
 * bytes, and Print sorts the milliseconds into one line.
 */
using System.Diagnostics;
using Fair.Engine;
using Fair.Gallery.Pages;
using Fair.TestKit;
using SkiaSharp;

// How busy a full fight keeps the machine: dotnet run -c Release --project bench/Engine
const double FRAME = 1 / 60d;
const int WARM_UP = 1200, STEPS = 6000, DRAWINGS = 120, TEN_MINUTES = 36_000;

var stage = new Stage();
var field = new Skirmish();
stage.Root.Add(field);
// These 1200 steps, 20 seconds of fight, go unmeasured, so that first-time compilation stays out
// of the figures.
for (int i = 0; i < WARM_UP; i++) stage.Advance(FRAME);

var (moving, bytes) = Measure(STEPS, () => stage.Advance(FRAME));
Console.WriteLine($"{field.Fighters.Count} figures, {field.Particles.Count} particles, {field.Texts.Count} numbers at the end");
Print("update", moving, bytes);
// 6000 steps are 100 seconds of fight; if they took 500 ms together, this prints 200.
Console.WriteLine($"without a window {STEPS * FRAME * 1000 / moving.Sum():0} times faster than real time");
// Both readings force a full collection first, so the difference is what stays reachable and not
// garbage still waiting.
long heap = GC.GetTotalMemory(forceFullCollection: true);
for (int i = 0; i < TEN_MINUTES; i++) stage.Advance(FRAME);
Console.WriteLine($"memory after ten minutes more {(GC.GetTotalMemory(forceFullCollection: true) - heap) / 1024:+0;-0;0} KB");

using var view = new OffscreenView();
for (int i = 0; i < 10; i++) view.Draw(stage);
var (drawing, drawn) = Measure(DRAWINGS, () =>
{
    stage.Advance(FRAME);
    view.Draw(stage);
});
Print("update and drawing, 1080 x 1920, no GPU", drawing, drawn);

// The least it could cost: each figure as one ready picture, each particle as a dot, straight onto the canvas.
using var surface = SKSurface.Create(new SKImageInfo(1080, 1920, SKColorType.Bgra8888, SKAlphaType.Premul));
using var picture = SKSurface.Create(new SKImageInfo(120, 120, SKColorType.Bgra8888, SKAlphaType.Premul));
Pictures.Get("figures/102001-archer-fox").Drawing.Draw(picture.Canvas);
using var ready = picture.Snapshot();
using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
var (plain, plainBytes) = Measure(DRAWINGS, () =>
{
    surface.Canvas.Clear(SKColors.Black);
    foreach (var fighter in field.Fighters)
    {
        var place = field.WorldToScreen(fighter.Position);
        surface.Canvas.DrawImage(ready, place.X, place.Y, SKSamplingOptions.Default);
    }
    for (int i = 0; i < field.Particles.Count; i++) surface.Canvas.DrawCircle(i % 1080, i * 3, 5, paint);
});
Print("the plainest drawing of as many things", plain, plainBytes);

PrintWindow("drawing in a window", stage);
var screen = new Stage();
screen.ShowScene(static () => new BattlefieldPage());
for (int i = 0; i < WARM_UP; i++) screen.Advance(FRAME);
PrintWindow("the whole battle screen in a window", screen);

static void PrintWindow(string inWhat, Stage inStage)
{
    double[] times = GameWindow.Measure(inStage, WARM_UP / 2);
    // Of 600 frames the first 300 are dropped as warm-up. An empty result prints nothing, and
    // Print could not index it anyway.
    if (times.Length > 0) Print(inWhat, times[(WARM_UP / 4)..]);
}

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
    // The array is allocated before the first reading and so is not counted. Only this thread's
    // allocations are, averaged in whole bytes.
    return (times, (GC.GetAllocatedBytesForCurrentThread() - before) / inCount);
}

static void Print(string inWhat, double[] inTimes, long? inBytes = null)
{
    // With 120 times the indices are 12, 60 and 118, so the 99 % figure is the second slowest.
    double[] sorted = [.. inTimes.Order()];
    Console.WriteLine($"{inWhat,-42} best tenth {sorted[sorted.Length / 10]:0.000} ms, median {sorted[sorted.Length / 2]:0.000} ms, 99 % {sorted[sorted.Length * 99 / 100]:0.000} ms"
        + (inBytes == null ? "" : $", {inBytes} bytes a frame"));
}
