namespace Fair.Game.Lobby;

[Task(eSceneTaskType.LOBBY_PICKUP)]
public sealed class LobbyTaskPickup : LobbyScreenTask
{
    /// <summary>Recruiting has a night and music of its own.</summary>
    public override void OnDeactivateTask()
    {
        Scene.SoundSystem.SetMuteBGM(false);
        Scene.SoundSystem.StopControllableSFX(LobbyUIPickup.EnvironmentSound);
        Scene.SoundSystem.StopControllableSFX(LobbyUIPickup.BGMSound);
    }
}
