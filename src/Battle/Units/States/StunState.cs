namespace Fair.Game.Battle.Units;

/// <summary>It can do nothing for a while.</summary>
public sealed class StunState() : State<IStatMachineOnly>(static unit => unit.EnterStun(), static unit => unit.UpdateStun(), static unit => unit.ExitStun())
{
    public static StunState Instance { get; } = new();
}
