using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Lobby;

/// <summary>A room of the lobby, used as a player uses it, against the real server.</summary>
public abstract class RoomTests : IDisposable
{
    protected RoomTests()
    {
        foreach (int lesson in (int[])[1, HomeLesson.ID])
        {
            Days.Do(() => TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = lesson }));
            Hub.Tutorial.ConfirmTutorial(lesson);
        }
    }

    protected static ContentsPartSystem Hub => PlayerDays.Hub;

    protected static IUserAssetData Purse => Hub.Assets.Data.AssetData;

    protected static eSceneTaskType Place => ScenebaseSystem.CurrentScene!.TaskSystem.CurrentSceneTask;

    protected PlayerDays Days { get; } = new();

    protected TestKit.Player Player => Days.Player;

    public void Dispose() => Days.Dispose();

    protected void Enter(eSceneTaskType inPlace)
    {
        if (ScenebaseSystem.CurrentScene is not LobbyScene)
        {
            ScenebaseSystem.MoveScene(eSceneType.LOBBY);
            Days.Do(() => Player.Stage.Waits.Seconds(2)); // what is announced at home
        }
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(inPlace);
        Player.Watch(0.5);
    }

    /// <summary>Waits for it, and for what the server says to it: on a busy machine its answer takes longer than a popup.</summary>
    protected void Press(string inWords)
    {
        Player.WaitFor(inWords);
        Player.Press(inWords);
        Player.WaitUntil(() => !Player.IsWaitingOutside(), "the server answers");
        Player.Watch(0.5);
    }
}
