namespace Fair.Game.Lobby;

[Task(eSceneTaskType.LOBBY_PICKUP)]
public sealed class LobbyTaskPickup : LobbyScreenTask
{
    /// <summary>Recruiting has music of its own.</summary>
    public override void OnDeactivateTask()
    {
        Scene.SoundSystem.SetMuteBGM(false);
        Scene.SoundSystem.StopControllableSFX("bgm_velkarun_recruit_1");
    }
}
