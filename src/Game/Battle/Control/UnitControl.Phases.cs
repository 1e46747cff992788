/*
 * Leads the units through a run. Init empties the state, then each wave goes through WaveReady,
 * WaveStart, WaveSimulate and WaveEnd, with WaveWin for a won one; Dispose gives the units back.
 * The phases share the dictionaries of board units and the lists of those who came for one wave.
 */
using System.Numerics;
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

public sealed partial class UnitControl
{
    /// <summary>How far from the middle of their side the units of the board stand when the fight begins.</summary>
    private const float FIELD_DISTANCE = 3.5f;

    /// <summary>
    /// The highest grade that is no boss yet: 199 does not count as one, 200 does.
    /// </summary>
    private const int BOSS_GRADE = 199;

    private const int MYTH_UNIT_MAX_COUNT = 4;
    private const int MORE_MYTHS = 403;

    /// <summary>A new run.</summary>
    public void Init()
    {
        Clear();
        // MORE_MYTHS is an artifact id. Without the artifact the value is null and four slots
        // remain; a strength of 1 makes five, with keys 0 to 4.
        int mythSlots = MYTH_UNIT_MAX_COUNT + (inBattle.ValueOfArtifact(MORE_MYTHS) ?? 0);
        for (int slot = 0; slot < mythSlots; slot++) mythUnitSlot.Add(slot, 0);
    }

    public void Dispose()
    {
        // Units must go back before Clear, which empties the dictionaries they are found by.
        foreach (var unit in spawnPlayerUnitDic.Values) Despawn(unit);
        foreach (var unit in spawnEnemyUnitDic.Values) Despawn(unit);
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        Clear();
    }

    public void BattlePause(bool onPause)
    {
        // The copy is needed because SpawnedAllUnits refills one shared list on each read, and a
        // unit that acts at once may cause such a read during the loop.
        foreach (var unit in SpawnedAllUnits.ToArray()) unit.PauseSimulate(onPause); // going on, some act at once
    }

    public void WaveReady()
    {
        inBattle.LastKilledMonsterCount.Clear();
        foreach (var unit in spawnPlayerUnitDic.Values) unit.BattleReset();
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        SpawnWaveEnemies();
    }

    /// <summary>Both sides march in; each unit fights as soon as it has arrived.</summary>
    public void WaveStart(float inRunSec)
    {
        var camera = inBattle.BattleCamera;
        // The shift brings the middle of the side to 3.5 left of X = 0 and keeps the formation:
        // with the side at -10, a unit at -11 moves by 6.5 to -4.5. Enemies mirror this on the
        // right.
        foreach (var unit in spawnPlayerUnitDic.Values) MarchIn(unit, -camera.PlayerSidePosition.X - FIELD_DISTANCE, inRunSec);
        // Comes before UpdateTotalHp, so that the bars are told the health after sharing.
        ShareHp();
        foreach (var unit in spawnEnemyUnitDic.Values) MarchIn(unit, -camera.EnemySidePosition.X + FIELD_DISTANCE, inRunSec);
        UpdateTotalHp(eUnitSide.PLAYER);
        UpdateTotalHp(eUnitSide.ENEMY);
        UpdateEnemyUnitCountAction?.Invoke();
        UpdatePlayerUnitCountAction?.Invoke();
    }

    /// <summary>The march is over. Those who were placed meanwhile fight along.</summary>
    public void WaveSimulate()
    {
        // An id that is no longer on the board gives null and is skipped.
        foreach (int id in comingUnits) GetSpawnedAllUnit(id)?.StartBattleSimulation();
        comingUnits.Clear();
    }

    public void WaveEnd()
    {
        foreach (var unit in spawnedConsumablePlayerUnits) unit.StartNonBattleDead();
        foreach (var unit in spawnedConsumableEnemyUnits) unit.StartNonBattleDead();
        foreach (var unit in spawnPlayerUnitDic.Values) unit.BattleEnd();
        foreach (var unit in spawnEnemyUnitDic.Values) unit.BattleEnd();
    }

    public void WaveWin()
    {
        DespawnAll(spawnedConsumableEnemyUnits);
        inBattle.Slot.ClearSpawnedEnemyUnitInSlot();
        // Counts whoever is in the enemy dictionary, so it must run before that is emptied. Bosses
        // count in both totals.
        killedBossCount += spawnEnemyUnitDic.Values.Count(unit => unit.UnitGrade > BOSS_GRADE);
        killedEnemyCount += spawnEnemyUnitDic.Count;
    }

    private void Clear()
    {
        spawnPlayerUnitDic.Clear();
        spawnEnemyUnitDic.Clear();
        comingUnits.Clear();
        mythUnitSlot.Clear();
        spawnedIdMaxValue = 0;
        killedEnemyCount = killedBossCount = 0;
        // Listeners are dropped too, so they have to be set after Init.
        UpdatePlayerUnitCountAction = UpdateEnemyUnitCountAction = null;
        UpdatePlayerHpAction = UpdateEnemyHpAction = null;
        ActiveUpgradeValue.Clear();
    }

    private static void MarchIn(UnitBase inUnit, float inShift, float inRunSec)
    {
        inUnit.SetStartBattle();
        var goal = inUnit.WorldPosition + new Vector2(inShift, 0);
        inUnit.WaveStartMoveUnit(inRunSec, goal).Then(inUnit.StartBattleSimulation);
    }

    /// <summary>A modifier of the run: the healthiest unit bears the health of all.</summary>
    private void ShareHp()
    {
        if (!inBattle.BattleEffect.GetBattleEffect(eBattleEffectType.SHARED_HP_POOL, out _)) return;
        // Summed as long and capped, since several int values together can exceed an int.
        int pool = (int)Math.Min(int.MaxValue, spawnPlayerUnitDic.Values.Sum(unit => (long)unit.statData.HpValue));
        bool isFirst = true;
        foreach (var unit in spawnPlayerUnitDic.Values.OrderByDescending(unit => unit.statData.HpValue).ToArray())
        {
            // With 100, 300 and 200 health, the unit with 300 gets 600 and the others 1 each. On a
            // tie the earlier in the dictionary comes first.
            unit.BattleEffects.ShareHp(isFirst ? pool : 1);
            isFirst = false;
        }
    }
}
