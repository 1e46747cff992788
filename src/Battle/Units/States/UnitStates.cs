namespace Fair.Game.Battle.Units;

/// <summary>It comes onto the board.</summary>
public sealed class SpawnState() : State<IStatMachineOnly>(static unit => unit.EnterSpawn(), static unit => unit.UpdateSpawn(), static unit => unit.ExitSpawn())
{
    public static SpawnState Instance { get; } = new();
}

/// <summary>It looks for something to do.</summary>
public sealed class IdleState() : State<IStatMachineOnly>(static unit => unit.EnterIdle(), static unit => unit.UpdateIdle(), static unit => unit.ExitIdle())
{
    public static IdleState Instance { get; } = new();
}

/// <summary>It walks to whom it wants to hit.</summary>
public sealed class MoveState() : State<IStatMachineOnly>(static unit => unit.EnterMove(), static unit => unit.UpdateMove(), static unit => unit.ExitMove())
{
    public static MoveState Instance { get; } = new();
}

/// <summary>It strikes.</summary>
public sealed class AttackState() : State<IStatMachineOnly>(static unit => unit.EnterAttack(), static unit => unit.UpdateAttack(), static unit => unit.ExitAttack())
{
    public static AttackState Instance { get; } = new();
}

/// <summary>It is out of the fight.</summary>
public sealed class DeadState() : State<IStatMachineOnly>(static unit => unit.EnterDead(), static unit => unit.UpdateDead(), static unit => unit.ExitDead())
{
    public static DeadState Instance { get; } = new();
}

/// <summary>It can do nothing for a while.</summary>
public sealed class StunState() : State<IStatMachineOnly>(static unit => unit.EnterStun(), static unit => unit.UpdateStun(), static unit => unit.ExitStun())
{
    public static StunState Instance { get; } = new();
}

/// <summary>It can do nothing for a while, and stands in ice.</summary>
public sealed class FrozenState() : State<IStatMachineOnly>(static unit => unit.EnterFrozen(), static unit => unit.UpdateFrozen(), static unit => unit.ExitFrozen())
{
    public static FrozenState Instance { get; } = new();
}
