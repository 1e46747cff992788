namespace Fair.Engine;

/// <summary>
/// Changes over time, built from calls that read as a sentence: what follows without <c>Then</c> happens together.
/// It belongs to a node and dies with it. On a field it follows game time, on the interface real time.
/// </summary>
public sealed partial class Tween
{
    private readonly Node owner;
    private readonly List<TweenTrack> tracks = [];
    private TaskCompletionSource? done;
    private float sectionStart;
    private float sectionLength;
    private float length;
    private float delay;
    private int passes = 1;
    private bool isYoyo;
    private bool? isOnRealTime;
    private double time;
    private int pass;
    private float shown;

    public Tween(Node inOwner, float inSeconds = 0)
    {
        owner = inOwner;
        length = sectionLength = inSeconds;
        (inOwner.Stage ?? Stage.Current).Motions.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    public bool IsPaused { get; private set; }

    internal Node Owner => owner;

    /// <summary>Ends when the tween does, whatever way; it is cancelled when the node is destroyed.</summary>
    public Task Done
    {
        get
        {
            if (!IsRunning) return owner.IsDestroyed ? Task.FromCanceled(owner.Ended) : Task.CompletedTask;
            return (done ??= new TaskCompletionSource()).Task;
        }
    }

    private double Total => passes == ENDLESS ? double.PositiveInfinity : (double)length * passes;

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>Ends it where it is.</summary>
    public void Stop()
    {
        IsRunning = false;
        var waiting = done;
        done = null;
        waiting?.TrySetResult();
    }

    /// <summary>Ends it with everything in its last place; an endless one ends its present round.</summary>
    public void Complete()
    {
        if (!IsRunning) return;
        delay = 0;
        Seek(passes == ENDLESS ? (pass + 1) * (double)length : Total);
        Stop();
    }

    /// <summary>One frame; false when it has ended.</summary>
    internal bool Step(Clock inClock)
    {
        if (!IsRunning) return false;
        if (owner.IsDestroyed)
        {
            IsRunning = false;
            done?.TrySetCanceled(owner.Ended);
            return false;
        }
        if (IsPaused) return true;
        float delta = (isOnRealTime ??= !owner.IsOnField) ? inClock.UnscaledDelta : inClock.Delta;
        delay -= delta;
        if (delay > 0) return true;
        delta = Math.Min(delta, -delay);
        delay = 0;
        Seek(Math.Min(time + delta, Total));
        if (IsRunning && time == Total) Stop();
        return IsRunning;
    }

    private void Seek(double inTime)
    {
        time = inTime;
        int goal = length <= 0 ? 0 : (int)Math.Min(inTime / length, passes == ENDLESS ? int.MaxValue : passes - 1);
        while (pass < goal)
        {
            Show(Place(length));
            pass++;
            if (!isYoyo) Show(0);
        }
        Show(Place((float)(inTime - pass * (double)length)));
    }

    /// <summary>Every second round of a yoyo runs from the end to the beginning.</summary>
    private float Place(float inTime) => isYoyo && pass % 2 == 1 ? length - inTime : inTime;

    private void Show(float inTime)
    {
        if (inTime >= shown)
            for (int i = 0; i < tracks.Count; i++) tracks[i].Forward(inTime);
        else
            for (int i = tracks.Count - 1; i >= 0; i--) tracks[i].Backward(inTime);
        shown = inTime;
    }
}
