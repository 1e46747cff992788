namespace Fair.Game.Shell;

/// <summary>A view that fills the screen while its tasks are active. It is built when it first shows, when someone asks for it, or beforehand while the player rests.</summary>
public abstract class UIBase : ScenePart
{
    private bool isRegistered;

    /// <summary>Told at every change of the task, before the task begins. More than showing and hiding is up to the screen.</summary>
    public virtual void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        IsActive = ((ScreenAttribute)Number).Shows(inCurrentViewType);
        if (IsActive) RegistEvent();
    }

    /// <summary>Once, before it first shows: listen to what changes elsewhere. It goes on while the screen is hidden.</summary>
    protected virtual void OnRegistEvent() { }

    protected virtual void OnReleaseEvent() { }

    protected void RegistEvent()
    {
        if (isRegistered) return;
        isRegistered = true;
        OnRegistEvent();
    }

    protected internal void ReleaseEvent()
    {
        if (!isRegistered) return;
        isRegistered = false;
        OnReleaseEvent();
    }
}
