using Fair.Engine;
using Fair.Game.Shell;

namespace Fair.Bench;

/// <summary>Goes from the title into the lobby and from there to each of its places and back, and notes in each frame where it is.</summary>
public sealed class Tour : Node
{
    private const int ROUNDS = 3;

    public const string HOME = "home";

    /// <summary>Where it was in each frame, and whether it had only just gone there.</summary>
    public List<(string Place, int Round, bool IsOpening)> Steps { get; } = [];

    public bool IsOver { get; private set; }

    private (string Place, int Round, bool IsOpening) step;

    protected override void OnAwake() => Go().Forget("the tour");

    protected override void OnUpdate() => Steps.Add(step);

    private async Task Go()
    {
        step = ("the title", 0, false);
        await Waits.Seconds(1);
        step = ("the way into the lobby", 0, true);
        ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY).Forget("the way into the lobby");
        await Waits.Until(static () => ScenebaseSystem.CurrentScene is LobbyScene);
        await Stay(HOME, 0, 4);
        var scene = ScenebaseSystem.CurrentScene!;
        var places = Enum.GetValues<eSceneTaskType>().Where(static place => place is > eSceneTaskType.LOBBY_MAIN and <= eSceneTaskType.LOBBY_WAVE_PASS);
        foreach (var place in places)
        {
            for (int round = 1; round <= ROUNDS; round++)
            {
                await Go(place, place.ToString(), round, 1);
                await Go(eSceneTaskType.LOBBY_MAIN, HOME, round, 0.5);
                while ((scene.PopupSystem.CurrentAddPopup ?? scene.PopupSystem.CurrentPopup) is { } popup)
                {
                    popup.Close();
                    await Waits.Seconds(0.5);
                }
            }
        }
        IsOver = true;
    }

    /// <summary>The frame in which the place is built counts as its own.</summary>
    private async Task Go(eSceneTaskType inTask, string inPlace, int inRound, double inSeconds)
    {
        step = (inPlace, inRound, true);
        await Waits.Frames();
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(inTask);
        await Stay(inPlace, inRound, inSeconds);
    }

    private async Task Stay(string inPlace, int inRound, double inSeconds)
    {
        step = (inPlace, inRound, true);
        await Waits.Frames(OPENING);
        step = (inPlace, inRound, false);
        await Waits.Seconds(inSeconds);
    }

    private const int OPENING = 12;
}
