/*
 * Keeps three running totals for one unit in a single array, which the named getters and the
 * indexer both read.
 */
namespace Fair.Game.Battle.Control;

/// <summary>What one unit did.</summary>
public sealed class BattleUnitLogData(int inSpawnId, string inUnitResId)
{
    private readonly int[] values = new int[3];

    public int SpawnId => inSpawnId;

    /// <summary>For its picture.</summary>
    public string UnitResId => inUnitResId;

    public int CurAttackValue => values[0];

    public int CurDamagedValue => values[1];

    public int CurHealedValue => values[2];

    /// <summary>0 damage dealt, 1 damage taken, 2 healing.</summary>
    public int this[int inLogTypeId] => values[inLogTypeId];

    public void Reset() => Array.Clear(values);

    /// <summary>
    /// Summed as long and capped, so 2147483000 plus 1000 stays at 2147483647 instead of wrapping
    /// to a negative total.
    /// </summary>
    public void Add(int inLogTypeId, int inValue) => values[inLogTypeId] = (int)Math.Min(int.MaxValue, (long)values[inLogTypeId] + inValue);
}
