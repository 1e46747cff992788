using Fair.Bench;
using Fair.Desktop;
using Fair.Engine;
using SDL;

// The very game that ./play starts, in its window: dotnet run -c Release --project bench/Evening
// tells how long it takes to the lobby and whether the sound keeps up. With --fast 60 an hour of play passes in a few minutes, and it tells the memory.
Log.Sink = static text =>
{
    if (text.StartsWith("error:", StringComparison.Ordinal)) Console.WriteLine(text);
};
bool isLong = args.Contains("--fast");
if (isLong) SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8); // music takes memory, whether or not this machine has a loudspeaker
string folder = Directory.CreateTempSubdirectory("fair-evening").FullName;
return new FairGame(["--folder", folder, .. args]).Run(stage => stage.Root.Add(new Evening(isLong: isLong)));
