using Fair.Game.Battle.Tasks;
using Fair.Game.Tests.Startup;

namespace Fair.Game.Tests.Lobby;

/// <summary>The home of the lobby as a player meets it: after the title, between his runs, on the way to everything else.</summary>
public sealed class HomeTests : IDisposable
{
    private readonly GameStart start = new();

    public void Dispose() => start.Dispose();

    private static eSceneTaskType Place => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    [Fact]
    public void ARunBeginsAtHomeAndLeadsBackThere()
    {
        ComeHome();
        OffscreenView.Save(start.Player.Stage, "lobby/home");
        start.Player.Press("Start battle");
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene, "the run begins");
        start.Player.WaitFor(Texts.BattleSpin);
        ((BattleScene)ScenebaseSystem.CurrentScene!).GiveUp();
        start.Player.WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the player is home again");
    }

    private void ComeHome()
    {
        start.BeginAndWait();
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(1);
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(2);
        start.Player.Press("Start");
        start.Player.WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        start.Player.Watch(1);
    }
}
