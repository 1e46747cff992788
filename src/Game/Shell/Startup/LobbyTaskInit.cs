/*
 * Starts the lobby's music through PlayLobbyBgm, so that a language change can renew it, and sends
 * the back key to the title.
 */
namespace Fair.Game.Shell;

[Task(eSceneTaskType.LOBBY_INIT)]
public sealed class LobbyTaskInit : TaskBase
{
    public override void OnActivateTask() => Scene.SoundSystem.PlayLobbyBgm();

    public override void OnTouchAndroidBackKeyClear() => ScenebaseSystem.BackToTitle();
}
