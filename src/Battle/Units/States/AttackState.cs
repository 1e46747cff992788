/*
 * Passes each step on to the unit, so that units can share one Instance.
 */
namespace Fair.Game.Battle.Units;

/// <summary>It strikes.</summary>
public sealed class AttackState() : State<IStatMachineOnly>(static unit => unit.EnterAttack(), static unit => unit.UpdateAttack(), static unit => unit.ExitAttack())
{
    public static AttackState Instance { get; } = new();
}
