/*
 * Drives the game from a node on its stage: Go waits for the title, moves to the lobby, then
 * alternates between looking at the lobby's places and a battle played by a robot until the time
 * is up, and closes the window. OnUpdate runs beside it in each frame and reports memory, in the
 * long form only. The short form measures the sound instead, through an Ear that the long form
 * never creates.
 */
using System.Diagnostics;
using Fair.Engine;
using Fair.Game.Battle;
using Fair.Game.Host;
using Fair.Game.Lobby;
using Fair.Game.Player;
using Fair.Game.Shell;
using Fair.Robots;

namespace Fair.Bench;

/// <summary>A player who looks at each place of the fair between runs, for a minute or for an hour.</summary>
public sealed class Evening(bool isLong) : Node
{
    private const double SHORT = 60, HOUR = 3600, A_LOOK = 1.5, TOLD_EVERY = 600;

    private readonly Ear? ear = isLong ? null : new Ear();
    private double told;

    private static ISceneBase? Scene => ScenebaseSystem.CurrentScene;

    /// <summary>
    /// Counts from the start of the process, so loading the runtime is included.
    /// </summary>
    private static double SinceStart => (TimeProvider.System.GetLocalNow() - Process.GetCurrentProcess().StartTime).TotalSeconds;

    protected override void OnAwake() => Go().Forget("the evening");

    protected override void OnUpdate()
    {
        // The due time begins at 0, so the first report comes with the first update and the next
        // ones at 600, 1200 and so on.
        if (!isLong || Clock.RealTime < told) return;
        var heap = GC.GetGCMemoryInfo(GCKind.Any);
        Console.WriteLine($"after {Clock.RealTime / 60,3:0} minutes {Environment.WorkingSet / 1e6,4:0} MB, "
            + $"{heap.TotalCommittedBytes / 1e6,4:0} MB of them for the game's own objects, which take {GC.GetTotalMemory(forceFullCollection: false) / 1e6,4:0}; "
            + $"{GC.CollectionCount(0)} collections, {GC.CollectionCount(2)} of them full; {GC.GetTotalPauseDuration().TotalMilliseconds:0} ms of pauses");
        told += TOLD_EVERY;
    }

    private async Task Go()
    {
        LocalPlayers.Add("");
        await Waits.Until(static () => Scene?.TaskSystem.CurrentSceneTask == eSceneTaskType.TITLE_COMPLETE);
        double title = SinceStart;
        foreach (int lesson in (int[])[1, HomeLesson.ID]) ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(lesson);
        await MoveTo(eSceneType.LOBBY);
        await Waits.Frames();
        Console.WriteLine($"from the start to the title {title:0.0} s, to the lobby {SinceStart:0.0} s");
        ear?.Listen(Stage!.Sounds);
        // The extra second lets the report due at 3600 come before the window closes. The limit is
        // checked between rounds, so a long evening finishes the battle it is in.
        while (Clock.RealTime < (isLong ? HOUR + 1 : SHORT))
        {
            await LookAround();
            await MoveTo(eSceneType.BATTLE);
            var game = new GoodPlayer().Play((BattleScene)Scene!);
            // The short form leaves a battle as soon as its minute is over.
            await Waits.Until(() => game.IsCompleted || (!isLong && Clock.RealTime > SHORT));
            await MoveTo(eSceneType.LOBBY);
        }
        ear?.Tell();
        Stage!.Window.Close();
    }

    private async Task LookAround()
    {
        foreach (var place in Enum.GetValues<eSceneTaskType>().Where(static place => place is >= eSceneTaskType.LOBBY_MAIN and <= eSceneTaskType.LOBBY_WAVE_PASS))
        {
            Scene!.UpdateActiveTask(place);
            await Waits.Seconds(A_LOOK);
            // Closing one popup can uncover or bring up another, so this looks again after each
            // until none is left.
            while ((Scene.PopupSystem.CurrentAddPopup ?? Scene.PopupSystem.CurrentPopup) is { } popup)
            {
                popup.Close();
                await Waits.Seconds(0.5);
            }
        }
    }

    private async Task MoveTo(eSceneType inScene)
    {
        await ScenebaseSystem.MoveSceneAsync(inScene);
        await Waits.Until(() => Scene?.SceneType == inScene);
    }
}
