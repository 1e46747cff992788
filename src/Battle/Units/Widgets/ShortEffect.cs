namespace Fair.Game.Battle.Units;

/// <summary>Plays once, goes back to its pool and tells that it is over. On the field and on the screen alike.</summary>
public abstract class ShortEffect : Upright
{
    private float playTime, durationSec;
    private bool isPlaying;
    private Action? completeCallback;

    /// <summary>From 0 to 1.</summary>
    protected float Share { get; private set; }

    /// <summary>It waits.</summary>
    protected virtual bool IsHeld => false;

    /// <summary>It ends before its time.</summary>
    protected virtual bool IsCut => false;

    protected void Play(float inDurationSec, Action? inCallback) =>
        (durationSec, completeCallback, playTime, Share, isPlaying) = (inDurationSec, inCallback, 0, 0, true);

    protected virtual void OnPlay() { }

    protected abstract void GoBack();

    protected override void OnUpdate()
    {
        if (!isPlaying || IsHeld) return;
        playTime += Clock.Delta;
        Share = Math.Min(1, playTime / durationSec);
        OnPlay();
        if (Share < 1 && !IsCut) return;
        isPlaying = false;
        var done = completeCallback;
        completeCallback = null;
        GoBack();
        done?.Invoke();
    }
}
