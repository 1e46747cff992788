using System.Numerics;

namespace Fair.Game.Battle.Control;

public sealed partial class UnitControl
{
    /// <summary>As many summoned units of a side may fight at once.</summary>
    private const int SPAWN_CONSUMABLE_UNIT_LIMIT_COUNT = 66;

    private const int MOST_IN_SLOT = 3;
    private const int SLOTS_PER_LANE = 4;
    private const int CHALLENGE_SLOT = 10;

    /// <summary>A unit from the pool, ready for its first wave but in no table yet. Unknown ids are logged and bring nobody.</summary>
    public T? CreateUnit<T>(int inUnitId, int inUnitLevel) where T : UnitBase
    {
        bool isKnown = typeof(T) == typeof(MonsterUnitBase)
            ? Battle.LocalSheet.MonsterInfo.MonsterDic.ContainsKey(inUnitId)
            : Battle.LocalSheet.UnitInfo.UnitDic.ContainsKey(inUnitId);
        if (!isKnown)
        {
            Log.Warning($"The sheets have no {typeof(T).Name} {inUnitId}.");
            return null;
        }
        var unit = Battle.Spawn<T>($"Unit_{inUnitId}", default, inParent: Battle.UnitViewContainerTrans);
        unit?.Init();
        unit?.SetUnit(++spawnedIdMaxValue, inUnitId, inUnitLevel);
        return unit;
    }

    /// <summary>A new unit of the board.</summary>
    /// <param name="inPlace">Puts it on its stone and on its spot; if there is a fight, it joins that from there.</param>
    public PlayerUnitBase? SpawnPlayerUnit(int inUnitId, int inUnitLevel, Action<PlayerUnitBase> inPlace) =>
        Spawn(inUnitId, inUnitLevel, spawnPlayerUnitDic, inPlace);

    /// <inheritdoc cref="SpawnPlayerUnit"/>
    public MonsterUnitBase? SpawnEnemy(int inUnitId, int inUnitLevel, Action<MonsterUnitBase> inPlace) =>
        Spawn(inUnitId, inUnitLevel, spawnEnemyUnitDic, inPlace);

    /// <summary>It leaves its stone, and a myth its place among the myths.</summary>
    /// <param name="isSorting">The others move together at once.</param>
    public void DespawnPlayerUnit(int inSpawnId, bool isSorting = true)
    {
        if (!spawnPlayerUnitDic.Remove(inSpawnId, out var unit)) return;
        Leave(unit);
        foreach (var (place, spawnId) in mythUnitSlot.ToArray())
            if (spawnId == inSpawnId) mythUnitSlot[place] = 0;
        Battle.Slot.RemoveSpawnedPlayerUnitInSlot(inSpawnId);
        if (isSorting) Battle.Slot.RefreshSortSlotUnit(false);
    }

    public PlayerUnitBase? SpawnConsumablePlayerUnit(int inUnitId, int inLevel, Vector2 inPlace = default, bool isLimited = true)
    {
        var unit = Summon(spawnedConsumablePlayerUnits, inUnitId, inLevel, inPlace, isLimited);
        if (unit == null) return null;
        UpdatePlayerUnitCountAction?.Invoke();
        UpdateTotalHp(eUnitSide.PLAYER);
        return unit;
    }

    public MonsterUnitBase? SpawnConsumableMonsterUnit(int inUnitId, int inLevel, Vector2 inPlace = default)
    {
        var unit = Summon(spawnedConsumableEnemyUnits, inUnitId, inLevel, inPlace);
        if (unit == null) return null;
        UpdateEnemyUnitCountAction?.Invoke();
        UpdateTotalHp(eUnitSide.ENEMY);
        return unit;
    }

    /// <summary>Up to three alike in one place of the enemy's side.</summary>
    public void SpawnEnemyUnit(int inSlotId, int inUnitId, int inUnitLevel, int inCount)
    {
        for (int i = 0; i < Math.Min(inCount, MOST_IN_SLOT); i++)
        {
            if (SpawnEnemy(inUnitId, inUnitLevel, unit => Battle.Slot.AddSpawnEnemyUnitInSlot(inSlotId, unit.spawnId)) == null) break;
        }
        Battle.Slot.SetEnemySlotUnitPosition(inSlotId);
        UpdateEnemyUnitCountAction?.Invoke();
    }

    /// <summary>A golem blocks the way, or the way is free again.</summary>
    public void SetChallengeWaveEnemies(ChallengeWaveInfo? inData)
    {
        ClearEnemies();
        DespawnAll(spawnedConsumableEnemyUnits);
        if (inData != null) SpawnEnemyUnit(CHALLENGE_SLOT, inData.ChallengeUnitId, inData.ChallengeUnitLevel, 1);
    }

    private void SpawnWaveEnemies()
    {
        ClearEnemies();
        var lanes = Battle.CurrentWaveData?.Lanes ?? [];
        for (int lane = 0; lane < lanes.Length; lane++)
        {
            for (int i = 0; i < lanes[lane].Count; i++)
            {
                var place = lanes[lane][i];
                if (place.Id != 0) SpawnEnemyUnit(lane * SLOTS_PER_LANE + i, place.Id, place.Level, place.Count);
            }
        }
    }

    private T? Summon<T>(List<T> inSummoned, int inUnitId, int inLevel, Vector2 inPlace, bool isLimited = true) where T : UnitBase
    {
        if (isLimited && inSummoned.Count(static unit => unit.isInBattle) >= SPAWN_CONSUMABLE_UNIT_LIMIT_COUNT) return null;
        var unit = CreateUnit<T>(inUnitId, inLevel);
        if (unit == null) return null;
        unit.WorldPosition = inPlace;
        unit.SetStartBattle();
        unit.StartBattleSimulation();
        inSummoned.Add(unit);
        return unit;
    }

    private T? Spawn<T>(int inUnitId, int inUnitLevel, Dictionary<int, T> outBoard, Action<T> inPlace) where T : UnitBase
    {
        if (CreateUnit<T>(inUnitId, inUnitLevel) is not { } unit) return null;
        outBoard.Add(unit.spawnId, unit);
        inPlace(unit);
        JoinFight(unit);
        return unit;
    }

    /// <summary>Whoever comes while the others fight, fights too; during the march, as soon as that is over.</summary>
    private void JoinFight(UnitBase inUnit)
    {
        if (Battle.Scene is { IsMarchPhase: false, IsSimulatePhase: false }) return;
        inUnit.SetStartBattle();
        if (Battle.Scene.IsSimulatePhase) inUnit.StartBattleSimulation();
        else comingUnits.Add(inUnit.spawnId);
    }

    private void ClearEnemies()
    {
        foreach (var unit in spawnEnemyUnitDic.Values) Leave(unit);
        spawnEnemyUnitDic.Clear();
        Battle.Slot.ClearSpawnedEnemyUnitInSlot();
    }

    private void DespawnAll<T>(List<T> inUnits) where T : UnitBase
    {
        foreach (var unit in inUnits) Despawn(unit);
        inUnits.Clear();
    }

    /// <summary>Its deeds are forgotten too.</summary>
    private void Leave(UnitBase inUnit)
    {
        Despawn(inUnit);
        Battle.BattleLog.RemoveUnitLogData(inUnit.spawnId);
    }

    private void Despawn(UnitBase inUnit)
    {
        inUnit.Dispose();
        Battle.Despawn(inUnit);
    }
}
