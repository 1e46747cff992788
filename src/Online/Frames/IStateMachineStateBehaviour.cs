namespace Fair.Game.Online;

/// <summary>What happens in a state, told as an object.</summary>
public interface IStateMachineStateBehaviour
{
    void OnEnter();

    void OnExit();

    void OnUpdate();

    void OnFixedUpdate();
}
