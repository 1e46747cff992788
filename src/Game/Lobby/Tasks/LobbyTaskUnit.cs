namespace Fair.Game.Lobby;

[Task(eSceneTaskType.LOBBY_UNIT)]
public sealed class LobbyTaskUnit : LobbyScreenTask
{
    /// <summary>From one unit the way leads back to all of them.</summary>
    public override void OnTouchAndroidBackKeyClear()
    {
        if (Scene.UISystem.GetSceneControl<LobbyUIUnit>()?.CloseInfo() != true) base.OnTouchAndroidBackKeyClear();
    }
}
