namespace Fair.Game.Lobby;

[Task(eSceneTaskType.LOBBY_SPIN_WHEEL)]
public sealed class LobbyTaskSpinWheel : LobbyScreenTask
{
    /// <summary>The wheel has music of its own.</summary>
    public override void OnDeactivateTask() => Scene.SoundSystem.PlayLobbyBgm();
}
