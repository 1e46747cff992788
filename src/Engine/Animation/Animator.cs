namespace Fair.Engine;

/// <summary>
/// Plays the clips of a node by the names of its states. It knows time and events and needs no picture,
/// so a fight without a window strikes its blows at the same moments.
/// </summary>
public sealed class Animator(Node inOwner)
{
    private readonly HashSet<string> missed = [];
    private Clip? clip;
    private double time;
    private double seen;
    private int next;
    private int pass;
    private int run;
    private bool? isOnRealTime;
    private TaskCompletionSource? ended;

    /// <summary>The text of each event, at its moment.</summary>
    public event Action<string>? EventFired;

    public ClipSet Clips { get; set; } = ClipSet.Empty;

    /// <summary>What it plays; empty before the first clip.</summary>
    public string State { get; private set; } = "";

    /// <summary>0 freezes the pose.</summary>
    public float Speed
    {
        get;
        set => field = Math.Max(0, value);
    } = 1;

    /// <summary>1 at the end; a loop counts on. A state without a clip is over at once.</summary>
    public float NormalizedTime => clip == null ? 1 : (float)(time / clip.Length);

    /// <summary>Goes on while game time stands. By itself a figure on a field follows game time, one on the interface real time.</summary>
    public bool IsOnRealTime
    {
        get => isOnRealTime ??= !inOwner.IsOnField;
        set => isOnRealTime = value;
    }

    internal bool IsListed { get; set; }

    /// <summary>Begins the state at once, also when it already plays; <paramref name="inFrom"/> is a normalized time.</summary>
    public void Play(string inState, float inFrom = 0)
    {
        EndWait();
        run++;
        State = inState;
        clip = Clips.Find(inState);
        if (clip == null)
        {
            if (missed.Add(inState)) Log.Warning($"{inOwner} has no clip for \"{inState}\".");
            return;
        }
        time = seen = Math.Max(0, inFrom) * (double)clip.Length;
        pass = clip.IsLoop ? (int)(time / clip.Length) : 0;
        next = 0;
        while (next < clip.Events.Length && EventTime < time) next++;
        if (next == clip.Events.Length && clip.IsLoop) (next, pass) = (0, pass + 1);
        Wake();
    }

    /// <summary>
    /// Ends with the clip, a loop with its first round; at once when there is no such clip or the node is hidden,
    /// and also when something else is played.
    /// </summary>
    public Task PlayToEnd(string inState)
    {
        Play(inState);
        return WaitForEnd();
    }

    /// <summary>Waits for the end of what plays now.</summary>
    public Task WaitForEnd()
    {
        if (clip == null || !inOwner.IsLive || time >= clip.Length) return Task.CompletedTask;
        return (ended ??= new TaskCompletionSource()).Task;
    }

    /// <summary>How the part stands now.</summary>
    public PartPose PoseOf(string inPart) => clip?.PoseOf(inPart, PlaceInClip) ?? PartPose.Rest;

    internal Clip? Clip => clip;

    /// <summary>Seconds into the clip, whatever round it is in.</summary>
    internal float PlaceInClip => clip == null ? 0 : (float)(clip.IsLoop ? time % clip.Length : time);

    internal void Wake()
    {
        if (IsListed || clip == null || !inOwner.IsLive) return;
        IsListed = true;
        inOwner.Stage!.Motions.Add(this);
    }

    internal void EndWait()
    {
        var waiting = ended;
        ended = null;
        waiting?.TrySetResult();
    }

    /// <summary>One frame; false when nothing moves any more.</summary>
    internal bool Step(Clock inClock)
    {
        if (clip == null || !inOwner.IsLive) return false;
        double delta = (IsOnRealTime ? inClock.UnscaledDelta : inClock.Delta) * (double)Speed;
        double end = seen + delta;
        if (!clip.IsLoop) end = Math.Min(end, clip.Length);
        int current = run;
        FireEvents(end);
        if (current != run) return true; // an event began something else
        time = seen = end;
        if (time >= clip.Length) EndWait();
        return clip == null || clip.IsLoop || time < clip.Length || current != run;
    }

    private double EventTime => pass * (double)clip!.Length + clip.Events[next].Time;

    /// <summary>Each event up to the end of the frame, in order; while one is told, the animator stands at its moment.</summary>
    private void FireEvents(double inEnd)
    {
        int current = run;
        while (next < clip!.Events.Length && EventTime <= inEnd)
        {
            time = EventTime;
            string text = clip.Events[next].TextFor(State);
            if (++next == clip.Events.Length && clip.IsLoop) (next, pass) = (0, pass + 1);
            try
            {
                EventFired?.Invoke(text);
            }
            catch (Exception fault)
            {
                Log.Fault(fault, $"the event \"{text}\" of {inOwner}");
            }
            if (current != run) return;
        }
    }
}
