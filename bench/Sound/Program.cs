/*
 * Prints how long it takes to load the sound recipes, make the effects and two pieces of music,
 * and mix many voices. Measure runs each step once, and the order counts: the first use of
 * SoundLibrary.Shared is itself measured, and the later steps work with that library. The recipe
 * paths are relative, so the working directory must contain content/sounds.
 */
using System.Diagnostics;
using Fair.Engine;

// What the sounds cost: dotnet run -c Release --project bench/Sound
const int VOICES = 50, SECONDS = 60;

Measure("read the recipes", () => _ = SoundLibrary.Shared);
var library = SoundLibrary.Shared;
Measure("read them again", () => _ = new SoundLibrary(File.ReadAllText("content/sounds/sounds.json"), File.ReadAllText("content/sounds/music.json")));
Measure("make all effects", () => library.Prepare().GetAwaiter().GetResult());
var effects = library.Clips.Where(clip => !clip.Name.StartsWith("bgm", StringComparison.Ordinal)).ToArray();
Console.WriteLine($"{effects.Length} effects, {effects.Sum(clip => clip.Seconds):0} s, {effects.Sum(static clip => clip.Hear().Length) * sizeof(short) / 1e6:0} MB");
foreach (string name in new[] { "bgm_velkarun_outgame", "bgm_velkarun_ingame" }) Measure($"make {name}", () => library.Find(name)!.Hear());

var mixer = new Mixer();
var sounds = new Sounds(new Clock(), library);
sounds.PlayThrough(mixer);
new SoundPlayer(sounds, eSoundKind.Music).Loop(library.Find("bgm_velkarun_ingame")!);
// One voice is already taken by the music, so 49 effects bring the number to 50.
foreach (var clip in effects.Take(VOICES - 1)) new SoundPlayer(sounds).Loop(clip);
float[] block = new float[1024];
// One block is mixed ahead, so that first-time work stays out of the measurement.
mixer.Mix(block);
long before = GC.GetAllocatedBytesForCurrentThread();
Measure($"mix {VOICES} voices for {SECONDS} s", () =>
{
    for (int i = 0; i < SECONDS * Mixer.RATE / block.Length; i++) mixer.Mix(block);
});
Console.WriteLine($"{GC.GetAllocatedBytesForCurrentThread() - before} bytes allocated meanwhile, the stopwatch included");

static void Measure(string inName, Action inRun)
{
    var process = Process.GetCurrentProcess();
    var busy = process.TotalProcessorTime;
    long start = Stopwatch.GetTimestamp();
    inRun();
    double passed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    // Refresh drops what the object has cached before the second reading. All threads count: two
    // that are busy for 100 ms make 200 ms.
    process.Refresh();
    Console.WriteLine($"{inName,-32}{passed,8:0} ms, {(process.TotalProcessorTime - busy).TotalMilliseconds,6:0} ms of processor");
}
