namespace Fair.Game.Battle.Units;

/// <summary>It can do nothing for a while, and stands in ice.</summary>
public sealed class FrozenState() : State<IStatMachineOnly>(static unit => unit.EnterFrozen(), static unit => unit.UpdateFrozen(), static unit => unit.ExitFrozen())
{
    public static FrozenState Instance { get; } = new();
}
