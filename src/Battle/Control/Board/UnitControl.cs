/*
 * Holds the units of both sides and answers questions about them: who is there, who can be
 * targeted, and how much health and attack a side has. Placed units live in two dictionaries keyed
 * by spawn id, summoned ones in two lists, and the myth table refers to placed units by that id.
 * The spawning and wave code fills and empties these tables, while the queries here read them
 * afresh at each call. Changes reach listeners through the callback properties, which may be null.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IUnitControl"/>
public sealed partial class UnitControl(BattleManager inBattle) : IngameControlBase(inBattle), IUnitControl
{
    /// <summary>A unit that joins after others left takes the place of the one that left last; lists and ties follow this order.</summary>
    private readonly Dictionary<int, PlayerUnitBase> spawnPlayerUnitDic = [];
    private readonly Dictionary<int, MonsterUnitBase> spawnEnemyUnitDic = [];
    private readonly List<PlayerUnitBase> spawnedConsumablePlayerUnits = [];
    private readonly List<MonsterUnitBase> spawnedConsumableEnemyUnits = [];
    private readonly List<UnitBase> spawnedAllUnits = [];
    /// <summary>
    /// Maps a place to the spawn id of its myth, with 0 for an empty place. That works because real
    /// ids start at 1.
    /// </summary>
    private readonly OrderedDictionary<int, int> mythUnitSlot = [];

    /// <summary>Placed during the march, they wait for the others to arrive.</summary>
    private readonly List<int> comingUnits = [];

    /// <summary>
    /// The last id given out. CreateUnit raises it before use and shares it among both sides and
    /// summoned units, so an id names one unit in a run.
    /// </summary>
    private int spawnedIdMaxValue;

    public int killedEnemyCount { get; private set; }

    public int killedBossCount { get; private set; }

    public int GetMythUnitCount => mythUnitSlot.Values.Count(static spawnId => spawnId > 0);

    public int GetEmptyMythSlotCount => mythUnitSlot.Values.Count(static spawnId => spawnId == 0);

    public Action? UpdatePlayerUnitCountAction { get; set; }

    public Action? UpdateEnemyUnitCountAction { get; set; }

    public Action<long, long>? UpdatePlayerHpAction { get; set; }

    public Action<long, long>? UpdateEnemyHpAction { get; set; }

    /// <summary>
    /// A copy, so a caller may despawn units while walking through it; the lists of summoned units
    /// are handed out live.
    /// </summary>
    public IReadOnlyList<PlayerUnitBase> SpawnedPlayerUnits => [.. spawnPlayerUnitDic.Values];

    public IReadOnlyList<PlayerUnitBase> SpawnedConsumablePlayerUnits => spawnedConsumablePlayerUnits;

    public IReadOnlyList<MonsterUnitBase> SpawnedEnemyUnits => [.. spawnEnemyUnitDic.Values];

    public IReadOnlyList<MonsterUnitBase> SpawnedConsumableEnemyUnits => spawnedConsumableEnemyUnits;

    /// <summary>
    /// Every read refills the same list. Reading it again inside a loop over it makes the loop
    /// throw, and a caller that keeps the result must copy it.
    /// </summary>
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

    public IReadOnlyDictionary<int, int> MythUnitSlot => mythUnitSlot;

    public PlayerUnitBase? GetSpawnedPlayerUnit(int inSpawnId) => spawnPlayerUnitDic.GetValueOrDefault(inSpawnId);

    public MonsterUnitBase? GetSpawnedEnemyUnit(int inSpawnId) => spawnEnemyUnitDic.GetValueOrDefault(inSpawnId);

    /// <summary>
    /// Looks through the placed units of both sides; the id of a summoned unit gives null.
    /// </summary>
    public UnitBase? GetSpawnedAllUnit(int inSpawnId) => (UnitBase?)GetSpawnedPlayerUnit(inSpawnId) ?? GetSpawnedEnemyUnit(inSpawnId);

    /// <summary>
    /// A side that is neither PLAYER nor ENEMY passes both tests and so searches everybody. Units
    /// outside the battle or in the ignore list are left out.
    /// </summary>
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
        return new FindTargetModule(targets, Battle.Well512);

        void Take(IEnumerable<UnitBase> inUnits)
        {
            foreach (var unit in inUnits)
                if (unit.isInBattle && inIgnoreUnits?.Contains(unit) != true) targets.Add(new FindTargetData(unit, inStandardPos));
        }
    }

    /// <summary>
    /// Each link is searched from the position of the one before, among units of the first one's
    /// side that are not yet in the chain. It ends early when nobody is left: asked for 5 with
    /// three units available, it returns three. The first unit is included whatever the count.
    /// </summary>
    public List<UnitBase> FindChain(UnitBase inFirst, int inCount)
    {
        var chain = new List<UnitBase> { inFirst };
        while (chain.Count < inCount && FindTargets(chain[^1].WorldPosition, inFirst.UnitSide, chain).NearTarget(chain[^1].WorldPosition) is { } next)
            chain.Add(next.TargetUnit);
        return chain;
    }

    /// <summary>
    /// Reports the sums to the side's listener and returns the maximum. A placed unit with 40 of
    /// 100 and an active summoned one with 50 of 50 give 150 and 90.
    /// </summary>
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
                // A summoned unit that no longer simulates drops out of both sums, whereas a
                // placed one keeps counting towards the maximum.
                if (isOnlyActive && !unit.activeSimulation) continue;
                most += unit.statData.HpValue;
                current += unit.statData.CurrentHp;
            }
        }
    }

    /// <summary>
    /// Adds up placed units alone and calls no listener. The cast keeps the sum from overflowing an
    /// int.
    /// </summary>
    public long UpdateTotalAtk(eUnitSide inSide) => inSide == eUnitSide.PLAYER
        ? spawnPlayerUnitDic.Values.Sum(unit => (long)unit.statData.AttackValue)
        : spawnEnemyUnitDic.Values.Sum(unit => (long)unit.statData.AttackValue);

    /// <summary>
    /// Leaves the tables as they are and just prompts listeners to read the counts again.
    /// </summary>
    public void CheckDeadPlayerUnit(UnitBase inDeadUnit) => UpdatePlayerUnitCountAction?.Invoke();
}
