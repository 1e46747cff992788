/*
 * Drives the units through the life of a run and its waves. A wave passes through WaveReady,
 * WaveStart, WaveSimulate and WaveEnd, with WaveWin adding the beaten enemies to the totals. The
 * unit tables are shared with the spawning code: enemies stay in theirs after a fight until the
 * next WaveReady replaces them. Init and Dispose both end in the same empty state through Clear,
 * but Dispose releases the units first.
 */
namespace Fair.Game.Battle.Control;

public sealed partial class UnitControl
{
    /// <summary>
    /// Grades above this count as bosses: 200 does, 199 does not.
    /// </summary>
    private const int BOSS_GRADE = 199;

    private const int MORE_MYTHS = 403;

    /// <summary>A new run.</summary>
    public override void Init()
    {
        Clear();
        // An artifact without a value adds no places. With 2 in the settings and 1 from the
        // artifact, the places are 0, 1 and 2, each holding 0 for empty.
        int mythSlots = Battle.Settings.MythUnitMaxCount + (Battle.ValueOfArtifact(MORE_MYTHS) ?? 0);
        for (int slot = 0; slot < mythSlots; slot++) mythUnitSlot.Add(slot, 0);
    }

    public override void Dispose()
    {
        foreach (var unit in spawnPlayerUnitDic.Values) Despawn(unit);
        foreach (var unit in spawnEnemyUnitDic.Values) Despawn(unit);
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        Clear();
    }

    public override void BattlePause(bool onPause)
    {
        foreach (var unit in SpawnedAllUnits) unit.PauseSimulate(onPause);
    }

    public override void WaveReady()
    {
        // Leftovers of the last wave go before the new enemies and the subscribers come, so the
        // cleanup can't touch the newcomers.
        Battle.LastKilledMonsterCount.Clear();
        foreach (var unit in spawnPlayerUnitDic.Values) unit.BattleReset();
        DespawnAll(spawnedConsumablePlayerUnits);
        DespawnAll(spawnedConsumableEnemyUnits);
        SpawnWaveEnemies();
        WelcomeSubscribers();
    }

    /// <summary>Both sides march in. Each unit fights as soon as it has arrived; ends when all have.</summary>
    public override Task WaveStart(float inRunSec)
    {
        List<Task> marches = [.. spawnPlayerUnitDic.Values.Select(unit => MarchIn(unit, inRunSec))];
        // Has to precede UpdateTotalHp, or the health bars would be told the values from before
        // the sharing.
        ShareHp();
        marches.AddRange(spawnEnemyUnitDic.Values.Select(unit => MarchIn(unit, inRunSec)));
        UpdateTotalHp(eUnitSide.PLAYER);
        UpdateTotalHp(eUnitSide.ENEMY);
        UpdateEnemyUnitCountAction?.Invoke();
        UpdatePlayerUnitCountAction?.Invoke();
        return Task.WhenAll(marches).OrUntil(Battle.RunEnded);
    }

    /// <summary>The march is over. Those who were placed meanwhile fight along.</summary>
    public override void WaveSimulate()
    {
        // Ids are kept instead of units, so one that was despawned during the march resolves to
        // null and is skipped.
        foreach (int id in comingUnits) GetSpawnedAllUnit(id)?.StartBattleSimulation();
        comingUnits.Clear();
    }

    public override Task WaveEnd(float inRunSec)
    {
        // Summoned units start dying here but stay in their lists; WaveWin or the next WaveReady
        // despawns them.
        foreach (var unit in spawnedConsumablePlayerUnits) unit.StartNonBattleDead();
        foreach (var unit in spawnedConsumableEnemyUnits) unit.StartNonBattleDead();
        foreach (var unit in spawnPlayerUnitDic.Values) unit.BattleEnd();
        foreach (var unit in spawnEnemyUnitDic.Values) unit.BattleEnd();
        return Task.CompletedTask;
    }

    public override void WaveWin()
    {
        DespawnAll(spawnedConsumableEnemyUnits);
        Battle.Slot.ClearSpawnedEnemyUnitInSlot();
        // A boss enters both totals: five enemies with one boss among them add 5 and 1.
        killedBossCount += spawnEnemyUnitDic.Values.Count(unit => unit.UnitGrade > BOSS_GRADE);
        killedEnemyCount += spawnEnemyUnitDic.Count;
    }

    /// <summary>
    /// Empties the tables without releasing any unit, and drops all callbacks, so listeners must
    /// subscribe after Init. The id counter restarts at 0.
    /// </summary>
    private void Clear()
    {
        spawnPlayerUnitDic.Clear();
        spawnEnemyUnitDic.Clear();
        comingUnits.Clear();
        mythUnitSlot.Clear();
        spawnedIdMaxValue = 0;
        killedEnemyCount = killedBossCount = spawnUnitCount = bonusSpawnCount = 0;
        UpdatePlayerUnitCountAction = UpdateEnemyUnitCountAction = null;
        UpdatePlayerHpAction = UpdateEnemyHpAction = null;
        (UpdateBonusSpawnAction, EnableCombUnitCallback) = (null, null);
        ActiveUpgradeValue.Clear();
    }

    private Task MarchIn(UnitBase inUnit, float inRunSec)
    {
        inUnit.SetStartBattle();
        var goal = Battle.BattleCamera.PlaceInField(inUnit.UnitSide, inUnit.WorldPosition);
        // The simulation start hangs on this unit's own move, so a unit does not wait for slower
        // ones.
        return inUnit.WaveStartMoveUnit(inRunSec, goal).Then(inUnit.StartBattleSimulation).Done;
    }

    /// <summary>A modifier of the run: the healthiest unit bears the health of all.</summary>
    private void ShareHp()
    {
        if (!Battle.BattleEffect.GetBattleEffect(eBattleEffectType.SHARED_HP_POOL, out _)) return;
        // Summed as long and capped, since the total may not fit an int. Units with 300, 200 and
        // 100 become 600, 1 and 1.
        int pool = (int)Math.Min(int.MaxValue, spawnPlayerUnitDic.Values.Sum(unit => (long)unit.statData.HpValue));
        bool isFirst = true;
        foreach (var unit in spawnPlayerUnitDic.Values.OrderByDescending(unit => unit.statData.HpValue).ToArray())
        {
            unit.BattleEffects.ShareHp(isFirst ? pool : 1);
            isFirst = false;
        }
    }
}
