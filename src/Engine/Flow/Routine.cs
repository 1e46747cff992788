namespace Fair.Engine;

/// <summary>
/// A flow told in steps, driven by its node. Its first step runs at once. Stopped, it can be resumed:
/// it then takes its next step at once, whatever it was waiting for.
/// </summary>
public sealed class Routine
{
    private readonly Node owner;
    private readonly IEnumerator<Step> steps;
    private double end;
    private int steppedAt;

    internal Routine(Node inOwner, IEnumerator<Step> inSteps) => (owner, steps) = (inOwner, inSteps);

    public bool IsRunning { get; private set; }

    /// <summary>No step is left.</summary>
    public bool IsDone { get; private set; }

    public void Stop() => IsRunning = false;

    public void Resume()
    {
        if (IsRunning || IsDone || !owner.IsLive) return;
        IsRunning = true;
        owner.Stage!.Routines.Add(this);
        Advance();
    }

    internal bool IsDue(Step.Kind inMoment, Clock inClock) => (steps.Current.Moment, inMoment) switch
    {
        (Step.Kind.FixedStep, Step.Kind.FixedStep) or (Step.Kind.EndOfFrame, Step.Kind.EndOfFrame) => true,
        (Step.Kind.Frame, Step.Kind.Frame) => inClock.Frame > steppedAt,
        (Step.Kind.Seconds, Step.Kind.Frame) => inClock.Time >= end,
        (Step.Kind.RealSeconds, Step.Kind.Frame) => inClock.RealTime >= end,
        (Step.Kind.Until, Step.Kind.Frame) => steps.Current.Condition!(),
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
            if (owner.Stage?.Clock is not { } clock) return;
            var step = steps.Current;
            steppedAt = clock.Frame;
            end = step.Length + (step.Moment == Step.Kind.RealSeconds ? clock.RealTime : clock.Time);
        }
        catch (Exception fault)
        {
            (IsDone, IsRunning) = (true, false);
            Log.Fault(fault, $"a routine of {owner}");
        }
    }
}
