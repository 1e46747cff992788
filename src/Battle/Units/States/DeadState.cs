namespace Fair.Game.Battle.Units;

/// <summary>It is out of the fight.</summary>
public sealed class DeadState() : State<IStatMachineOnly>(static unit => unit.EnterDead(), static unit => unit.UpdateDead(), static unit => unit.ExitDead())
{
    public static DeadState Instance { get; } = new();
}
