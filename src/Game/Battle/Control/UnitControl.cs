using System.Numerics;
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <summary>Everybody on the battlefield: who stands there, who came for this wave only, and what the two sides have left.</summary>
public sealed partial class UnitControl(BattleManager inBattle)
{
    /// <summary>A unit that joins after others left takes the place of the one that left last; lists and ties follow this order.</summary>
    private readonly Dictionary<int, PlayerUnitBase> spawnPlayerUnitDic = [];
    private readonly Dictionary<int, MonsterUnitBase> spawnEnemyUnitDic = [];
    private readonly List<PlayerUnitBase> spawnedConsumablePlayerUnits = [];
    private readonly List<MonsterUnitBase> spawnedConsumableEnemyUnits = [];
    private readonly List<UnitBase> spawnedAllUnits = [];
    private int spawnedIdMaxValue;

    /// <summary>Cards that act on units.</summary>
    public OrderedDictionary<eUpgradeType, SelectUpgradeData> ActiveUpgradeValue { get; } = [];

    /// <summary>Monsters of won waves.</summary>
    public int killedEnemyCount { get; private set; }

    public int killedBossCount { get; private set; }

    public Action? UpdatePlayerUnitCountAction { get; set; }

    public Action? UpdateEnemyUnitCountAction { get; set; }

    /// <summary>Told the most health of a side and what is left of it.</summary>
    public Action<long, long>? UpdatePlayerHpAction { get; set; }

    public Action<long, long>? UpdateEnemyHpAction { get; set; }

    /// <summary>Those on the board, the fallen too.</summary>
    public IReadOnlyList<PlayerUnitBase> SpawnedPlayerUnits => [.. spawnPlayerUnitDic.Values];

    /// <summary>Those who came for this wave only.</summary>
    public IReadOnlyList<PlayerUnitBase> SpawnedConsumablePlayerUnits => spawnedConsumablePlayerUnits;

    public IReadOnlyList<MonsterUnitBase> SpawnedEnemyUnits => [.. spawnEnemyUnitDic.Values];

    public IReadOnlyList<MonsterUnitBase> SpawnedConsumableEnemyUnits => spawnedConsumableEnemyUnits;

    /// <summary>The same list each time, filled anew.</summary>
    public IReadOnlyList<UnitBase> SpawnedAllUnits
    {
        get
        {
            spawnedAllUnits.Clear();
            spawnedAllUnits.AddRange(spawnPlayerUnitDic.Values);
            spawnedAllUnits.AddRange(spawnEnemyUnitDic.Values);
            spawnedAllUnits.AddRange(spawnedConsumablePlayerUnits);
            spawnedAllUnits.AddRange(spawnedConsumableEnemyUnits);
            return spawnedAllUnits;
        }
    }

    public PlayerUnitBase? GetSpawnedPlayerUnit(int inSpawnId) => spawnPlayerUnitDic.GetValueOrDefault(inSpawnId);

    public MonsterUnitBase? GetSpawnedEnemyUnit(int inSpawnId) => spawnEnemyUnitDic.GetValueOrDefault(inSpawnId);

    /// <summary>Of either side, but not those who came for this wave only.</summary>
    public UnitBase? GetSpawnedAllUnit(int inSpawnId) => (UnitBase?)GetSpawnedPlayerUnit(inSpawnId) ?? GetSpawnedEnemyUnit(inSpawnId);

    /// <summary>Everybody of a side who is not dead, measured from a place; without a side, both.</summary>
    public FindTargetModule FindTargets(Vector2 inStandardPos, eUnitSide inFindSide, List<UnitBase>? inIgnoreUnits = null)
    {
        var targets = new List<FindTargetData>();
        if (inFindSide != eUnitSide.ENEMY)
        {
            Take(spawnPlayerUnitDic.Values);
            Take(spawnedConsumablePlayerUnits);
        }
        if (inFindSide != eUnitSide.PLAYER)
        {
            Take(spawnEnemyUnitDic.Values);
            Take(spawnedConsumableEnemyUnits);
        }
        return new FindTargetModule(targets, inBattle.Well512);

        void Take(IEnumerable<UnitBase> inUnits)
        {
            foreach (var unit in inUnits)
                if (unit.isInBattle && inIgnoreUnits?.Contains(unit) != true) targets.Add(new FindTargetData(unit, inStandardPos));
        }
    }

    /// <summary>From one to the nearest next of its side, and so on, up to so many in all.</summary>
    public List<UnitBase> FindChain(UnitBase inFirst, int inCount)
    {
        var chain = new List<UnitBase> { inFirst };
        while (chain.Count < inCount && FindTargets(chain[^1].WorldPosition, inFirst.UnitSide, chain).NearTarget(chain[^1].WorldPosition) is { } next)
            chain.Add(next.TargetUnit);
        return chain;
    }

    /// <summary>Tells the bars of a side, and returns the most health it can have.</summary>
    public long UpdateTotalHp(eUnitSide inSide)
    {
        bool isPlayer = inSide == eUnitSide.PLAYER;
        long most = 0, current = 0;
        if (isPlayer) Count(spawnPlayerUnitDic.Values, false);
        else Count(spawnEnemyUnitDic.Values, false);
        Count(isPlayer ? spawnedConsumablePlayerUnits : spawnedConsumableEnemyUnits, true);
        (isPlayer ? UpdatePlayerHpAction : UpdateEnemyHpAction)?.Invoke(most, current);
        return most;

        void Count(IEnumerable<UnitBase> inUnits, bool isOnlyActive)
        {
            foreach (var unit in inUnits)
            {
                if (isOnlyActive && !unit.activeSimulation) continue;
                most += unit.statData.HpValue;
                current += unit.statData.CurrentHp;
            }
        }
    }

    public long UpdateTotalAtk(eUnitSide inSide) => inSide == eUnitSide.PLAYER
        ? spawnPlayerUnitDic.Values.Sum(unit => (long)unit.statData.AttackValue)
        : spawnEnemyUnitDic.Values.Sum(unit => (long)unit.statData.AttackValue);

    public void CheckDeadPlayerUnit(UnitBase inDeadUnit) => UpdatePlayerUnitCountAction?.Invoke();
}
