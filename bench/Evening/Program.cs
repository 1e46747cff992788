using Fair.Bench;
using Fair.Desktop;
using Fair.Engine;

// The very game that ./play starts, in its window: dotnet run -c Release --project bench/Evening
// tells how long it takes to the lobby and whether the sound keeps up. With --fast 60 an hour of play passes in a few minutes, and it tells the memory.
Log.Sink = static text =>
{
    if (text.StartsWith("error:", StringComparison.Ordinal)) Console.WriteLine(text);
};
string folder = Directory.CreateTempSubdirectory("fair-evening").FullName;
return new FairGame(["--folder", folder, .. args]).Run(stage => stage.Root.Add(new Evening(isLong: args.Contains("--fast"))));
