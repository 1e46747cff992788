using UnitState = Fair.Game.Battle.Units.State<Fair.Game.Battle.Units.IStatMachineOnly>;

namespace Fair.Game.Battle.Units;

/// <summary>The seven things a unit can be doing.</summary>
public static class UnitStates
{
    public static readonly UnitState Spawn = new("Spawn", unit => unit.EnterSpawn(), unit => unit.UpdateSpawn(), unit => unit.ExitSpawn());
    public static readonly UnitState Idle = new("Idle", unit => unit.EnterIdle(), unit => unit.UpdateIdle(), unit => unit.ExitIdle());
    public static readonly UnitState Move = new("Move", unit => unit.EnterMove(), unit => unit.UpdateMove(), unit => unit.ExitMove());
    public static readonly UnitState Attack = new("Attack", unit => unit.EnterAttack(), unit => unit.UpdateAttack(), unit => unit.ExitAttack());
    public static readonly UnitState Dead = new("Dead", unit => unit.EnterDead(), unit => unit.UpdateDead(), unit => unit.ExitDead());
    public static readonly UnitState Stun = new("Stun", unit => unit.EnterStun(), unit => unit.UpdateStun(), unit => unit.ExitStun());
    public static readonly UnitState Frozen = new("Frozen", unit => unit.EnterFrozen(), unit => unit.UpdateFrozen(), unit => unit.ExitFrozen());
}
