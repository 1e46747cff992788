/*
 * Leaves all the work of spawning to the unit, so one Instance is enough.
 */
namespace Fair.Game.Battle.Units;

/// <summary>It comes onto the board.</summary>
public sealed class SpawnState() : State<IStatMachineOnly>(static unit => unit.EnterSpawn(), static unit => unit.UpdateSpawn(), static unit => unit.ExitSpawn())
{
    public static SpawnState Instance { get; } = new();
}
