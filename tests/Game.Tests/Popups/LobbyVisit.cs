using Fair.Game.Tests.Startup;

namespace Fair.Game.Tests.Popups;

/// <summary>A player who is at home in the lobby, with the real server behind it.</summary>
public abstract class LobbyVisit : IDisposable
{
    protected LobbyVisit()
    {
        Start.BeginAndWait();
        Hub.Tutorial.ConfirmTutorial(1);
        Hub.Tutorial.ConfirmTutorial(HomeLesson.ID);
        Player.Press("Start");
        Player.WaitUntil(static () => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        Player.Watch(1);
    }

    protected static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    /// <summary>How often the game has asked the fair for something; its heartbeat does not count.</summary>
    protected static int Requests => Sender.Default.conn.client!.Sent;

    protected GameStart Start { get; } = new();

    protected TestKit.Player Player => Start.Player;

    public void Dispose()
    {
        Start.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Opens a popup, and waits until it can be used.</summary>
    protected T Open<T>(ePopupType inPopup) where T : PopupBase
    {
        Scene.PopupSystem.RegistPopup(new PopupRegistData(inPopup));
        Player.Watch(0.5);
        return Scene.PopupSystem.GetPopup<T>(inPopup)!;
    }

    /// <summary>Puts popups away that something else brought.</summary>
    protected void CloseAll()
    {
        for (int i = 0; i < 10 && Scene.PopupSystem is { } popups && (popups.CurrentAddPopup ?? popups.CurrentPopup) is { } popup; i++)
        {
            popup.Close();
            Player.Watch(0.5);
        }
    }
}
