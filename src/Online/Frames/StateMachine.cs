namespace Fair.Game.Online;

/// <summary>One state at a time, each with what happens when it begins, while it lasts and when it ends.</summary>
public sealed class StateMachine<T> where T : struct, Enum
{
    private readonly Dictionary<T, StateMachineState<T>> states = [];
    private StateMachineState<T>? current;
    private T? nextState;

    public T curState { get; private set; }

    public T preState { get; private set; }

    /// <summary>No update of this state has run yet.</summary>
    public bool firstUpdate { get; private set; } = true;

    public bool firstFixedUpdate { get; private set; } = true;

    /// <summary>The state lasts and no change to another waits.</summary>
    public bool StaysIn(T inState) => curState.Equals(inState) && nextState == null;

    public void Register(T state, Action? enter = null, Action? exit = null, Action? update = null, Action? fixedUpdate = null) =>
        states[state] = new StateMachineState<T>(state, enter, exit, update, fixedUpdate);

    public void Register(T state, IStateMachineStateBehaviour behaviour) =>
        Register(state, behaviour.OnEnter, behaviour.OnExit, behaviour.OnUpdate, behaviour.OnFixedUpdate);

    /// <summary>Also into the state that lasts already: it ends and begins anew.</summary>
    public void ChangeState(T state)
    {
        current?.exit?.Invoke();
        (preState, curState, current) = (curState, state, states.GetValueOrDefault(state));
        firstUpdate = firstFixedUpdate = true;
        current?.enter?.Invoke();
    }

    /// <summary>Changes at the next update; the last wish counts.</summary>
    public void ChangeStateNextFrame(T state) => nextState = state;

    public void Update()
    {
        if (nextState is { } next)
        {
            nextState = null;
            ChangeState(next);
        }
        current?.update?.Invoke();
        firstUpdate = false;
    }

    public void FixedUpdate()
    {
        current?.fixedUpdate?.Invoke();
        firstFixedUpdate = false;
    }

    public override string ToString() => $"[cur:{curState}] [pre:{preState}]";
}

public sealed record StateMachineState<T>(T state, Action? enter, Action? exit, Action? update, Action? fixedUpdate) where T : struct, Enum;
