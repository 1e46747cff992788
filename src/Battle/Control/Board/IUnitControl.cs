using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>Everybody on the battlefield: who stands there, who came for this wave only, and what the two sides have left.</summary>
public interface IUnitControl : IIngameControlBase
{
    /// <summary>Monsters of won waves.</summary>
    int killedEnemyCount { get; }

    int killedBossCount { get; }

    /// <summary>Units that spins brought.</summary>
    int spawnUnitCount { get; }

    /// <summary>Places for myths that are taken.</summary>
    int GetMythUnitCount { get; }

    int GetEmptyMythSlotCount { get; }

    /// <summary>So many more come with the next spin for units.</summary>
    int BonusSpawnCount { get; }

    /// <summary>Told how many more come with the next spin for units.</summary>
    Action<int>? UpdateBonusSpawnAction { get; set; }

    /// <summary>Told the myths that can be made now.</summary>
    Action<List<int>>? EnableCombUnitCallback { get; set; }

    Action? UpdatePlayerUnitCountAction { get; set; }

    Action? UpdateEnemyUnitCountAction { get; set; }

    /// <summary>Told the most health of a side and what is left of it.</summary>
    Action<long, long>? UpdatePlayerHpAction { get; set; }

    Action<long, long>? UpdateEnemyHpAction { get; set; }

    /// <summary>Those on the board, the fallen too.</summary>
    IReadOnlyList<PlayerUnitBase> SpawnedPlayerUnits { get; }

    /// <summary>Those who came for this wave only.</summary>
    IReadOnlyList<PlayerUnitBase> SpawnedConsumablePlayerUnits { get; }

    IReadOnlyList<MonsterUnitBase> SpawnedEnemyUnits { get; }

    IReadOnlyList<MonsterUnitBase> SpawnedConsumableEnemyUnits { get; }

    /// <summary>The same list each time, filled anew.</summary>
    IReadOnlyList<UnitBase> SpawnedAllUnits { get; }

    /// <summary>The spawn id of the myth in each of its places, 0 in an empty one.</summary>
    IReadOnlyDictionary<int, int> MythUnitSlot { get; }

    PlayerUnitBase? GetSpawnedPlayerUnit(int inSpawnId);

    MonsterUnitBase? GetSpawnedEnemyUnit(int inSpawnId);

    /// <summary>Of either side, but not those who came for this wave only.</summary>
    UnitBase? GetSpawnedAllUnit(int inSpawnId);

    /// <summary>Everybody of a side who is not dead, measured from a place; without a side, both.</summary>
    FindTargetModule FindTargets(Vector2 inStandardPos, eUnitSide inFindSide, List<UnitBase>? inIgnoreUnits = null);

    /// <summary>From one to the nearest next of its side, and so on, up to so many in all.</summary>
    List<UnitBase> FindChain(UnitBase inFirst, int inCount);

    /// <summary>Tells the bars of a side, and returns the most health it can have.</summary>
    long UpdateTotalHp(eUnitSide inSide);

    long UpdateTotalAtk(eUnitSide inSide);

    void CheckDeadPlayerUnit(UnitBase inDeadUnit);

    /// <summary>So many reels showed units.</summary>
    Task SpinConfirm(int inMatchCount);

    void AddUnit(IReadOnlyList<int> inUnitIds, eArrival inArrival);

    /// <summary>The units of a slot become one of the next grade.</summary>
    void MergeUnit(int inSlotId);

    /// <summary>The myths that can be made now.</summary>
    List<int> CheckEnableCombine();

    /// <summary>Makes a myth out of the units of its recipe; 0 when that cannot be.</summary>
    int CombineUnit(int inTargetUnitId);

    /// <summary>Calls a unit into the fight for this wave; nobody comes when the field is full.</summary>
    PlayerUnitBase? SpawnConsumablePlayerUnit(int inUnitId, int inLevel, Vector2 inPlace = default, bool isLimited = true);

    /// <inheritdoc cref="SpawnConsumablePlayerUnit"/>
    MonsterUnitBase? SpawnConsumableMonsterUnit(int inUnitId, int inLevel, Vector2 inPlace = default);
}
