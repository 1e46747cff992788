namespace Fair.Game.Battle.Units;

/// <summary>What somebody is doing. It holds nothing itself, so one object serves everybody.</summary>
public abstract class State<T>(Action<T> inEnter, Action<T> inUpdate, Action<T> inExit)
{
    public void EnterState(T inOwner) => inEnter(inOwner);

    public void UpdateState(T inOwner) => inUpdate(inOwner);

    public void ExitState(T inOwner) => inExit(inOwner);
}
