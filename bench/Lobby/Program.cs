/*
 * Starts a server and a game in one process, brings the player to the title, and lets a Tour walk
 * through the lobby while a window draws the stage. For each frame it collects the tour's step,
 * the update time, the drawing time and the processor time. These lists are matched by index
 * alone, so the tour and the handlers are attached together, just before the window starts. The
 * frames are then grouped by place and printed as one row each.
 */
using System.Diagnostics;
using Fair.Bench;
using Fair.Engine;
using Fair.Game.Bridge;
using Fair.Game.Host;
using Fair.Game.Lobby;
using Fair.Game.Online;
using Fair.Game.Player;
using Fair.Game.Shell;
using Fair.Server;
using Fair.TestKit;
using static System.Console;

// How long each place of the lobby keeps the player waiting, in a real window: dotnet run -c Release --project bench/Lobby [--opengl]
// An opening is the slowest frame of the change. The second figure of each pair is the processor's time, on all cores: other programs hardly change it.
const int MOST_FRAMES = 20_000;

// A fresh folder keeps files of earlier runs from changing what the player sees.
UserFiles.Folder = Directory.CreateTempSubdirectory("fair-lobby").FullName;
var server = await GameServer.Start(new ServerOptions { Seed = 1 });
var stage = new Stage();
Log.Sink = static _ => { };
LocalPlayers.Add("");
PlatformController.ProductionServer = () => Task.FromResult(server.Url);
Device.IsNetworkReachable = static () => true;
Ux3.Startup(new StartupOptions { rpc = new() { httpTimeout = 600_000, connectTimeoutTotal = 600_000, connectTimeoutOnce = 300_000, heartbeatTimeout = 600_000, answerTimeout = 600_000 } });

var player = new Player(stage) { IsWaitingOutside = static () => Sender.Default.IsWaiting };
stage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));
player.WaitFor("Start");
foreach (int lesson in (int[])[1, HomeLesson.ID]) ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(lesson);

var tour = new Tour();
stage.Root.Add(tour);
var updates = new List<double>();
var processor = new List<TimeSpan>();
long start = 0;
stage.FrameStarted += () =>
{
    start = Stopwatch.GetTimestamp();
    processor.Add(Environment.CpuUsage.TotalTime);
};
stage.FrameEnded += () => updates.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
// Measuring stops when the tour is over or after 20,000 frames.
double[] drawings = GameWindow.Measure(stage, MOST_FRAMES, args.Contains("--opengl") ? false : null, () => tour.IsOver);
// Frame i costs reading i + 1 minus reading i, so the last frame needs this one more reading.
processor.Add(Environment.CpuUsage.TotalTime);
var frames = drawings.Select((drawing, i) => (tour.Steps[i].Place, tour.Steps[i].Round, tour.Steps[i].IsOpening, Time: drawing
    + updates[i], Processor: (processor[i + 1] - processor[i]).TotalMilliseconds)).ToArray();
WriteLine($"{"milliseconds",-28}{"opens first",14}{"opens again",14}{"a frame",14}{"99 %",8}");
foreach (var place in frames.GroupBy(static frame => frame.Place))
{
    // Leaves one frame per round, the slowest of its opening. The first round is printed alone; of
    // the later ones the least time and the least processor time are taken, which may come from
    // different rounds.
    var openings = place.Where(static frame => frame.IsOpening).GroupBy(static frame => frame.Round).Select(static round => round.MaxBy(static frame => frame.Time)).ToArray();
    var rest = place.Where(static frame => !frame.IsOpening).ToArray();
    string first = openings.Length > 0 ? $"{openings[0].Time:0} / {openings[0].Processor:0}" : "", again = openings.Length > 1
        ? $"{openings.Skip(1).Min(static frame => frame.Time):0} / {openings.Skip(1).Min(static frame => frame.Processor):0}" : "";
    // The time is a median, the processor's share an average over the same frames.
    string frame = rest.Length > 0 ? $"{At(rest.Select(static frame => frame.Time), 0.5):0.0} / {rest.Average(static frame => frame.Processor):0.0}" : "";
    WriteLine($"{place.Key,-28}{first,14}{again,14}{frame,14}{(rest.Length > 0 ? At(rest.Select(static frame => frame.Time), 0.99) : 0),8:0.0}");
}
Environment.Exit(0);

// Cuts the index down: 150 times at 0.99 give index 148. The sequence must not be empty and the
// part must stay below 1.
static double At(IEnumerable<double> inTimes, double inPart) => inTimes.Order().ElementAt((int)(inTimes.Count() * inPart));
