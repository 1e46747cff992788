namespace Fair.Game.Lobby;

/// <summary>The player comes in, from the title or from a battle.</summary>
[Task(eSceneTaskType.LOBBY_INIT)]
public sealed class LobbyTaskInit : TaskBase
{
    public override void OnActivateTask()
    {
        Scene.SoundSystem.PlayLobbyBgm();
        GoTo(eSceneTaskType.LOBBY_MAIN);
    }
}
