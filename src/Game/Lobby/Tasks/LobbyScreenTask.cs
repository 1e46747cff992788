namespace Fair.Game.Lobby;

/// <summary>A place of the fair with a screen of its own, from which the way leads home.</summary>
public abstract class LobbyScreenTask : TaskBase
{
    /// <summary>The back key may leave. A screen takes it away while it plays out what cannot be left.</summary>
    public bool BackTrigger { get; set; } = true;

    public override void OnActivateTask() => BackTrigger = true;

    public override void OnTouchAndroidBackKeyClear()
    {
        if (BackTrigger) GoTo(eSceneTaskType.LOBBY_MAIN);
    }
}
