namespace Fair.Game.Lobby;

[Task(eSceneTaskType.LOBBY_ARTIFACT)]
public sealed class LobbyTaskArtifact : LobbyScreenTask
{
    /// <summary>The server remembers which artifacts the player has looked at.</summary>
    public override void OnDeactivateTask() => ContentsPartSystem.Instance.Artifact.UpdateRedDotToServer();
}
