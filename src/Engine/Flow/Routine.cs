namespace Fair.Engine;

/// <summary>
/// A flow told in steps, driven by its node. Its first step runs at once. Stopped, it can be resumed:
/// it then waits on for what it was waiting for, and only for the rest of it.
/// </summary>
public sealed class Routine
{
    private readonly Node owner;
    private readonly IEnumerator<Step> steps;
    private double end, rest;
    private int steppedAt;

    internal Routine(Node inOwner, IEnumerator<Step> inSteps) => (owner, steps) = (inOwner, inSteps);

    public bool IsRunning { get; private set; }

    /// <summary>No step is left.</summary>
    public bool IsDone { get; private set; }

    /// <summary>By the clock that the present wait is measured with.</summary>
    private double Now => owner.Stage?.Clock is not { } clock ? 0 : steps.Current.Moment == Step.Kind.RealSeconds ? clock.RealTime : clock.Time;

    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        rest = end - Now;
    }

    public void Resume()
    {
        if (!IsRunning && !IsDone && GoOn()) end = Now + rest;
    }

    internal void Start()
    {
        if (GoOn()) Advance();
    }

    internal bool IsDue(Step.Kind inMoment, Clock inClock) => (steps.Current.Moment, inMoment) switch
    {
        (Step.Kind.EndOfFrame, Step.Kind.EndOfFrame) => true,
        (Step.Kind.Frame, Step.Kind.Frame) => inClock.Frame > steppedAt,
        (Step.Kind.Seconds, Step.Kind.Frame) => inClock.Time >= end,
        (Step.Kind.RealSeconds, Step.Kind.Frame) => inClock.RealTime >= end,
        _ => false,
    };

    internal void Advance()
    {
        try
        {
            if (!steps.MoveNext())
            {
                (IsDone, IsRunning) = (true, false);
                return;
            }
            if (owner.Stage == null) return;
            steppedAt = owner.Stage.Clock.Frame;
            end = Now + steps.Current.Length;
        }
        catch (Exception fault)
        {
            (IsDone, IsRunning) = (true, false);
            Log.Fault(fault, $"a routine of {owner}");
        }
    }

    private bool GoOn()
    {
        if (!owner.IsLive) return false;
        owner.Stage!.Routines.Add(this);
        return IsRunning = true;
    }
}
