namespace Fair.Game.Shell;

/// <summary>Passes the events of an animator's clips on to whoever listens.</summary>
public class AnimatorEventListenerBase(Animator animator)
{
    public Action<string>? AnimatorEventAction { get; set; }

    /// <summary>From here on; nobody listens yet.</summary>
    public void Init()
    {
        Dispose();
        animator.EventFired += OnEvent;
    }

    public void Dispose()
    {
        animator.EventFired -= OnEvent;
        AnimatorEventAction = null;
    }

    public virtual void OnEvent(string inEventName) => AnimatorEventAction?.Invoke(inEventName);
}
