namespace Fair.Engine;

public partial class Node
{
    private readonly CancellationTokenSource ending = new();
    private Dictionary<string, Routine>? namedRoutines;
    private List<Routine>? routines;
    private bool isAwake;
    private bool isStarted;

    /// <summary>Cancelled when the node is destroyed: what it awaits ends with it.</summary>
    public CancellationToken Ended => ending.Token;

    /// <summary>The stage's waits, for flows that belong to this node: <c>await Waits.Seconds(1, Ended)</c>.</summary>
    protected Waits Waits => (Stage ?? Stage.Current).Waits;

    protected Clock Clock => (Stage ?? Stage.Current).Clock;

    protected Input Input => (Stage ?? Stage.Current).Input;

    /// <summary>Starts a routine; its first step runs at once. It stops when the node hides.</summary>
    public Routine StartRoutine(IEnumerable<Step> inSteps)
    {
        var routine = new Routine(this, inSteps.GetEnumerator());
        routines?.RemoveAll(static one => one.IsDone);
        (routines ??= []).Add(routine);
        routine.Start();
        return routine;
    }

    /// <summary>Starts a routine under a name, in place of the one that runs under it.</summary>
    public Routine StartRoutine(string inName, IEnumerable<Step> inSteps)
    {
        StopRoutine(inName);
        var routine = new Routine(this, inSteps.GetEnumerator());
        (namedRoutines ??= [])[inName] = routine;
        routine.Start();
        return routine;
    }

    /// <summary>A routine of this name has not come to its end.</summary>
    public bool IsRoutineRunning(string inName) => namedRoutines?.GetValueOrDefault(inName) is { IsRunning: true };

    public void StopRoutine(string inName)
    {
        if (namedRoutines?.Remove(inName, out var routine) == true) routine.Stop();
    }

    public void StopRoutines()
    {
        if (routines != null) foreach (var routine in routines) routine.Stop();
        if (namedRoutines != null) foreach (var routine in namedRoutines.Values) routine.Stop();
        routines = null;
        namedRoutines = null;
    }

    /// <summary>Holds the named routines where they are.</summary>
    public void PauseRoutines()
    {
        if (namedRoutines != null) foreach (var routine in namedRoutines.Values) routine.Stop();
    }

    /// <summary>Lets them go on with what they were waiting for.</summary>
    public void ResumeRoutines()
    {
        if (namedRoutines != null) foreach (var routine in namedRoutines.Values) routine.Resume();
    }

    /// <summary>Waits in game seconds; ends with the node.</summary>
    protected Task Delay(double inSeconds) => Waits.Seconds(inSeconds, Ended);

    /// <summary>Once, when the node is first active in the tree, before its children wake.</summary>
    protected virtual void OnAwake() { }

    /// <summary>Each time it becomes active.</summary>
    protected virtual void OnShow() { }

    /// <summary>Once, before its first update.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    /// <summary>Fifty times a second of game time.</summary>
    protected virtual void OnFixedStep() { }

    /// <summary>Each time it stops being active, its children before it.</summary>
    protected virtual void OnHide() { }

    /// <summary>Once, when it leaves for good.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Each time it went back to its pool, or something above it did.</summary>
    protected virtual void OnReturn() { }

    internal void Update()
    {
        if (!IsLive) return;
        if (!isStarted)
        {
            isStarted = true;
            Guard(OnStart);
            if (!IsLive) return;
        }
        try
        {
            OnUpdate();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"the update of {this}");
        }
    }

    internal void LateUpdate()
    {
        if (!IsLive) return;
        try
        {
            OnLateUpdate();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"the late update of {this}");
        }
    }

    internal void FixedStep()
    {
        if (!IsLive) return;
        try
        {
            OnFixedStep();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"the fixed step of {this}");
        }
    }

    internal void TellReturned()
    {
        Guard(OnReturn);
        for (int i = 0; i < children.Count; i++) children[i].TellReturned();
    }

    /// <summary>The engine's own part in <see cref="OnShow"/> and <see cref="OnHide"/>.</summary>
    private protected virtual void NoteLive() { }

    private void Wake()
    {
        NoteLive();
        if (!isAwake)
        {
            isAwake = true;
            Guard(OnAwake);
        }
        if (IsLive) Guard(OnShow);
    }

    private void Hide()
    {
        NoteLive();
        StopRoutines();
        Guard(OnHide);
    }

    private void End()
    {
        Guard(ending.Cancel);
        if (isAwake) Guard(OnDestroy);
    }

    /// <summary>One node's fault never keeps the others from their moment.</summary>
    private void Guard(Action inMoment)
    {
        try
        {
            inMoment();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"{inMoment.Method.Name} of {this}");
        }
    }
}
