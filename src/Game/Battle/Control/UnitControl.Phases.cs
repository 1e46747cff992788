using System.Numerics;
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

public sealed partial class UnitControl
{
    /// <summary>How far from the middle of their side the units of the board stand when the fight begins.</summary>
    private const float FIELD_DISTANCE = 3.5f;

    private const int BOSS_GRADE = 199;

    public void Init()
    {
        spawnedIdMaxValue = 0;
        killedEnemyCount = killedBossCount = 0;
        UpdatePlayerUnitCountAction = UpdateEnemyUnitCountAction = null;
        UpdatePlayerHpAction = UpdateEnemyHpAction = null;
        ActiveUpgradeValue.Clear();
    }

    public void Dispose()
    {
        foreach (var unit in spawnPlayerUnitDic.Values) Despawn(unit);
        spawnPlayerUnitDic.Clear();
        ClearEnemies();
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        Init();
    }

    public void BattlePause(bool onPause)
    {
        foreach (var unit in SpawnedAllUnits.ToArray()) unit.PauseSimulate(onPause); // going on, some act at once
    }

    public void WaveReady()
    {
        foreach (var unit in spawnPlayerUnitDic.Values) unit.BattleReset();
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        SpawnWaveEnemies();
    }

    /// <summary>Both sides march in; each unit fights as soon as it has arrived.</summary>
    public void WaveStart(float inRunSec)
    {
        var camera = inBattle.BattleCamera;
        foreach (var unit in spawnPlayerUnitDic.Values) MarchIn(unit, -camera.PlayerSidePosition.X - FIELD_DISTANCE, inRunSec);
        ShareHp();
        foreach (var unit in spawnEnemyUnitDic.Values) MarchIn(unit, -camera.EnemySidePosition.X + FIELD_DISTANCE, inRunSec);
        UpdateTotalHp(eUnitSide.PLAYER);
        UpdateTotalHp(eUnitSide.ENEMY);
        UpdateEnemyUnitCountAction?.Invoke();
        UpdatePlayerUnitCountAction?.Invoke();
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
        killedBossCount += spawnEnemyUnitDic.Values.Count(unit => unit.UnitGrade > BOSS_GRADE);
        killedEnemyCount += spawnEnemyUnitDic.Count;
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
        int pool = (int)Math.Min(int.MaxValue, spawnPlayerUnitDic.Values.Sum(unit => (long)unit.statData.HpValue));
        bool isFirst = true;
        foreach (var unit in spawnPlayerUnitDic.Values.OrderByDescending(unit => unit.statData.HpValue).ToArray())
        {
            unit.BattleEffects.ShareHp(isFirst ? pool : 1);
            isFirst = false;
        }
    }
}
