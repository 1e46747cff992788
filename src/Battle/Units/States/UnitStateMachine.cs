namespace Fair.Game.Battle.Units;

/// <summary>Holds what its owner is doing. A state may change the state while it is entered, updated or left.</summary>
public sealed class UnitStateMachine<T>(T inOwner) : IUnitStateMachine<T>
{
    public State<T>? CurrentState { get; private set; }

    /// <summary>Seconds left of a stun or a freeze.</summary>
    public float StateDuration { get; set; }

    public void Reset()
    {
        CurrentState?.ExitState(inOwner);
        CurrentState = null;
        StateDuration = 0;
    }

    /// <summary>Entering the state it is in already leaves it and enters it again.</summary>
    public void ChangeState(State<T> inNext)
    {
        CurrentState?.ExitState(inOwner);
        CurrentState = inNext;
        inNext.EnterState(inOwner);
    }

    /// <summary>The duration is set last, also when entering has led on to another state.</summary>
    public void ChangeState(State<T> inNext, float inDuration)
    {
        ChangeState(inNext);
        StateDuration = inDuration;
    }

    public void Update() => CurrentState?.UpdateState(inOwner);

    public State<T>? GetCurrentState() => CurrentState;
}
