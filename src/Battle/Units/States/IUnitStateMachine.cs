namespace Fair.Game.Battle.Units;

/// <summary>What others may know of a state machine.</summary>
public interface IUnitStateMachine<T>
{
    State<T>? GetCurrentState();
}
