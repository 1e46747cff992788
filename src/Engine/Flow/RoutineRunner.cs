namespace Fair.Engine;

/// <summary>Steps every running routine at its moment. One started during a round takes its next step in the next one.</summary>
internal sealed class RoutineRunner(Clock clock)
{
    private readonly List<Routine> running = [];

    public void Add(Routine inRoutine)
    {
        if (!running.Contains(inRoutine)) running.Add(inRoutine);
    }

    public void Run(Step.Kind inMoment)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.IsRunning && IsDue(routine, inMoment)) routine.Advance();
        }
        if (inMoment == Step.Kind.EndOfFrame) running.RemoveAll(static routine => !routine.IsRunning);
    }

    private bool IsDue(Routine inRoutine, Step.Kind inMoment)
    {
        try
        {
            return inRoutine.IsDue(inMoment, clock);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "the condition of a routine");
            inRoutine.Stop();
            return false;
        }
    }
}
