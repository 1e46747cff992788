namespace Fair.Game.Battle.Units;

/// <summary>It looks for something to do.</summary>
public sealed class IdleState() : State<IStatMachineOnly>(static unit => unit.EnterIdle(), static unit => unit.UpdateIdle(), static unit => unit.ExitIdle())
{
    public static IdleState Instance { get; } = new();
}
