/*
 * Adds up attack, damage taken and healing by unit spawn id, and can drop a unit's data.
 */
namespace Fair.Game.Battle.Control;

/// <summary>The run's statistics.</summary>
public interface IBattleLogControl
{
    void RemoveUnitLogData(int inSpawnId);

    void UpdateAddAttackValue(int inSpawnId, int inAddValue);

    void UpdateAddDamagedValue(int inSpawnId, int inAddValue);

    void UpdateAddHealedValue(int inSpawnId, int inAddValue);
}
