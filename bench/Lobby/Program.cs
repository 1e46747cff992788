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

// How long each place of the lobby keeps the player waiting: dotnet run -c Release --project bench/Lobby
// Opening lasts until the first picture stands; a frame is the middle one of the second after it. The time is that of the processor, without a GPU.
const double FRAME = 1 / 60d;
const int ROUNDS = 4, SECOND = 60;

UserFiles.Folder = Directory.CreateTempSubdirectory("fair-lobby").FullName;
var server = await GameServer.Start(new ServerOptions { Seed = 1 });
var stage = new Stage();
Log.Sink = static _ => { };
LocalPlayers.Add("");
PlatformController.ProductionServer = () => Task.FromResult(server.Url);
Device.IsNetworkReachable = static () => true;
Ux3.Startup(new StartupOptions { rpc = new() { httpTimeout = 600_000, connectTimeoutTotal = 600_000, connectTimeoutOnce = 300_000, heartbeatTimeout = 600_000, answerTimeout = 600_000 } });

using var view = new OffscreenView();
var player = new Player(stage) { IsWaitingOutside = static () => Sender.Default.IsWaiting };
stage.ShowScene(static () => SceneControl.Make(ScenebaseSystem.FirstSceneType));
player.WaitFor("Start");
foreach (int lesson in (int[])[1, HomeLesson.Id]) ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(lesson);
for (int i = 0; i < SECOND; i++) Show();
player.Press("Start");
var home = Measure(static () => { }, until: static () => ScenebaseSystem.CurrentScene is LobbyScene);

WriteLine($"{"milliseconds",-28}{"opens first",12}{"opens again",12}{"a frame",9}{"back home",11}");
WriteLine($"{"from the title to the home",-28}{home.Opens,12:0}{"",12}{home.Frame,9:0}");
var scene = ScenebaseSystem.CurrentScene!;
for (int i = 0; i < 5 * SECOND; i++) Show();
foreach (var place in Enum.GetValues<eSceneTaskType>().Where(static place => place is > eSceneTaskType.LOBBY_MAIN and <= eSceneTaskType.LOBBY_WAVE_PASS))
{
    var visits = new List<(double Opens, double Frame, double Back)>();
    for (int i = 0; i < ROUNDS; i++)
    {
        var (opens, frame) = Measure(() => scene.UpdateActiveTask(place));
        visits.Add((opens, frame, Measure(() => scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN)).Opens));
        while ((scene.PopupSystem.CurrentAddPopup ?? scene.PopupSystem.CurrentPopup) is { } popup)
        {
            popup.Close();
            for (int j = 0; j < SECOND; j++) Show();
        }
    }
    WriteLine($"{place,-28}{visits[0].Opens,12:0}{visits.Min(static visit => visit.Opens),12:0}{visits.Min(static visit => visit.Frame),9:0}{visits.Min(static visit => visit.Back),11:0}");
}
Environment.Exit(0);

(double Opens, double Frame) Measure(Action inChange, Func<bool>? until = null)
{
    double opens = Time(() =>
    {
        inChange();
        Show();
    });
    for (; until?.Invoke() == false; SpinWait.SpinUntil(static () => false, 1)) opens = Time(Show);
    return (opens, Enumerable.Range(0, SECOND).Select(_ => Time(Show)).Order().ElementAt(SECOND / 2));
}

void Show()
{
    stage.Advance(FRAME);
    view.Draw(stage);
}

static double Time(Action inDo)
{
    var start = Environment.CpuUsage.TotalTime;
    inDo();
    return (Environment.CpuUsage.TotalTime - start).TotalMilliseconds;
}
