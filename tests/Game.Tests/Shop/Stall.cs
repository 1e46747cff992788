using Fair.Game.Tests.Startup;

namespace Fair.Game.Tests.Shop;

/// <summary>A player at home in the lobby, with the real server behind it.</summary>
internal sealed class Stall : IDisposable
{
    private readonly GameStart start = new();

    public Stall()
    {
        start.BeginAndWait();
        Hub.Tutorial.ConfirmTutorial(1);
        Hub.Tutorial.ConfirmTutorial(2);
        Player.Press("Start");
        WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        Player.Watch(1);
    }

    public static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    public static eSceneTaskType Place => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    public TestKit.Player Player => start.Player;

    public void WaitUntil(Func<bool> inCondition, string inWhat) => Player.WaitUntil(inCondition, inWhat);

    public void Picture(string inName) => OffscreenView.Save(Player.Stage, "lobby/" + inName);

    public void Dispose() => start.Dispose();
}
