namespace Fair.Game.Online;

/// <summary>One state at a time, each with what happens when it begins, while it lasts and when it ends.</summary>
internal sealed class StateMachine<T> where T : struct, Enum
{
    private readonly Dictionary<T, (Action? Enter, Action? Exit, Action? Update)> states = [];
    private T? nextState;

    public T curState { get; private set; }

    /// <summary>The state lasts and no change to another waits.</summary>
    public bool StaysIn(T inState) => curState.Equals(inState) && nextState == null;

    public void Register(T state, Action? enter = null, Action? exit = null, Action? update = null) => states[state] = (enter, exit, update);

    public void ChangeState(T state)
    {
        states.GetValueOrDefault(curState).Exit?.Invoke();
        curState = state;
        states.GetValueOrDefault(curState).Enter?.Invoke();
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
        states.GetValueOrDefault(curState).Update?.Invoke();
    }
}
