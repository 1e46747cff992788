namespace Fair.Game.Battle.Units;

/// <summary>It walks to whom it wants to hit.</summary>
public sealed class MoveState() : State<IStatMachineOnly>(static unit => unit.EnterMove(), static unit => unit.UpdateMove(), static unit => unit.ExitMove())
{
    public static MoveState Instance { get; } = new();
}
